import { useCloseable } from './useCloseable';

/** Of several loads of the same thing only the newest one's answer counts, and none after `close`. */
export class Latest {
  private newest = 0;
  private closed = false;

  /** Starts a load. The check that it returns says whether the load's answer still counts. */
  begin(): () => boolean {
    const mine = ++this.newest;
    return () => mine === this.newest && !this.closed;
  }

  /** The answers still under way no longer count. */
  cancel(): void {
    this.newest++;
  }

  isOpen = (): boolean => !this.closed;

  close(): void {
    this.closed = true;
  }
}

/** The loads of one screen; it closes with the screen. */
export const useLatest = (): Latest => useCloseable(() => new Latest());
