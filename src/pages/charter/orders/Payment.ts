import type { CharterOrder } from '@/api/charterRecords';
import { hasFailed, whyUnclear, type PayAppResult, type PayApps } from '@/platform/payApps';

import type { Bill } from './bills';

export interface PaymentScreen {
  payApps: Pick<PayApps, 'pay'>;
  /** Gives the order as the server has it now; nothing where that is not known. */
  reload: () => Promise<CharterOrder | undefined>;
  isOpen: () => boolean;
  tell: (text: string) => void;
  leave: () => void;
}

/** Neither nothing, nor a refusal's record, nor an error page. */
const isPaymentText = (text: string) => /^\s*[^\s{[<]/.test(text);

/** The payments of one order detail. */
export class Payment {
  /** From "支付" until the pay app has the order. On iOS its result may never come. */
  private isStarting = false;
  private hasHandedOver = false;

  constructor(private readonly screen: PaymentScreen) {}

  pay = async (bill: Bill): Promise<void> => {
    if (this.isStarting) return;
    this.isStarting = true;
    const unlock = () => void (this.isStarting = false);

    const order = await this.prepare(bill);
    if (!order) return unlock();
    this.hasHandedOver = true;
    this.finish(await this.screen.payApps.pay({ app: 'alipay', order }, unlock));
  };

  private async prepare(bill: Bill): Promise<string | undefined> {
    // The last payment may have gone through without the screen hearing of it.
    if (this.hasHandedOver) {
      const order = await this.screen.reload();
      if (!order || !bill.isUnpaidIn(order)) return undefined;
    }
    const text = await bill.paymentText().catch(() => '');
    if (!this.screen.isOpen()) return undefined;
    if (isPaymentText(text)) return text;
    this.screen.tell('获取支付信息失败');
    return undefined;
  }

  private finish(result: PayAppResult): void {
    const { outcome } = result;
    if (outcome === 'missing' || outcome === 'dropped') return;
    this.screen.tell(outcome === 'done' ? '支付成功' : (whyUnclear(result) ?? '支付失败'));
    if (!hasFailed(result)) this.screen.leave();
  }
}
