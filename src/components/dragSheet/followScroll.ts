/** Below this the mouse only trembles. */
const SLOP = 5;

/** What the mouse drags: the area itself, or something in it that scrolls sideways. */
function scrollerAt(
  target: EventTarget | null,
  area: HTMLElement,
  isSideways: boolean,
): HTMLElement {
  let element = target as HTMLElement | null;
  while (isSideways && element && element !== area) {
    if (
      element.scrollWidth > element.clientWidth &&
      getComputedStyle(element).overflowX === 'auto'
    ) {
      return element;
    }
    element = element.parentElement;
  }
  return area;
}

/**
 * For browsers: lets the mouse drag what a finger can, and calls `onRest` each time that neither they
 * nor anything else scrolls the area any more. Returns the end of it.
 */
export function followScroll(area: HTMLElement, onRest: () => void): () => void {
  let start: PointerEvent | undefined;
  let dragged: { element: HTMLElement; left: number; top: number } | undefined;

  /** A page within the page would keep the mouse to itself as soon as it gets there. */
  const passFrames = (isPassed: boolean) =>
    area.querySelectorAll('iframe').forEach((frame) => {
      frame.style.pointerEvents = isPassed ? 'none' : '';
    });

  const begin = (event: PointerEvent) => {
    if (event.pointerType !== 'mouse' || event.button !== 0) return;
    start = event;
    passFrames(true);
  };
  const move = (event: PointerEvent) => {
    if (!start) return;
    const [right, down] = [event.clientX - start.clientX, event.clientY - start.clientY];
    if (!dragged) {
      if (Math.max(Math.abs(right), Math.abs(down)) <= SLOP) return;
      const element = scrollerAt(start.target, area, Math.abs(right) > Math.abs(down));
      dragged = { element, left: element.scrollLeft, top: element.scrollTop };
      // What lies under the mouse is not clicked then.
      area.setPointerCapture(event.pointerId);
    }
    dragged.element.scrollLeft = dragged.left - right;
    dragged.element.scrollTop = dragged.top - down;
  };
  const end = () => {
    const wasDragged = !!dragged;
    [start, dragged] = [undefined, undefined];
    passFrames(false);
    if (wasDragged) onRest();
  };
  const settle = () => {
    if (!dragged) onRest();
  };

  const listeners = new AbortController();
  const { signal } = listeners;
  area.addEventListener('pointerdown', begin, { signal });
  area.addEventListener('pointermove', move, { signal });
  area.addEventListener('pointerup', end, { signal });
  area.addEventListener('pointercancel', end, { signal });
  area.addEventListener('scrollend', settle, { signal });
  area.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  return () => listeners.abort();
}
