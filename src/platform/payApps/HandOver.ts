import { sameCode, type Numeric } from '@/api/numeric';
import type { Subscription } from '@/utils/subscription';

import type { PayAppResult } from './PayApp';

export type Word = 'done' | 'refused' | 'unclear';

/** What an answer's code says. One that lacks its code says nothing. */
export function wordOf(code: Numeric | null | undefined, success: Numeric): Word {
  if (code == null || code === '') return 'unclear';
  return sameCode(code, success) ? 'done' : 'refused';
}

/** For each source of results that name no order, the one hand-over that waits for it. */
const waiting = new Map<string, HandOver>();
/** The sources that still owe a result which nobody waits for any more. */
const owing = new Set<string>();

/** One trip to a pay app. It ends once, by whatever comes first. */
export class HandOver {
  private readonly releases: (() => void)[] = [];
  private isOver = false;
  private source?: string;
  private mayBeEarlier = false;

  constructor(
    signal: AbortSignal,
    private readonly resolve: (result: PayAppResult) => void,
    private onTaken?: () => void,
  ) {
    const drop = () => this.end({ outcome: 'dropped' });
    signal.addEventListener('abort', drop);
    this.releases.push(() => signal.removeEventListener('abort', drop));
    if (signal.aborted) drop();
  }

  isOpen = (): boolean => !this.isOver;

  /** Runs `release` with the end. */
  own(release: () => void): void {
    if (this.isOver) release();
    else this.releases.push(release);
  }

  /** Nobody's button waits any longer; the result may still come. */
  taken(): void {
    const { onTaken } = this;
    this.onTaken = undefined;
    onTaken?.();
  }

  end(result: PayAppResult): void {
    if (this.isOver) return;
    this.isOver = true;
    if (this.source && result.outcome === 'dropped') owing.add(this.source);
    this.releases.forEach((release) => release());
    this.taken();
    this.resolve(result);
  }

  answered(outcome: Word, answer: unknown): void {
    this.end({ outcome, answer, ...(this.mayBeEarlier && { mayBeEarlier: true }) });
  }

  /** The next result of `source` is this one's: whoever has waited for it so far is dropped. */
  claim(source: string, subscription?: Subscription): void {
    waiting.get(source)?.end({ outcome: 'dropped' });
    waiting.set(source, this);
    this.source = source;
    this.mayBeEarlier = owing.delete(source);
    this.releases.push(() => {
      waiting.delete(source);
      subscription?.remove();
    });
  }
}

/** How one app is asked to pay and to sign. Each tells the hand-over what comes of it. */
export interface Counter<Order> {
  pay(order: Order, handOver: HandOver): Promise<void>;
  sign(request: unknown, handOver: HandOver): Promise<void>;
}
