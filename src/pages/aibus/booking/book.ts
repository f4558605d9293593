import { dataOf, listIn } from '@/api/answers';
import { addUserPlan, queryUserPlanList } from '@/api/driverless';
import type { Passenger } from '@/api/driverlessRecords';
import { RequestFailure, SUCCESS } from '@/api/envelope';
import { sameCode, type Numeric } from '@/api/numeric';
import { sendOnce } from '@/api/sendOnce';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenLife } from '@/app/ScreenLife';
import { toastUtil } from '@/components/overlay/toast';

import { NO_PASSENGER } from '../passengers/chosenPassengers';
import { formatPassengersList } from '../reservations/reservation';

interface Booking {
  planId?: Numeric;
  passengers: Passenger[];
  lineUuid?: string;
}

const send = sendOnce<boolean>();

/** Whether all of them have a seat on this departure. */
async function find({ planId, passengers }: Booking): Promise<true | undefined> {
  const seats = listIn(await dataOf(queryUserPlanList()))
    .filter((plan) => sameCode(plan.planId, planId))
    .flatMap((plan) => formatPassengersList(plan));
  const hasSeat = ({ id }: Passenger) =>
    seats.some(({ takeUserId, status }) => sameCode(takeUserId, id) && status !== 'cancelled');
  return passengers.every(hasSeat) || undefined;
}

/** One reservation for all passengers. Says whether it is made, and rejects where the call failed. */
export async function book(screen: ScreenLife, booking: Booking): Promise<boolean | undefined> {
  const { planId = '', passengers, lineUuid } = booking;
  if (planId === '') return void toastUtil.message('请选择班次！');
  if (passengers.length === 0) return void toastUtil.message(NO_PASSENGER);
  const takeUserId = passengers.map(({ id }) => id).join(',');
  const sending = send(
    planId,
    async () => {
      const { code } = await addUserPlan({ takeUserId, planId, lineUuid });
      // A page in the answer's place: the seats may be taken all the same.
      if (!code) throw new RequestFailure('');
      return code === SUCCESS;
    },
    () => find(booking),
  );
  const isMade = await screen.withProgress('', sending);
  if (isMade) toastUtil.success('预约成功');
  return isMade;
}

const READING_MS = 1000;

/** Takes the form's place, even if the rider has opened a screen over it: it has been sent. */
export async function showReservations(screen: ScreenLife): Promise<void> {
  await screen.wait(READING_MS);
  await screen.untilInFront();
  routerHelper.replace({ name: 'MyReservationPage' });
}
