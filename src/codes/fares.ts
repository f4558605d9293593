import type { Numeric } from '@/api/numeric';
import { myConfig } from '@/app/config';
import { HEARD_MS, openPayments, type OpenPayment } from '@/app/payments/openPayments';

/** Services need a while to book a fare that they have collected. */
export const BOOKING_MS = 5000;

/**
 * What came of asking for a fare. `accepted`: the server will collect it, or try. `lost`: so it may,
 * since no answer has come. `unclear`: the service never says.
 */
export type FareAnswer = 'paid' | 'accepted' | 'lost' | 'refused' | 'unclear';

/** For so long after such an answer the fare may be listed as unpaid though it has been collected. */
const HELD_MS = { paid: HEARD_MS, accepted: 10_000, lost: 10_000, unclear: BOOKING_MS };

/** All that a rider owes a city is one debt, by whichever screen it is paid. */
export const cityDebt = (code: Numeric) => `city ${code}`;

/** An answer that never came, since the app has ended, would have come by the time-out. */
const answeredBy = ({ state, since }: OpenPayment): number =>
  state === 'out' ? since + myConfig.request.timeout : since;

const bookedBy = (payment: OpenPayment): number => answeredBy(payment) + BOOKING_MS;

const heldUntil = (payment: OpenPayment): number =>
  answeredBy(payment) + (payment.heldMs ?? BOOKING_MS);

/** When the last payment of a debt is `over`; 0 where nobody has tried. */
const lastEnd = async (debt: string, over: (payment: OpenPayment) => number): Promise<number> =>
  Math.max(0, ...(await openPayments.of(debt)).map(over));

/** When a debt that has been paid should read as paid; 0 where nobody has tried. */
export const dueBooked = (debt: string): Promise<number> => lastEnd(debt, bookedBy);

/** Whether what the service said at `askedAt` may call a debt unpaid that has been paid. */
export async function mayBePaid(debt: string, askedAt: number): Promise<boolean> {
  const until = await lastEnd(debt, heldUntil);
  return until > 0 && (askedAt < until || askedAt > Date.now());
}

/** Has a debt collected. Unless it was refused that is remembered, whatever becomes of the screen and the app. */
export async function payFare(
  debt: string,
  collect: () => Promise<FareAnswer>,
): Promise<FareAnswer> {
  const payment = await openPayments.begin(debt, debt);
  const answer = await collect();
  if (answer === 'refused') await openPayments.forget(payment);
  else await openPayments.callPaid({ ...payment, heldMs: HELD_MS[answer] });
  return answer;
}
