import type { ScreenLife } from '@/app/ScreenLife';
import { BOOKING_MS, dueBooked, mayBePaid } from '@/codes/fares';
import { unpaidRideDialog } from '@/codes/unpaidRideDialog';
import type { DialogHandle } from '@/components/overlay/dialog';
import { toastUtil } from '@/components/overlay/toast';
import { Latest } from '@/utils/latest';

import { UNDER_WAY, type Repayment, type ShownRides } from './repayments';

export interface RideListHandle extends Pick<ShownRides, 'reload'> {
  isLoading: boolean;
}

/** Has the unpaid rides of the records paid. They outlast its lists, one for each tab. */
export class Debts implements ShownRides {
  private list: RideListHandle | null = null;
  private question: DialogHandle | undefined;
  private readonly bookings = new Latest();

  constructor(private readonly screen: ScreenLife) {}

  /** Takes the list that is on view now. */
  showIn = (list: RideListHandle | null): void => {
    this.list = list;
  };

  /** The rider has tapped a ride that was unpaid when the list was `askedAt`. */
  offer = async (repayment: Repayment, askedAt: number): Promise<void> => {
    const { debt, accent } = repayment;
    const isUnsure = await this.screen.whileOpen(mayBePaid(debt, askedAt));
    if (this.question?.isOpen()) return;
    if (isUnsure) {
      toastUtil.message(UNDER_WAY);
      // Until then the list is loaded by itself.
      const bookedAt = await this.screen.whileOpen(dueBooked(debt));
      if (bookedAt <= Date.now() && !this.list?.isLoading) void this.reload();
      return;
    }
    const pay = { text: '支付', onPress: () => this.pay(repayment) };
    this.question = this.screen.ask({ ...unpaidRideDialog({ pay, accent }), dismissible: true });
  };

  async reload(): Promise<void> {
    await this.list?.reload();
  }

  /** One reload for all who ask: when the last of their payments has been booked. */
  async reloadBooked(): Promise<void> {
    const isLast = this.bookings.begin();
    await this.screen.wait(BOOKING_MS);
    if (isLast()) await this.reload();
  }

  private async pay(repayment: Repayment): Promise<void> {
    await repayment.pay(this.screen, this).catch(toastUtil.reason);
  }
}
