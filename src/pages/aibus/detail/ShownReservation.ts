import { changeOf, rowsOf } from '@/api/answers';
import { cancelBus, queryUserPlanList } from '@/api/driverless';
import type { UserPlan } from '@/api/driverlessRecords';
import type { Numeric } from '@/api/numeric';
import type { ScreenLife } from '@/app/ScreenLife';
import type { LoadState } from '@/components/loaded/useLoad';
import { toastUtil } from '@/components/overlay/toast';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

import {
  idsOf,
  keyOf,
  withCancelled,
  withKey,
  type PassengerRow,
} from '../reservations/reservation';

export interface ReservationParams {
  orderId?: Numeric;
  orderData?: UserPlan;
}

const LOADING = { state: 'loading' } as const;

interface Shown {
  /** None where the rider has no reservation, or not the one that was asked for. */
  now: LoadState<UserPlan | undefined>;
  /** The phone's time at the record's own. */
  receivedAt: number;
}

/** The reservation of the detail screen. */
export class ShownReservation extends Observed<Shown> {
  private readonly loads = new Latest();

  constructor(
    private readonly screen: Pick<ScreenLife, 'withProgress'>,
    private readonly params: ReservationParams = {},
  ) {
    const { orderData } = params;
    const now = orderData ? ({ state: 'there', value: orderData } as const) : LOADING;
    super({ now, receivedAt: Date.now() });
  }

  open(): void {
    if (!this.params.orderData) void this.reload();
  }

  close(): void {
    this.loads.close();
  }

  plan(): UserPlan | undefined {
    const { now } = this.current();
    return now.state === 'there' ? now.value : undefined;
  }

  /** Where the list lacks it, what is shown stays. Asked for none, it is the rider's first. */
  reload = async (): Promise<void> => {
    const isCurrent = this.loads.begin();
    const shown = this.plan();
    const key = (shown && keyOf(shown)) ?? this.params.orderId;
    if (this.current().now.state === 'failed') this.set({ now: LOADING });
    const plans = await rowsOf(queryUserPlanList());
    if (!isCurrent() || (shown && !plans)) return;
    if (!plans) return this.set({ now: { state: 'failed' } });
    const value = key ? withKey(plans, key) : plans.find(() => !shown);
    if (value || !shown) this.show(value);
  };

  private show(value?: UserPlan, receivedAt = Date.now()): void {
    this.set({ now: { state: 'there', value }, receivedAt });
  }

  /** Tells whether the server has cancelled these passengers' seats. */
  async cancel(rows: PassengerRow[]): Promise<boolean> {
    const plan = this.plan();
    const passengers = rows.flatMap(({ takeUserId }) => takeUserId || []);
    const ids = idsOf(plan);
    if (rows.length === 0) return refuse('请选择要取消行程的乘车人');
    if (passengers.length === 0) return refuse('无法获取乘客信息，请重试');
    if (!plan || !ids) return refuse('订单信息不完整，无法取消预约');

    const call = cancelBus({ takeUserId: passengers.join(','), ...ids, online: '1' });
    const { state } = await this.screen.withProgress('', changeOf(call));
    const isCancelled = state === 'made';
    if (isCancelled) {
      toastUtil.success('取消预约成功');
      this.show(withCancelled(this.plan() ?? plan, passengers), this.current().receivedAt);
    }
    // Without an answer, the list alone can tell.
    if (isCancelled || state === 'unclear') void this.reload();
    return isCancelled;
  }
}

function refuse(why: string): false {
  toastUtil.message(why);
  return false;
}
