import { activityMarket, market } from './market';
import type { Numeric } from './numeric';
import type { Page, PageRequest } from './page';

/** What a coupon is worth, and how it is shown. */
export interface CouponFace {
  activityName: string;
  /** 1 money off, 2 a discount, 3 money off without a minimum. */
  activityType: Numeric;
  activityEndTime: string;
  /** Yuan. */
  couponPriceMax?: Numeric | null;
  priceThresholdMin?: Numeric | null;
  /** 85 is 8.5折. */
  couponScale?: number | null;
  /** "1": `showTitle` stands for all of it. */
  showType?: string | null;
  showTitle?: string | null;
  /** Drawn pale. */
  useOver?: boolean | null;
}

/** HTML. */
type Rules = { actDesc?: { roleDesc?: string | null } | null };

/** One of the rider's coupons. */
export interface UserCoupon extends CouponFace, Rules {
  couponNo: string;
  /** 0 not valid yet, 1 to be used, 2 used, 3 expired. */
  couponStatus: number;
}

/** Coupons that riders can grab. */
export interface ActivityCouponCard extends CouponFace {
  issueAppId: Numeric;
  couponStatus?: number | null;
  /** How many one rider may grab, and how many this one has. */
  roleRushCount: number;
  hasRushCount: number;
}

/** One kind of coupon of a company. */
export interface CouponIssue extends CouponFace, Rules {
  companyName?: string | null;
  issueAppVo?: { issueAppId: Numeric } | null;
}

export interface SizedPicture {
  imgUrl: string;
  imgWidth: number;
  imgHeight: number;
}

/** A page that hands out coupons. */
export interface ActivityAdv {
  advId: Numeric;
  /** Which page shows it. */
  advModelCod?: string | null;
  advName?: string | null;
  bannerImg?: string | SizedPicture | null;
  backgroundImg?: SizedPicture | null;
  /** Numbers of the activities: joined by commas, or in JSON text. */
  modelData?: string | null;
  /** JSON text. */
  modelShowMsg?: string | null;
  /** HTML. */
  richDescribe?: string | null;
}

type Paged = { page: PageRequest };
type Coupon = { couponNo: string };
type Issue = { issueAppId: Numeric };
type Adv = { advId: Numeric };

/** `couponStatus` null asks for all. */
export const getPageUserCoupon = market<Paged & { couponStatus: number | null }, Page<UserCoupon>>(
  '/getPageUserCoupon',
);
export const getUserCouponCountWalletPage = activityMarket<{ couponStatus: number }, number>(
  '/getUserCouponCount',
);
export const getUserCouponDetail = market<Coupon, UserCoupon>('/getUserCouponDetail');
/** Drawn as a QR code. */
export const getCouponCode = market<Coupon, string>('/getCouponCode');

export const getAdvPage = market<Paged, Page<ActivityAdv>>('/getAdvPage');
export const getAdvDetail = market<Adv, ActivityAdv>('/getAdvDetail');
export const getAppActivityPage = market<
  Paged & { activityNos: string[] },
  Page<ActivityCouponCard>
>('/queryAppActivityDto');
export const getIssueApp = market<{ activityNo: string }, CouponIssue>('/getIssueApp');

export const getCouponRush = market<Issue>('/getCouponRush');
export const appAdvActRush = market<Issue & Adv>('/appAdvActRush');
/** `condition`: JSON text of the receiver's name and phone, where the activity asks for them. */
export const appCouponMailRush = market<Issue & Adv & { condition?: string }>('/appCouponMailRush');
