/** A bus that was two minutes away at the last answer has come and gone a little later. */
const BELIEVED_MS = 60_000;

/** Tells whether the last real-time answer still says where the vehicles are. */
export class AnswerAge {
  private answeredAt = -Infinity;

  renew(): void {
    this.answeredAt = Date.now();
  }

  /** True before the first answer, too. */
  isTooOld = (): boolean => Date.now() - this.answeredAt > BELIEVED_MS;
}
