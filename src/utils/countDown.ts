/**
 * Tells every second how many are left, the last time 0. `secondsLeft` reads the clock, or counts
 * the ticks where time in the background is not to be made up. Returns what stops it.
 */
export function countDown(
  secondsLeft: (ticks: number) => number,
  onTick: (left: number) => void,
): () => void {
  let ticks = 0;
  const ticker = setInterval(() => {
    const left = secondsLeft(++ticks);
    if (left > 0) return onTick(left);
    clearInterval(ticker);
    onTick(0);
  }, 1000);
  return () => clearInterval(ticker);
}
