import { sameCode, type Numeric } from '@/api/numeric';
import type { PayOrder } from '@/api/payRecords';
import {
  isEmptyPayload,
  payAppOrder,
  type PayAppOrder,
  type PayAppResult,
  type PayApps,
} from '@/platform/payApps';

/** "1" Alipay, "2" WeChat. */
export type PayType = '1' | '2';

type Placed = Partial<PayOrder & { orderNo: string }>;

/** What a purchase needs of the server, the phone and its screen. */
export interface PurchaseWorld {
  /** Both give nothing where the call failed. */
  order(ticketTypeNo: string, payType: PayType): Promise<Placed | undefined>;
  orderState(orderNo: string): Promise<{ orderState?: Numeric | null } | undefined>;
  pay: PayApps['pay'];
  isIos: boolean;
  /** Lets the server hear of a payment in that app. */
  settle(app: PayAppOrder['app']): Promise<void>;
  /** Covers the screen, during a call or while a payment is under way. Returns its end. */
  cover(reason: 'call' | 'payment'): () => void;
  tell(trouble: 'noOrder' | 'unpaid'): void;
  onPaid(): void;
  /** A check has failed, or has found unpaid what the pay app calls paid. */
  onDoubt?(): void;
  closing: AbortSignal;
}

/** `unsaid`: an answer without a state. `unknown`: no answer. Neither lets the rider pay again. */
type Verdict = 'paid' | 'unpaid' | 'unsaid' | 'unknown';

const PAID_STATES = [3, 4];

/** The only answers of a pay app that the server is not asked about. */
function isSurelyUnpaid(app: PayAppOrder['app'], result: PayAppResult, isIos: boolean): boolean {
  if (result.outcome !== 'refused') return false;
  return isIos ? app === 'alipay' && isEmptyPayload(result.answer) : app === 'wechat';
}

/** Buying a pass: order, pay, wait, confirm. Only the server's word makes an order paid. */
export class PassPurchase {
  private isOrdering = false;
  /** Orders whose money may be gone although the server has not said so. */
  private readonly doubtful = new Set<string>();
  private readonly paid = new Set<string>();
  private readonly calledPaid = new Set<string>();
  private readonly checks = new Map<string, 'running' | 'answered'>();
  /** The last order that went to WeChat on an iPhone. */
  private inWechat?: string;

  constructor(private readonly world: PurchaseWorld) {}

  /** Ends when the pay app has been asked: its answer may never come. */
  async buy(ticketTypeNo: string, payType: PayType): Promise<void> {
    if (this.isOrdering) return;
    this.isOrdering = true;
    try {
      if (await this.isNothingPaid()) await this.order(ticketTypeNo, payType);
    } finally {
      this.isOrdering = false;
    }
  }

  /** For screens that don't rely on WeChat's answer on an iPhone: the app is in front again. */
  async backInFront(): Promise<void> {
    if (this.inWechat) await this.follow(this.inWechat, 'wechat');
  }

  /** Nobody pays for a second pass because the server was slow to hear of the first. */
  private async isNothingPaid(): Promise<boolean> {
    for (const orderNo of [...this.doubtful]) {
      const verdict = await this.confirm(orderNo);
      if (verdict === 'unsaid') this.world.tell('noOrder');
      if (verdict !== 'unpaid') return false;
      this.doubtful.delete(orderNo);
    }
    return true;
  }

  private async order(ticketTypeNo: string, payType: PayType): Promise<void> {
    const placed = await this.covered('call', this.world.order(ticketTypeNo, payType));
    if (!placed || this.world.closing.aborted) return;
    const order = payAppOrder(payType === '1' ? 'alipay' : 'wechat', placed);
    if (order && placed.orderNo) void this.pay(placed.orderNo, order);
    else this.world.tell('noOrder');
  }

  private async pay(orderNo: string, order: PayAppOrder): Promise<void> {
    const { world } = this;
    this.doubtful.add(orderNo);
    this.inWechat = world.isIos && order.app === 'wechat' ? orderNo : undefined;
    // Alipay on Android is the one that always answers.
    const uncover = order.app === 'alipay' && !world.isIos ? world.cover('payment') : undefined;
    const result = await world.pay(order, uncover);
    const { outcome } = result;
    if (outcome === 'refused' || outcome === 'missing') this.doubtful.delete(orderNo);
    if (outcome === 'dropped' || outcome === 'missing' || this.paid.has(orderNo)) return;
    if (isSurelyUnpaid(order.app, result, world.isIos)) return world.tell('unpaid');
    if (outcome === 'done') this.calledPaid.add(orderNo);
    await this.follow(orderNo, order.app);
  }

  /** Once the server has answered about an order, further checks speak only if it is paid. */
  private async follow(orderNo: string, app: PayAppOrder['app']): Promise<void> {
    const { world, checks } = this;
    const earlier = checks.get(orderNo);
    if (earlier === 'running' || this.paid.has(orderNo)) return;
    checks.set(orderNo, 'running');
    const verdict = await (earlier ? this.ask(orderNo) : this.settleAndConfirm(orderNo, app));
    if (!earlier && verdict === 'unknown') checks.delete(orderNo);
    else checks.set(orderNo, 'answered');
    if (earlier || verdict === 'paid' || world.closing.aborted) return;

    if (verdict !== 'unknown') world.tell('unpaid');
    if (verdict === 'unpaid' && !this.calledPaid.has(orderNo)) return;
    this.doubtful.add(orderNo);
    world.onDoubt?.();
  }

  private async settleAndConfirm(orderNo: string, app: PayAppOrder['app']): Promise<Verdict> {
    await this.covered('payment', this.world.settle(app));
    return this.world.closing.aborted ? 'unknown' : this.confirm(orderNo);
  }

  private confirm = (orderNo: string) => this.covered('call', this.ask(orderNo));

  private async ask(orderNo: string): Promise<Verdict> {
    const answer = await this.world.orderState(orderNo);
    // Another check of the same order may have told of it meanwhile.
    if (this.paid.has(orderNo)) return 'paid';
    if (!answer || this.world.closing.aborted) return 'unknown';
    if (answer.orderState == null) return 'unsaid';
    if (!PAID_STATES.some((state) => sameCode(answer.orderState, state))) return 'unpaid';
    this.doubtful.delete(orderNo);
    this.paid.add(orderNo);
    this.world.onPaid();
    return 'paid';
  }

  /** The cover goes with the work, or with the screen. */
  private async covered<T>(reason: 'call' | 'payment', work: Promise<T>): Promise<T> {
    const { closing } = this.world;
    const uncover = this.world.cover(reason);
    closing.addEventListener('abort', uncover);
    try {
      return await work;
    } finally {
      closing.removeEventListener('abort', uncover);
      uncover();
    }
  }
}
