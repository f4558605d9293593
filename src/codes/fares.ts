import type { Numeric } from '@/api/numeric';
import { myConfig } from '@/app/config';
import { openPayments, type OpenPayment } from '@/app/payments/openPayments';

/** Services need a while to book a fare that they have collected. */
export const BOOKING_MS = 5000;

/** What came of asking for a fare. `unclear`: nobody has said, so it may have been collected. */
export type FareAnswer = 'accepted' | 'refused' | 'unclear';

/** All that a rider owes a city is one debt, by whichever screen it is paid. */
export const cityDebt = (code: Numeric) => `city ${code}`;

/** An answer that never came, since the app has ended, would have come by the time-out. */
const bookedBy = ({ wentOut, calledPaid }: OpenPayment): number =>
  (calledPaid ?? wentOut + myConfig.request.timeout) + BOOKING_MS;

/** The clock has been set back since: it no longer tells how much of the wait is over. */
const isAhead = ({ wentOut, calledPaid = wentOut }: OpenPayment) => calledPaid > Date.now();

/**
 * Until when a debt may read as unpaid though it has been paid; 0 where nobody has tried. Only what
 * the service is asked later tells whether it may be paid again.
 */
export async function unsureUntil(debt: string): Promise<number> {
  const payments = (await openPayments.of(debt)).map((payment) =>
    isAhead(payment) ? openPayments.callPaid(payment) : payment,
  );
  return Math.max(0, ...(await Promise.all(payments)).map(bookedBy));
}

/** Whether what the service said at `askedAt` may call a debt unpaid that has been paid. */
export async function mayBePaid(debt: string, askedAt: number): Promise<boolean> {
  const until = await unsureUntil(debt);
  return until > 0 && (askedAt < until || askedAt > Date.now());
}

/** Has a debt collected. Unless it was refused that is remembered, whatever becomes of the screen and the app. */
export async function payFare(
  debt: string,
  collect: () => Promise<FareAnswer>,
): Promise<FareAnswer> {
  const payment = await openPayments.begin(debt, debt);
  const answer = await collect();
  await (answer === 'refused' ? openPayments.forget(payment) : openPayments.callPaid(payment));
  return answer;
}
