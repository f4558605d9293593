import { changeOf, type ChangeState } from '@/api/changeOf';
import { addUserPlan } from '@/api/driverless';
import type { Passenger } from '@/api/driverlessRecords';
import type { Numeric } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenLife } from '@/app/ScreenLife';
import { toastUtil } from '@/components/overlay/toast';

import { NO_PASSENGER } from '../passengers/chosenPassengers';

interface Booking {
  planId?: Numeric;
  passengers: Passenger[];
  lineUuid?: string;
}

/** One reservation for all passengers. Gives nothing where it was not sent. */
export async function book(screen: ScreenLife, booking: Booking): Promise<ChangeState | undefined> {
  const { planId = '', passengers, lineUuid } = booking;
  if (planId === '') return void toastUtil.message('请选择班次！');
  if (passengers.length === 0) return void toastUtil.message(NO_PASSENGER);
  const takeUserId = passengers.map(({ id }) => id).join(',');
  const booked = changeOf(addUserPlan({ takeUserId, planId, lineUuid }));
  const { state, answer } = await screen.behind('', booked);
  if (state === 'made') toastUtil.success('预约成功');
  if (state === 'untold') toastUtil.reason(answer);
  // Whoever booked again at once might hold the seats twice.
  if (state === 'unclear') screen.leave(() => routerHelper.navigateForAPI('MyReservationPage'));
  return state;
}

const READING_MS = 1000;

/** Takes the form's place, even if the rider has opened a screen over it: it has been sent. */
export async function showReservations(screen: ScreenLife): Promise<void> {
  await screen.wait(READING_MS);
  await screen.untilInFront();
  routerHelper.replace({ name: 'MyReservationPage' });
}
