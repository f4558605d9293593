const PAUSE_MS = 350;

interface Options {
  pauseMs?: number;
  /** So long after the first change not yet searched the search starts, rest or not. */
  limitMs?: number;
}

/** Starts a search as soon as the rider's typing rests. */
export class TypingPause {
  private pause?: ReturnType<typeof setTimeout>;
  private limit?: ReturnType<typeof setTimeout>;
  private search = () => {};

  constructor(private readonly options: Options = {}) {}

  /** Takes the place of the search that is still due. */
  start(search: () => void): void {
    const { pauseMs = PAUSE_MS, limitMs } = this.options;
    this.search = search;
    clearTimeout(this.pause);
    this.pause = setTimeout(this.run, pauseMs);
    if (limitMs) this.limit ??= setTimeout(this.run, limitMs);
  }

  cancel = (): void => {
    clearTimeout(this.pause);
    clearTimeout(this.limit);
    this.limit = undefined;
  };

  private run = (): void => {
    this.cancel();
    this.search();
  };
}
