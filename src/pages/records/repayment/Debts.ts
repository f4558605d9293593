import { myConfig } from '@/app/config';
import type { ScreenLife } from '@/app/ScreenLife';
import { unpaidRideDialog } from '@/codes/unpaidRideDialog';
import type { DialogHandle } from '@/components/overlay/dialog';
import { toastUtil } from '@/components/overlay/toast';

import { SETTLE_MS, type Repayment, type Rides } from './Repayment';

type List = Pick<Rides, 'reload'>;

/** Debts whose payment was under way when the rider left the records. */
const leftBehind = new Set<string>();

/** Nobody hears how it ends, so the next visit waits as long as a payment can take to be booked. */
function leaveBehind(debt: string): void {
  leftBehind.add(debt);
  setTimeout(() => leftBehind.delete(debt), myConfig.request.timeout + SETTLE_MS);
}

/** The repayments of one visit to the records. They outlast its lists: no fare is paid twice. */
export class Debts implements Rides {
  private readonly beingPaid = new Set<string>();
  private list: List | null = null;
  private question: DialogHandle | undefined;
  private dueReload: Promise<void> | undefined;

  constructor(private readonly screen: ScreenLife) {
    screen.own(() => this.beingPaid.forEach(leaveBehind));
  }

  /** Takes the list that is on view now. */
  showIn = (list: List | null): void => {
    this.list = list;
  };

  /** The rider has tapped an unpaid ride. */
  offer = (repayment: Repayment): void => {
    const { debt } = repayment;
    if (this.beingPaid.has(debt) || leftBehind.has(debt) || this.question?.isOpen()) return;
    const pay = { text: '支付', onPress: () => this.pay(repayment) };
    const dialog = unpaidRideDialog({ pay, accent: repayment.accent });
    this.question = this.screen.ask({ ...dialog, dismissible: true });
  };

  async reload(): Promise<void> {
    await this.list?.reload();
  }

  reloadSettled(): Promise<void> {
    const mine: Promise<void> = this.screen
      .wait(SETTLE_MS)
      .then(() => (this.dueReload === mine ? this.reload() : this.dueReload));
    this.dueReload = mine;
    return mine;
  }

  private async pay(repayment: Repayment): Promise<void> {
    this.beingPaid.add(repayment.debt);
    await repayment.pay(this.screen, this).catch(toastUtil.reason);
    this.beingPaid.delete(repayment.debt);
  }
}
