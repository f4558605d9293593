import { errLineObj } from './enums';

/**
 * The real-time answer for a line direction: the first one under the line's own id or its alias.
 * An answer comes under either, and the server's order decides.
 */
export function matchLiveLine<Live extends { lineUuid: string }>(
  lineUuid: string,
  live: readonly Live[],
): Live | undefined {
  const ids = [lineUuid, errLineObj[lineUuid]];
  return live.find((answer) => ids.includes(answer.lineUuid));
}
