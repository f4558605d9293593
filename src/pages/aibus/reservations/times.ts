import dayjs from 'dayjs';

import type { UserPlan } from '@/api/driverlessRecords';

import { getOrderStatus } from './reservation';

const MINUTE_MS = 60_000;
const BOARDING_MS = 10 * MINUTE_MS;
const CANCELLING_MS = 15 * MINUTE_MS;

const msOf = (time?: string | null) => dayjs(time ?? null).valueOf();

/** The server's clock at the answer; the phone's where it has not told it. */
const answeredAt = ({ currentTime }: UserPlan, now: number) =>
  currentTime ? msOf(currentTime) : now;

export const rideTimeOf = (plan: UserPlan) =>
  plan.beginTime || plan.rideTime || plan.startBusTime || plan.departureTime;

/** At the time of the answer. No number for a record without a departure. */
export const secondsToDeparture = (plan: UserPlan, now: number): number =>
  Math.trunc((msOf(plan.beginTime) - answeredAt(plan, now)) / 1000);

/** By the phone's clock. A departure without a time can always be boarded. */
export const isBoardingTime = (beginTime: string | null | undefined, now: number): boolean =>
  !beginTime || Math.abs(msOf(beginTime) - now) < BOARDING_MS;

export function canCancel(plan: UserPlan, now: number): boolean {
  const isTooLate = answeredAt(plan, now) - msOf(rideTimeOf(plan)) > CANCELLING_MS;
  return getOrderStatus(plan) === 'waiting' && !isTooLate;
}
