import type { ScreenLife } from '@/app/ScreenLife';
import { mayBePaid, dueBooked } from '@/codes/fares';
import { unpaidRideDialog } from '@/codes/unpaidRideDialog';
import type { DialogHandle } from '@/components/overlay/dialog';
import { toastUtil } from '@/components/overlay/toast';

import { UNDER_WAY, type Repayment, type ShownRides } from './repayments';

type RideList = Pick<ShownRides, 'reload'>;

/** Has the unpaid rides of the records paid. They outlast its lists, one for each tab. */
export class Debts implements ShownRides {
  private list: RideList | null = null;
  private question: DialogHandle | undefined;
  /** When the next one is due. */
  private nextReload = 0;

  constructor(private readonly screen: ScreenLife) {}

  /** Takes the list that is on view now. */
  showIn = (list: RideList | null): void => {
    this.list = list;
  };

  /** The rider has tapped a ride that was unpaid when the list was `askedAt`. */
  offer = async (repayment: Repayment, askedAt: number): Promise<void> => {
    const { debt, accent } = repayment;
    const isUnsure = await this.screen.answer(mayBePaid(debt, askedAt));
    if (this.question?.isOpen()) return;
    if (isUnsure) {
      toastUtil.message(UNDER_WAY);
      return void this.reloadBooked(debt);
    }
    const pay = { text: '支付', onPress: () => this.pay(repayment) };
    this.question = this.screen.ask({ ...unpaidRideDialog({ pay, accent }), dismissible: true });
  };

  async reload(): Promise<void> {
    await this.list?.reload();
  }

  /** One reload for all who ask: when the last of their payments has been booked. */
  async reloadBooked(debt: string): Promise<void> {
    const bookedAt = await this.screen.answer(dueBooked(debt));
    this.nextReload = Math.max(this.nextReload, bookedAt);
    await this.screen.wait(bookedAt - Date.now());
    if (this.nextReload !== bookedAt) return;
    this.nextReload = 0;
    await this.reload();
  }

  private async pay(repayment: Repayment): Promise<void> {
    await repayment.pay(this.screen, this).catch(toastUtil.reason);
  }
}
