/*
 * Reads meaning out of reservation records: their status, their keys, and the passenger rows that
 * screens show. A passenger's status comes from two codes, a reservation's from its passengers,
 * and the tabs and button texts build on those. The functions are pure: they hold no state and
 * leave the records they are given unchanged.
 */
import type { UserPlan, UserPlanPassenger } from '@/api/driverlessRecords';
import { sameCode, type Numeric } from '@/api/numeric';

import { readName } from '../shared/person';

/**
 * The order of the keys is the order of the tabs on the reservations screen.
 */
export const statusNames = { waiting: '待乘车', ridden: '已乘车', cancelled: '已取消' } as const;

/** Of a reservation, or of one of its passengers. */
export type Status = keyof typeof statusNames;

/**
 * Cancellation is tested first, so a passenger with both codes set counts as cancelled.
 */
export function passengerStatus({ cancel, slotCard }: UserPlanPassenger): Status {
  if (sameCode(cancel, 1)) return 'cancelled';
  return sameCode(slotCard, 1) ? 'ridden' : 'waiting';
}

/**
 * Anything but an array reads as empty. Single entries may still be null.
 */
const entriesOf = (plan?: UserPlan) => (Array.isArray(plan?.userPlanResp) ? plan.userPlanResp : []);

/**
 * One waiting passenger keeps the whole reservation waiting; failing that, one ridden makes it
 * ridden. Without entries it is waiting, but a list of nothing but nulls ends as cancelled.
 */
export function getOrderStatus(plan?: UserPlan): Status {
  const entries = entriesOf(plan);
  const statuses = entries.flatMap((entry) => (entry ? passengerStatus(entry) : []));
  if (entries.length === 0 || statuses.includes('waiting')) return 'waiting';
  return statuses.includes('ridden') ? 'ridden' : 'cancelled';
}

/** The reservations of one tab. Those still to be ridden stand in reverse. */
export function withStatus(plans: UserPlan[], status: Status): UserPlan[] {
  // filter makes a new array, so reversing it leaves the caller's list alone.
  const kept = plans.filter((plan) => getOrderStatus(plan) === status);
  return status === 'waiting' ? kept.reverse() : kept;
}

/**
 * Empty strings and 0 fall through to the next id as well.
 */
export const keyOf = ({ resId, orderId, id }: UserPlan) => resId || orderId || id || undefined;

/** One reservation's `id` may be another's order number: a record's own key comes first. */
export const withKey = (plans: UserPlan[], key: Numeric): UserPlan | undefined =>
  plans.find((plan) => sameCode(keyOf(plan), key)) ??
  plans.find(({ id, orderId }) => sameCode(id, key) || sameCode(orderId, key));

/** What calls name a reservation by; nothing where a part is missing. */
export function idsOf(plan?: UserPlan) {
  // Unlike keyOf, this never falls back on `orderId`.
  const [planId, resId] = [plan?.planId, plan?.resId || plan?.id];
  return planId && resId ? { planId, resId } : undefined;
}

/**
 * Rows carry this id and withCancelled matches on it, so both must use the same order of
 * fallbacks.
 */
const passengerIdOf = ({ takeUserId, id, userId }: UserPlanPassenger) => takeUserId || id || userId;

export type PassengerRow = ReturnType<typeof formatPassengersList>[number];

/**
 * `place` is the index in the full list, not among the rows: names are matched by it, so nulls are
 * dropped only after counting.
 */
export const formatPassengersList = (plan?: UserPlan) =>
  entriesOf(plan).flatMap((entry, place) =>
    entry
      ? {
          place,
          name: readName(plan?.userNames?.[place] || entry.userName),
          idCard: entry.idCard || plan?.idCard || '',
          status: passengerStatus(entry),
          rideTime: entry.rideTime,
          cancelTime: entry.cancelTime,
          takeUserId: passengerIdOf(entry),
        }
      : [],
  );

/**
 * Returns a copy in which the named passengers read as cancelled. Null entries stay, or later
 * names would shift to the wrong passenger.
 */
export const withCancelled = (plan: UserPlan, ids: Numeric[]): UserPlan => ({
  ...plan,
  userPlanResp: entriesOf(plan).map((entry) =>
    entry && ids.some((id) => sameCode(id, passengerIdOf(entry))) ? { ...entry, cancel: 1 } : entry,
  ),
});

export function getButtonText(plan?: UserPlan) {
  const rows = formatPassengersList(plan);
  if (rows.some(({ status }) => status === 'waiting')) return '刷码上车';
  return rows.length > 0 ? '再次预约' : '立即预约';
}
