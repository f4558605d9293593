/** Once the clock has been set back, `moment` is long ago: no tap waits until it has caught up. */
export function msSince(moment: number): number {
  const elapsed = Date.now() - moment;
  return elapsed < 0 ? Infinity : elapsed;
}
