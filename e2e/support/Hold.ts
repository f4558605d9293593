/** Answers that a server keeps back until the test lets them go. */
export class Hold {
  private kept: (() => void)[] | undefined = [];

  /** How many requests wait now. */
  waiting = (): number => this.kept?.length ?? 0;

  keep(send: () => void): void {
    if (this.kept) this.kept.push(send);
    else send();
  }

  release(): void {
    this.kept?.forEach((send) => send());
    this.kept = undefined;
  }
}
