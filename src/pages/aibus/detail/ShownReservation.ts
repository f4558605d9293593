import { cancelBus, queryUserPlanList } from '@/api/driverless';
import type { UserPlan } from '@/api/driverlessRecords';
import { dataOr, successOf } from '@/api/endpoint';
import type { Numeric } from '@/api/numeric';
import { withProgress } from '@/components/overlay/progress';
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

export interface DetailParams {
  orderId?: Numeric;
  orderData?: UserPlan;
}

/** The reservation of the detail screen. `receivedAt` is the phone's time at the record's own. */
export class ShownReservation extends Observed<{ plan?: UserPlan; receivedAt: number }> {
  private readonly loads = new Latest();

  constructor(private readonly params: DetailParams = {}) {
    super({ plan: params.orderData, receivedAt: Date.now() });
  }

  open(): void {
    if (!this.params.orderData) void this.reload();
  }

  close(): void {
    this.loads.close();
  }

  /** Where the list lacks it, what is shown stays. Asked for none, it is the rider's first. */
  reload = async (): Promise<void> => {
    const counts = this.loads.begin();
    const shown = this.current().plan;
    const key = (shown && keyOf(shown)) ?? this.params.orderId;
    const plans = await dataOr(queryUserPlanList(), []);
    const plan = key ? withKey(plans, key) : plans.find(() => !shown);
    if (plan && counts()) this.set({ plan, receivedAt: Date.now() });
  };

  /** Tells whether the server has cancelled these passengers' seats. */
  async cancel(rows: PassengerRow[]): Promise<boolean> {
    const { plan } = this.current();
    const passengers = rows.flatMap(({ takeUserId }) => takeUserId || []);
    const ids = idsOf(plan);
    if (rows.length === 0) return refuse('请选择要取消行程的乘车人');
    if (passengers.length === 0) return refuse('无法获取乘客信息，请重试');
    if (!plan || !ids) return refuse('订单信息不完整，无法取消预约');

    const call = cancelBus({ takeUserId: passengers.join(','), ...ids, online: '1' });
    if (!(await withProgress('', successOf(call))) || !this.loads.isOpen()) return false;
    toastUtil.success('取消预约成功');
    this.set({ plan: withCancelled(this.current().plan ?? plan, passengers) });
    void this.reload();
    return true;
  }
}

function refuse(why: string): false {
  toastUtil.message(why);
  return false;
}
