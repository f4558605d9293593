/*
 * Lists the rider's coupons in tabs, one page of rows at a time. The index of the tab picks the
 * state that is asked for, and only a coupon that is ready can be opened. When a coupon's use ends
 * on the page opened from here, an event makes the list reload.
 */
import { pageRows } from '@/api/answers';
import { getPageUserCoupon, type UserCoupon } from '@/api/coupons';
import { sameCode } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useEvent } from '@/app/useEvent';
import { Pill } from '@/components/Pill';
import { CouponsCardTypeEnum } from '@/utils/enums';

import { CouponRow, UsedStamp } from '../shared/CouponRow';
import { CouponState, validUntil } from '../shared/couponTexts';
import { TabbedList, useTabbedPages } from '../shared/TabbedList';

const TABS = ['全部', '待使用', '已使用', '已过期'];
/**
 * Runs parallel to TABS: index 2, "已使用", asks for CouponState.used, and null asks for no
 * particular state. A tab added to one array needs its entry in the other.
 */
const STATE_OF_TAB = [null, CouponState.ready, CouponState.used, CouponState.expired];
/**
 * The request, pageRows and useTabbedPages all get this size and have to agree on it.
 */
const PAGE_SIZE = 20;

function loadPage(tab: number, page: number) {
  const couponStatus = STATE_OF_TAB[tab] ?? null;
  const answer = getPageUserCoupon({ couponStatus, page: { current: page, size: PAGE_SIZE } });
  return pageRows(answer, { page, pageSize: PAGE_SIZE });
}

/**
 * A coupon in none of the three states gets no mark and can't be pressed.
 */
function renderCoupon(coupon: UserCoupon) {
  const is = (state: number) => sameCode(coupon.couponStatus, state);
  const open = () =>
    routerHelper.navigate({ name: 'UseCouponsPage', params: { couponsData: coupon } });
  return (
    <CouponRow
      coupon={coupon}
      validity={validUntil(coupon, '')}
      spokenState={is(CouponState.ready) ? '去使用' : CouponsCardTypeEnum[coupon.couponStatus]}
      onPress={is(CouponState.ready) ? open : undefined}
    >
      {is(CouponState.ready) && <Pill text="去使用" tone="red" />}
      {is(CouponState.used) && <UsedStamp />}
      {is(CouponState.expired) && <Pill text="已过期" tone="dark" />}
    </CouponRow>
  );
}

/** The rider's coupons, by their state. */
export function UserCouponsPage() {
  const list = useTabbedPages(loadPage, PAGE_SIZE);
  useEvent('useCouponsCard', () => void list.pages.reload());
  return (
    <TabbedList
      title="优惠券"
      tabs={TABS}
      list={list}
      renderRow={renderCoupon}
      emptyText="您还没有优惠券哦"
    />
  );
}
