export interface PullListener {
  /** Pixels so far. */
  onPull: (distance: number) => void;
  onRelease: (distance: number) => void;
}

/** Below this a finger only trembles. */
const SLOP = 8;

/** The click that ends a pull must not press what lies under the mouse. */
function swallowClick(area: HTMLElement): void {
  const swallow = (event: Event) => event.stopPropagation();
  area.addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => area.removeEventListener('click', swallow, { capture: true }));
}

/** Follows a finger or the mouse that pulls a list down from its top. Returns the end of it. */
export function followPull(list: HTMLElement, { onPull, onRelease }: PullListener): () => void {
  let start: PointerEvent | undefined;
  let distance = 0;

  const isAtTop = () => list.scrollTop <= 0;

  const begin = (event: PointerEvent) => {
    if (event.isPrimary && isAtTop()) start = event;
  };

  const move = (event: PointerEvent) => {
    if (!start) return;
    const [right, down] = [event.clientX - start.clientX, event.clientY - start.clientY];
    if (distance === 0 && Math.hypot(right, down) < SLOP) return;
    if (distance === 0 && down < Math.abs(right)) {
      start = undefined;
      return;
    }
    // As when the list scrolls, what lies under the finger is pressed no longer.
    if (distance === 0) list.dispatchEvent(new Event('scroll'));
    distance = Math.max(1, down);
    onPull(distance);
  };

  const end = ({ type }: PointerEvent) => {
    if (distance > 0) {
      swallowClick(list);
      onRelease(type === 'pointerup' ? distance : 0);
    }
    start = undefined;
    distance = 0;
  };

  /** Else the browser takes the finger's way for scrolling. */
  const keepFromScrolling = (event: TouchEvent) => {
    if (distance > 0 && event.cancelable) event.preventDefault();
  };

  /** With this listener every touch waits for the page, so it is there at the top only. */
  const watchTouches = () => {
    if (isAtTop()) list.addEventListener('touchmove', keepFromScrolling, { passive: false });
    else list.removeEventListener('touchmove', keepFromScrolling);
  };

  watchTouches();
  const listeners = new AbortController();
  const { signal } = listeners;
  list.addEventListener('scroll', watchTouches, { signal, passive: true });
  list.addEventListener('pointerdown', begin, { signal });
  document.addEventListener('pointermove', move, { signal });
  document.addEventListener('pointerup', end, { signal });
  document.addEventListener('pointercancel', end, { signal });
  return () => listeners.abort();
}
