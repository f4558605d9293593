/*
 * Keeps what is known of one coupon in an observed view. A refresh fetches the coupon if there is
 * none yet and then a new code, while a poll asks for the coupon's state until it is no longer
 * ready. Both merge their findings into the view, and close ends both.
 */
import { dataOr } from '@/api/answers';
import { getCouponCode, getUserCouponDetail, type UserCoupon } from '@/api/coupons';
import { sameCode } from '@/api/numeric';
import { isUserLogin } from '@/app/session';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';
import { Poll } from '@/utils/poll';

import { CouponState } from '../shared/couponTexts';

export interface CouponView {
  coupon?: UserCoupon;
  code?: string;
  isAskingCode: boolean;
  /** The state that ended the coupon's use. */
  endState?: number;
}

const PERIOD_MS = 5000;

/** What stands in the code's place. */
export function codeAreaOf({ coupon, code, isAskingCode }: CouponView) {
  // Tested before the code, so a code in hand never shows for a missing coupon or one in another
  // state.
  if (!sameCode(coupon?.couponStatus, CouponState.ready)) return 'failed';
  if (code) return 'code';
  return isAskingCode ? 'waiting' : 'failed';
}

/** One coupon at the till: its code, and the watch for the merchant's scan. */
export class CouponUse {
  readonly view = new Observed<CouponView>({ isAskingCode: false });
  private readonly loads = new Latest();
  private readonly watch = new Poll(() => void this.check(), PERIOD_MS);

  constructor(private readonly couponNo: string | undefined) {}

  /** A new code; first the coupon, where it has not come yet. */
  refresh = async (): Promise<void> => {
    const { couponNo } = this;
    if (!couponNo) return;
    const isCurrent = this.loads.begin();
    let { coupon } = this.view.current();
    if (!coupon) {
      coupon = await dataOr<UserCoupon | undefined>(getUserCouponDetail({ couponNo }), undefined);
      if (!coupon || !isCurrent()) return;
      // Started once: the same run puts the coupon into the view, so later refreshes skip this
      // branch.
      this.watch.start();
    }
    const code = dataOr(getCouponCode({ couponNo: coupon.couponNo ?? couponNo }), '');
    // Dropping the old code turns the area to "waiting" until the new one comes.
    this.view.set({ coupon, code: undefined, isAskingCode: true });
    const text = await code;
    if (isCurrent()) this.view.set({ code: String(text), isAskingCode: false });
  };

  close(): void {
    this.loads.close();
    this.watch.stop();
  }

  private async check(): Promise<void> {
    const { couponNo = '' } = this;
    if (!(await isUserLogin())) return;
    const answer = await dataOr<Partial<UserCoupon>>(
      getUserCouponDetail({ couponNo }, { quietOffline: true }),
      {},
    );
    const state = answer.couponStatus;
    // Looked at after the answer, because ticks can overlap: one asked earlier may answer after
    // the close or after another tick has set the end state, and the first end state stays.
    const isOver = !this.loads.isOpen() || this.view.current().endState !== undefined;
    if (isOver || state == null || sameCode(state, CouponState.ready)) return;
    this.watch.stop();
    this.view.set({ endState: state });
  }
}
