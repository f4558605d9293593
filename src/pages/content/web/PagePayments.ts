import type { OS } from '@/platform/os';
import type { PayAppOrder, PayAppResult, PayApps } from '@/platform/payApps';

import { textOf, type PageData } from './BridgeMessage';

const ALIPAY = '2';
const WECHAT = '3';

/** An iPhone's pay app has an order at once: a second tap is kept out for this long. */
const IOS_BUSY_MS = 1000;

function orderOf(data: PageData): PayAppOrder | undefined {
  const prepayId = textOf(data.prepayId);
  const payType = textOf(data.payType);
  if (!prepayId) return undefined;
  if (payType === ALIPAY) return { app: 'alipay', order: prepayId };
  if (payType !== WECHAT) return undefined;
  const order = {
    appId: textOf(data.appId),
    partnerId: textOf(data.mchId),
    prepayId,
    package: 'Sign=WXPay',
    nonceStr: textOf(data.nonceStr),
    timeStamp: textOf(data.timeStamp),
    sign: textOf(data.sign),
  };
  return { app: 'wechat', order };
}

function recordOrItself(payload: unknown): unknown {
  try {
    const parsed: unknown = JSON.parse(textOf(payload));
    return typeof parsed === 'object' && parsed ? parsed : payload;
  } catch {
    return payload;
  }
}

/** Pages know the answers of Android's SDKs only. */
function asOnAndroid({ app }: PayAppOrder, { outcome, answer }: PayAppResult) {
  const isPaid = outcome === 'done';
  if (app === 'wechat') return { errStr: null, errCode: isPaid ? 0 : -2 };
  return { result: recordOrItself(answer), resultStatus: isPaid ? '9000' : '4000' };
}

/** The payments that one screen's pages ask for, one at a time. */
export class PagePayments {
  private running?: PayAppOrder;

  constructor(
    private readonly payApps: Pick<PayApps, 'pay'>,
    private readonly os: typeof OS,
  ) {}

  /** `tell` gets the outcome as pages expect it, once at most. */
  async pay(data: PageData, tell: (outcome: unknown) => void): Promise<void> {
    const order = orderOf(data);
    if (!order || this.running) return;
    this.running = order;
    const release = () => {
      if (this.running === order) this.running = undefined;
    };
    if (this.os === 'ios') setTimeout(release, IOS_BUSY_MS);
    const result = await this.payApps.pay(order, this.os === 'ios' ? undefined : release);
    release();
    if (result.outcome === 'dropped') return;
    tell(this.os === 'ios' ? asOnAndroid(order, result) : result.answer);
  }
}
