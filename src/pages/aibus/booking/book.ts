import { addUserPlan } from '@/api/driverless';
import type { Passenger } from '@/api/driverlessRecords';
import { wasRefused } from '@/api/endpoint';
import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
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

/** `unclear`: no answer has come, and the seats may be taken all the same. */
type Outcome = 'booked' | 'refused' | 'unclear' | undefined;

const outcomeOf = (call: Promise<ResponseEnvelope>): Promise<Outcome> =>
  call.then(
    ({ code }) => (code === SUCCESS ? 'booked' : code ? undefined : 'unclear'),
    (failure: unknown) => (wasRefused(failure) ? 'refused' : 'unclear'),
  );

/** One reservation for all passengers. Nothing where it was not sent, or the answer says neither. */
export async function book(screen: ScreenLife, booking: Booking): Promise<Outcome> {
  const { planId = '', passengers, lineUuid } = booking;
  if (planId === '') return void toastUtil.message('请选择班次！');
  if (passengers.length === 0) return void toastUtil.message(NO_PASSENGER);
  const takeUserId = passengers.map(({ id }) => id).join(',');
  const outcome = await screen.behind('', outcomeOf(addUserPlan({ takeUserId, planId, lineUuid })));
  if (outcome === 'booked') toastUtil.success('预约成功');
  // Whoever booked again at once might hold the seats twice.
  if (outcome === 'unclear') screen.leave(() => routerHelper.navigateForAPI('MyReservationPage'));
  return outcome;
}

const READING_MS = 1000;

/** Takes the form's place, even if the rider has opened a screen over it: it has been sent. */
export async function showReservations(screen: ScreenLife): Promise<void> {
  await screen.wait(READING_MS);
  await screen.untilInFront();
  routerHelper.replace({ name: 'MyReservationPage' });
}
