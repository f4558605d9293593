import { toastUtil } from '@/components/overlay/toast';
import { msSince } from '@/utils/msSince';

const REPEAT_MS = 500;

/** Keeps a second tap from starting what the first has started. */
export class TapGuard {
  private armedAt = -Infinity;
  private running = 0;

  /** Whether a tap counts now. The rider is told when it does not. */
  admits(): boolean {
    const isTooSoon = this.running > 0 || msSince(this.armedAt) < REPEAT_MS;
    if (isTooSoon) toastUtil.message('您的操作频率太高');
    return !isTooSoon;
  }

  /** No tap counts for a moment. */
  arm(): void {
    this.armedAt = Date.now();
  }

  /** No tap counts until `work` has ended. */
  async during(work: Promise<void>): Promise<void> {
    this.running++;
    try {
      await work;
    } finally {
      this.running--;
    }
  }
}
