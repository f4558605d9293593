/*
 * Builds coupon records and keeps each rider's list, newest first. `couponsOf` makes the list at
 * the first request, with samples for the owner and nothing for others, and later calls return
 * that same array. `addCoupon` goes through it, so the samples exist before a new coupon is put in
 * front. `issueCode` ties a code to the coupon object itself, which is why `redeemCoupon` can
 * change that object and have the list show it as used.
 */
import dayjs from 'dayjs';

import type { UserCoupon } from '../../src/api/coupons';
import { kept } from '../kept';
import type { Visit } from '../missions/GroupData';
import { serverTime } from '../missions/period';
import type { Rider, Riders } from '../Riders';

export const COUPON = { waiting: 0, ready: 1, used: 2, expired: 3 } as const;

export type CouponData = Omit<UserCoupon, 'couponNo' | 'couponStatus' | 'activityEndTime'>;

export const moneyOff = (activityName: string, off: number, from: number): CouponData => ({
  ...{ activityName, activityType: 1 },
  ...{ couponPriceMax: off, priceThresholdMin: from },
});

export const discount = (activityName: string, scale: number, from: number): CouponData => ({
  ...{ activityName, activityType: 2 },
  ...{ couponScale: scale, priceThresholdMin: from },
});

export const cash = (activityName: string, couponPriceMax: number): CouponData => ({
  activityName,
  activityType: 3,
  couponPriceMax,
});

export const COUPON_RULES =
  '<p>1. 请在结账前向商家出示二维码。</p><p>2. 每笔消费限用一张，不兑换现金，不设找零。</p><p>3. 过期自动失效。</p>';

export const couponEnd = (now: number, days = 30): string =>
  serverTime(dayjs(now).add(days, 'day').endOf('day'));

/**
 * The owner's 27 states run through these six in turn, so the coupon at index 6 is the first kind
 * again.
 */
const kinds: CouponData[] = [
  moneyOff('湖滨咖啡', 5, 20),
  discount('南街书店', 85, 50),
  cash('码头面馆', 12.5),
  { ...discount('西站烘焙坊', 50, 0), showType: '1', showTitle: '第二件半价' },
  moneyOff('会展家电城', 1000, 9999),
  cash('东站便利店', 3),
];

/** What the phone's owner holds: more than one page of those that can be used. */
const ownersStates = [...Array<number>(22).fill(COUPON.ready), 0, 2, 2, 3, 3];

/**
 * `data` is spread last and wins over the defaults, but its type leaves out number, status and end
 * time. Used (2) and expired (3) both count as `useOver`. An expired coupon ended seven days
 * before `now`.
 */
function made(data: CouponData, couponNo: string, couponStatus: number, now: number): UserCoupon {
  const isExpired = couponStatus === COUPON.expired;
  return {
    ...{ couponNo, couponStatus, useOver: couponStatus >= COUPON.used },
    activityEndTime: couponEnd(now, isExpired ? -7 : 30),
    actDesc: { roleDesc: COUPON_RULES },
    ...data,
  };
}

const held = kept((_: Rider): { coupons?: UserCoupon[] } => ({}));

/** The newest first. */
export function couponsOf({ rider, riders, now }: Visit): UserCoupon[] {
  const states = rider === riders.owner ? ownersStates : [];
  // `now` matters on the first call alone: the end dates stay as they were made then.
  return (held(rider).coupons ??= states.map((state, at) =>
    made(kinds[at % kinds.length]!, `C${rider.id}-${at}`, state, now),
  ));
}

/** The one way in: grabs and prizes. */
export function addCoupon(visit: Visit, data: CouponData): void {
  const coupons = couponsOf(visit);
  // The number is the length before the insertion: after 27 coupons comes `-27`. It stays unique
  // as long as nothing is taken out of the list.
  coupons.unshift(made(data, `C${visit.rider.id}-${coupons.length}`, COUPON.ready, visit.now));
}

const codesOf = kept((_: Riders) => new Map<string, UserCoupon>());

/** Another one at each request. */
export function issueCode(coupon: UserCoupon, riders: Riders): string {
  const codes = codesOf(riders);
  // The first code is CGYH900001. Earlier codes of a coupon stay in the map, and each leads to the
  // same object.
  const code = `CGYH${900_001 + codes.size}`;
  codes.set(code, coupon);
  return code;
}

/** A merchant scans a code. Says whether a coupon was ready for it. */
export function redeemCoupon(code: string, riders: Riders): boolean {
  const coupon = codesOf(riders).get(code);
  // An unknown code gives `undefined`, which fails the comparison too, so it answers false just as
  // a second scan does.
  if (coupon?.couponStatus !== COUPON.ready) return false;
  Object.assign(coupon, { couponStatus: COUPON.used, useOver: true });
  return true;
}
