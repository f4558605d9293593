/** Lets a tap through, and then none for a while. */
export class Guard {
  private armedAt = -Infinity;

  constructor(private readonly ms: number) {}

  admits(): boolean {
    const elapsed = Date.now() - this.armedAt;
    // A clock that was set back must not hold taps until it has caught up.
    if (elapsed >= 0 && elapsed < this.ms) return false;
    this.armedAt = Date.now();
    return true;
  }
}
