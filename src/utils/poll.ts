/** Does something again and again, first a whole period after each start. */
export class Poll {
  private timer: ReturnType<typeof setInterval> | undefined;

  constructor(
    private readonly work: () => void,
    private readonly periodMs: number,
  ) {}

  /** Counts the period anew where it already runs. */
  start(): void {
    this.stop();
    this.timer = setInterval(this.work, this.periodMs);
  }

  stop(): void {
    clearInterval(this.timer);
  }
}
