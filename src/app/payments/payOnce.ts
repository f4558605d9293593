import { answerOf } from '@/api/answers';
import type { Numeric } from '@/api/numeric';
import { toastUtil } from '@/components/overlay/toast';
import {
  isUnderWay,
  payApps,
  whyUnclear,
  type PayAppOrder,
  type PayAppResult,
} from '@/platform/payApps';

import type { ScreenLife } from '../ScreenLife';

import { answerOnReturn } from './answerOnReturn';
import { HEARD_MS, openPayments, type OpenPayment } from './openPayments';

/** What is known of a payment. `open`: it is under way, or nobody has said. */
export type Verdict = 'paid' | 'unpaid' | 'open';

/** Something to be paid for. */
export interface Bill {
  /** The same at each try and on each screen, as in `mall 8812`. */
  name: string;
  /** Orders it, or asks for its payment anew. Gives nothing where that failed, and has told why. */
  place(): Promise<{ number: Numeric; order: PayAppOrder } | undefined>;
  /** The server's word on that payment. A call that fails leaves it open. */
  ask(number: Numeric): Promise<Verdict>;
  /** How long the server gets, after this answer of the pay app, until it is asked. */
  settleMs(result: PayAppResult): number;
  /** For a pay app that may keep silent: the rider's return is enough to ask the server. */
  asksOnReturn?: boolean;
  /** The verdict where the pay app's word is enough. */
  believes?(result: PayAppResult): Verdict | undefined;
  /** Its own words for an open payment, or none, in place of the usual ones. */
  whyOpen?: typeof whyOpen;
}

/** By the pay app's `answer` where that was enough. Why the server can't say the request layer has told. */
function whyOpen(verdict?: Verdict, answer?: PayAppResult): string | undefined {
  if (answer) return whyUnclear(answer) ?? '支付失败';
  return verdict && '支付处理中';
}

const PAYING = '支付中';

/** The screens whose last tap is still on its way to a pay app. */
const busy = new WeakSet<ScreenLife>();
/** For each bill the last try to pay it, until a pay app says that an earlier one has. */
const lastTries = new Map<string, Attempt>();
/** Payments of which the rider has read that they are paid. The pay app's answer may follow. */
const told = new Set<string>();

const isPlainNo = ({ outcome, mayBeEarlier }: PayAppResult) =>
  outcome === 'refused' && !mayBeEarlier;

const idOf = ({ bill, number }: OpenPayment) => `${bill}: ${number}`;

/**
 * Pays a bill, and never twice: what may have been paid before, on whichever screen and before
 * whatever end of the app, is cleared up first.
 *
 * Ends when the button may be tapped again. `onVerdict` follows when it is known what became of the
 * payment, with its screen in front: much later, or never. Of an open one the rider has been told.
 */
export async function payOnce(
  screen: ScreenLife,
  bill: Bill,
  onVerdict: (verdict: Verdict) => void,
): Promise<void> {
  if (busy.has(screen)) return;
  busy.add(screen);
  try {
    await new Attempt(screen, bill, onVerdict).pay();
  } finally {
    busy.delete(screen);
  }
}

class Attempt {
  constructor(
    private readonly screen: ScreenLife,
    private readonly bill: Bill,
    private readonly onVerdict: (verdict: Verdict) => void,
  ) {}

  async pay(): Promise<void> {
    const { screen, bill } = this;
    lastTries.set(bill.name, this);
    if (!(await this.isClear())) return;
    const placed = await screen.whileOpen(answerOf(bill.place()));
    if (!placed || lastTries.get(bill.name) !== this) return;
    const payment = await openPayments.begin(bill.name, placed.number);
    await this.handOver(payment, placed.order);
  }

  /** Whether no earlier try has paid the bill, or still may. */
  private async isClear(): Promise<boolean> {
    for (const payment of await openPayments.of(this.bill.name)) {
      const verdict = await this.ask(payment);
      // The rider has gone on to pay anew: only a server that has heard of it still counts.
      if (payment.state === 'givenUp' && (!verdict || verdict === 'unpaid')) continue;
      if (verdict !== 'unpaid') {
        await this.tell(payment, verdict, verdict === 'paid');
        return false;
      }
      if (payment.state !== 'refused' && !(await this.mayPayAnew(payment))) return false;
      // One that the pay app has spoken of meanwhile ends this try.
      if (!(await openPayments.giveUp(payment))) return false;
    }
    return true;
  }

