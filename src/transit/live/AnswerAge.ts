/**
 * How long an answer says where the vehicles are: one that was three minutes away comes and goes soon
 * after, and on a slow network several calls in a row may end without an answer.
 */
const BELIEVED_MS = 2 * 60_000;

/** Whether what was told at that moment may have changed since. A clock that was set back tells nothing. */
export const isOutdated = (toldAt: number): boolean => Math.abs(Date.now() - toldAt) > BELIEVED_MS;

/** Tells whether the last real-time answer still says where the vehicles are. */
export class AnswerAge {
  private answeredAt = -Infinity;

  renew(): void {
    this.answeredAt = Date.now();
  }

  /** True before the first answer, too. */
  isTooOld = (): boolean => isOutdated(this.answeredAt);
}
