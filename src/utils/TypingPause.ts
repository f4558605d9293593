const PAUSE_MS = 350;

/** Starts a search as soon as the rider's typing rests. */
export class TypingPause {
  private timer?: ReturnType<typeof setTimeout>;

  /** Takes the place of the search that is still due. */
  start(search: () => void): void {
    this.cancel();
    this.timer = setTimeout(search, PAUSE_MS);
  }

  cancel = (): void => clearTimeout(this.timer);
}
