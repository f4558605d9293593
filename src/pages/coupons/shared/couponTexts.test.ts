/*
 * Checks the sentence spoken for each kind of coupon, and the figure of a discount in another
 * unit.
 */
import type { CouponFace } from '@/api/coupons';

import { ownFace, spokenCoupon, worthOf } from './couponTexts';

/**
 * One base serves all kinds: its scale of 85 reads as 8.5折, its price as 12.5元.
 */
const coupon = (own: Partial<CouponFace>): CouponFace => ({
  ...{ activityName: '书店', activityType: 1, activityEndTime: '2026-03-01 23:59:59' },
  ...{ couponPriceMax: 12.5, couponScale: 85, priceThresholdMin: 50 },
  ...own,
});

test.each([
  [{ activityType: 1 }, '书店 满减券，12.5元，满50可用'],
  [{ activityType: '2' }, '书店 折扣券，8.5折，满50可用'],
  [{ activityType: 2, couponScale: 90 }, '书店 折扣券，9折，满50可用'],
  [{ activityType: 3 }, '书店 无门槛券，12.5元，无门槛'],
  [{ activityType: 7 }, '书店'],
  [{ activityType: 2, showType: '1', showTitle: '买一送一' }, '书店 折扣券，买一送一'],
])('%j', (own, said) => {
  const one = coupon(own);
  expect(spokenCoupon(one, ownFace(one))).toBe(`${said}，有效期至 2026-03-01`);
});

// With 100 to one 折, 85 gives 0.85.
test('a discount in finer steps', () => {
  expect(worthOf(coupon({ activityType: 2 }), 100)?.figure).toBe('0.85');
});
