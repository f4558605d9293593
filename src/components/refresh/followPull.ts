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
export function followPull(area: HTMLElement, { onPull, onRelease }: PullListener): () => void {
  let start: PointerEvent | undefined;
  let distance = 0;

  const begin = (event: PointerEvent) => {
    const isAtTop = (area.firstElementChild?.scrollTop ?? 0) <= 0;
    if (event.isPrimary && isAtTop) start = event;
  };

  const move = (event: PointerEvent) => {
    if (!start) return;
    const [right, down] = [event.clientX - start.clientX, event.clientY - start.clientY];
    if (distance === 0) {
      if (Math.hypot(right, down) < SLOP) return;
      // Another direction belongs to the list, or to something in it.
      if (down < Math.abs(right)) start = undefined;
      if (!start) return;
    }
    distance = Math.max(1, down);
    onPull(distance);
  };

  const end = () => {
    if (distance > 0) {
      swallowClick(area);
      onRelease(distance);
    }
    start = undefined;
    distance = 0;
  };

  /** Else the browser takes the finger's move for scrolling. */
  const keepFromScrolling = (event: TouchEvent) => {
    if (distance > 0 && event.cancelable) event.preventDefault();
  };

  const listeners = new AbortController();
  const { signal } = listeners;
  area.addEventListener('pointerdown', begin, { signal });
  area.addEventListener('touchmove', keepFromScrolling, { signal, passive: false });
  document.addEventListener('pointermove', move, { signal });
  document.addEventListener('pointerup', end, { signal });
  document.addEventListener('pointercancel', end, { signal });
  return () => listeners.abort();
}
