/** Tells every second how many are left, and then the end. Returns what stops it. */
export function countDown(
  seconds: number,
  onTick: (left: number) => void,
  onEnd: () => void,
): () => void {
  let left = seconds;
  const ticker = setInterval(() => {
    left -= 1;
    if (left > 0) return onTick(left);
    clearInterval(ticker);
    onEnd();
  }, 1000);
  return () => clearInterval(ticker);
}
