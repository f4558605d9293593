/*
 * Plays a camera movement frame by frame: every frame shows a camera between the two ends, and the
 * last one shows `to` itself before it calls `end`. Stopping it cancels the pending frame, so
 * `end` is then not called.
 */
import type { Camera } from './camera';

const DURATION_MS = 250;

const between = (from: number, to: number, share: number) => from + (to - from) * share;

/** Moves a map smoothly, or at once where the rider wants less motion. Returns how to stop it. */
export function glide(
  from: Camera,
  to: Camera,
  show: (camera: Camera) => void,
  end: () => void,
): () => void {
  const duration = matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : DURATION_MS;
  const begin = performance.now();
  let frame = requestAnimationFrame(function step(now) {
    const rest = Math.max(0, 1 - (now - begin) / duration);
    // Fast at first, then slowing: halfway through the time `rest` is 0.5 and the share already 1
    // - 0.125 = 0.875.
    const share = duration && 1 - rest ** 3;
    if (!duration || rest === 0) {
      show(to);
      return end();
    }
    const { centre } = from;
    show({
      zoom: between(from.zoom, to.zoom, share),
      centre: {
        x: between(centre.x, to.centre.x, share),
        y: between(centre.y, to.centre.y, share),
      },
    });
    frame = requestAnimationFrame(step);
  });
  return () => cancelAnimationFrame(frame);
}
