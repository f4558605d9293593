/*
 * Turns a reservation into the labelled facts of its order, counting passengers from the formatted
 * rows with the cancelled ones left out.
 */
import type { UserPlan } from '@/api/driverlessRecords';
import type { Fact } from '@/components/Facts';
import { formatTime } from '@/utils/formatTime';

import { formatPassengersList } from '../reservations/reservation';
import { rideTimeOf } from '../reservations/times';

export function orderFacts(plan: UserPlan): Fact[] {
  const booked = formatPassengersList(plan).filter(({ status }) => status !== 'cancelled');
  const boarded = booked.filter(({ status }) => status === 'ridden');
  // The first value that is neither missing, empty nor 0 is taken: a record with just `orderId` 7
  // and `id` 3 shows "7".
  const number = plan.resId || plan.orderNumber || plan.orderId || plan.id;
  return [
    { label: '订单编号', value: String(number ?? '') },
    { label: '乘车时间', value: formatTime(rideTimeOf(plan), 'YYYY-MM-DD HH:mm:ss') || '-' },
    { label: '预约人数', value: `${booked.length}人` },
    { label: '乘车人数', value: `${boarded.length || plan.actualCount || plan.rideCount || 0}人` },
    { label: '乘车人' },
  ];
}
