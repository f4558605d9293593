import type { CouponFace } from '@/api/coupons';
import { sameCode } from '@/api/numeric';
import { ActivityTypeEnum } from '@/utils/enums';
import { formatTime } from '@/utils/formatTime';

/** `couponStatus` of a coupon. */
export const CouponState = { ready: 1, used: 2, expired: 3 } as const;

/** What a coupon is worth: "¥" before the figure, or "折" after it. */
export interface Worth {
  isDiscount: boolean;
  figure: string;
  /** The least that must be spent, in words; nothing where there is no such limit. */
  threshold?: string;
}

/** Nothing for a kind that the app doesn't know. `scaleUnit` is the `couponScale` of 1折. */
export function worthOf(coupon: CouponFace, scaleUnit = 10): Worth | undefined {
  const { couponPriceMax, couponScale, priceThresholdMin } = coupon;
  const amount = { isDiscount: false, figure: String(couponPriceMax ?? '') };
  const threshold = `满${priceThresholdMin ?? 0}可用`;
  const scale = couponScale == null ? '' : String(couponScale / scaleUnit);
  const byKind: Record<string, Worth> = {
    1: { ...amount, threshold },
    2: { isDiscount: true, figure: scale, threshold },
    3: amount,
  };
  return byKind[coupon.activityType];
}

export const conditionOf = ({ threshold }: Worth): string => threshold ?? '无门槛';

/** The free text that stands in the place of a coupon's worth, if it has one. */
export const ownFace = ({ showType, showTitle }: CouponFace): string | undefined =>
  sameCode(showType, 1) ? (showTitle ?? '') : undefined;

export const withKind = (name: string | null | undefined, { activityType }: CouponFace): string =>
  `${name ?? ''} ${ActivityTypeEnum[Number(activityType)] ?? ''}`;

export const titleOf = (coupon: CouponFace): string => withKind(coupon.activityName, coupon);

/** "有效期至" and the date, which is not to be broken. */
export const atDate = (validity: string): string[] => validity.match(/^\D+|\d.*/g) ?? [];

export const validUntil = ({ activityEndTime }: CouponFace, gap = ' '): string =>
  `有效期至${gap}${formatTime(activityEndTime, 'YYYY-MM-DD')}`;

/** A whole coupon for a blind rider; `face` is what stands in the place of its worth. */
export function spokenCoupon(coupon: CouponFace, face: string | undefined, state = ''): string {
  const worth = worthOf(coupon);
  const figure = worth && `${worth.figure}${worth.isDiscount ? '折' : '元'}，${conditionOf(worth)}`;
  const parts = [titleOf(coupon).trim(), face ?? figure, validUntil(coupon), state];
  return parts.filter(Boolean).join('，');
}