  private async ask({ number, state, since }: OpenPayment): Promise<Verdict | undefined> {
    const verdict = await this.screen.whileOpen(answerOf(this.bill.ask(number)));
    if (state !== 'calledPaid') return verdict;
    const isEarly = Date.now() - since < HEARD_MS;
    return !verdict || (verdict === 'unpaid' && isEarly) ? 'open' : verdict;
  }

  /** The server may not have heard of it yet: only the rider knows. */
  private async mayPayAnew(payment: OpenPayment): Promise<boolean> {
    if (!(await openPayments.has(payment))) return false;
    return new Promise((resolve) => {
      this.screen.ask({
        title: '温馨提示',
        content: '上一次支付还没有结果。如果您已经付款，请再等等，以免重复支付',
        buttons: [
          { text: '再等等', onPress: () => resolve(false) },
          { text: '重新支付', primary: true, onPress: () => resolve(true) },
        ],
      });
    });
  }

  private async settleAndAsk(payment: OpenPayment, ms: number): Promise<Verdict | undefined> {
    await this.screen.withProgress(PAYING, this.screen.wait(ms));
    return this.ask(payment);
  }

  private handOver(payment: OpenPayment, order: PayAppOrder): Promise<void> {
    // The answer counts even if the screen has closed by then: the next tap will know of it.
    const { signal } = new AbortController();
    let letGo = () => {};
    const taken = new Promise<void>((resolve) => (letGo = resolve));
    const answer = payApps.pay(order, signal, letGo);
    void answer.then((result) => this.follow(payment, result));
    if (this.bill.asksOnReturn) void this.followReturn(payment, answer);
    // Some pay apps neither open nor answer: the back key gives the screen back.
    return this.screen.withProgress(PAYING, taken, letGo);
  }

  private async followReturn(payment: OpenPayment, answer: Promise<PayAppResult>): Promise<void> {
    if (!(await answerOnReturn(this.screen, answer)))
      await this.follow(payment, { outcome: 'unclear' });
  }

  private async follow(payment: OpenPayment, result: PayAppResult): Promise<void> {
    const { outcome } = result;
    if (outcome === 'dropped' || told.has(idOf(payment))) return;
    if (outcome === 'missing') return void openPayments.forget(payment);
    if (isPlainNo(result)) await openPayments.refuse(payment);
    if (outcome !== 'done' && !isUnderWay(result)) return this.conclude(payment, result);
    const last = lastTries.get(payment.bill);
    lastTries.delete(payment.bill);
    const called = await openPayments.callPaid(payment);
    // The rider may be waiting at a later screen, since that of this try has closed.
    await (last?.screen.isOpen() ? last : this).conclude(called, result);
  }

  private async conclude(open: OpenPayment, result: PayAppResult): Promise<void> {
    if (!(await openPayments.has(open))) return;
    const believed = result.mayBeEarlier ? undefined : this.bill.believes?.(result);
    const verdict = believed ?? (await this.settleAndAsk(open, this.bill.settleMs(result)));
    // Once both sides agree, nobody need ask again.
    const isOver = verdict === 'unpaid' ? isPlainNo(result) : verdict === 'paid' && !believed;
    await this.tell(open, verdict, isOver, believed && result);
  }

  /** Nobody reads twice that a payment has been made. One that `isOver` is forgotten. */
  private async tell(
    payment: OpenPayment,
    verdict: Verdict | undefined,
    isOver: boolean,
    answer?: PayAppResult,
  ): Promise<void> {
    await this.screen.untilInFront();
    if (!(await (isOver ? openPayments.forget(payment) : openPayments.has(payment)))) return;
    if (isOver && verdict === 'paid') told.add(idOf(payment));
    if (!verdict || verdict === 'open') {
      const why = (this.bill.whyOpen ?? whyOpen)(verdict, answer);
      if (why) toastUtil.afterwards(why);
    }
    if (verdict) this.onVerdict(verdict);
  }
}
