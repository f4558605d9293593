import { addUserPlan } from '@/api/driverless';
import type { Passenger } from '@/api/driverlessRecords';
import { answerOf } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import type { Numeric } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';

import { NO_PASSENGER } from '../passengers/chosenPassengers';

interface Booking {
  planId?: Numeric;
  passengers: Passenger[];
  lineUuid?: string;
}

/** One reservation for all passengers. Nothing where it was not sent, or the answer says neither. */
export async function book(booking: Booking): Promise<'booked' | 'refused' | undefined> {
  const { planId = '', passengers, lineUuid } = booking;
  if (planId === '') return void toastUtil.message('请选择班次！');
  if (passengers.length === 0) return void toastUtil.message(NO_PASSENGER);
  const takeUserId = passengers.map(({ id }) => id).join(',');
  const answer = await withProgress('', answerOf(addUserPlan({ takeUserId, planId, lineUuid })));
  if (!answer) return 'refused';
  if (answer.code !== SUCCESS) return undefined;
  toastUtil.success('预约成功');
  return 'booked';
}

export const showReservations = (): void => routerHelper.replace({ name: 'MyReservationPage' });
