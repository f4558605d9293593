/*
 * Answers the app's calls about coupons: listing a rider's own, issuing a code, showing adverts
 * and handing out new coupons. What may be grabbed comes from `issues`, and how often a rider did
 * so is kept in `grabsOf`, apart from the coupons themselves. `cards` reads that count and `grab`
 * raises it, and the three grabbing paths share that one function and therefore one limit. Unknown
 * things and broken limits end in a `Refusal`.
 */
import { kept } from '../kept';
import { pageOf } from '../pageOf';
import { Refusal } from '../refusal';
import type { Rider } from '../Riders';
import type { Call, Service } from '../service';

import { couponAdvert, issues, listedAdverts, type Issue } from './activities';
import { addCoupon, COUPON, COUPON_RULES, couponEnd, couponsOf, issueCode } from './riderCoupons';

/** The id of an issue for each grab of it. */
const grabsOf = kept((_: Rider): number[] => []);

/**
 * The list holds an id once for each grab, so with [4, 4, 1] issue 4 counts 2 of its 3.
 */
const grabbed = (rider: Rider, { issueAppId }: Issue) =>
  grabsOf(rider).filter((id) => id === issueAppId).length;

function found<T>(thing: T | undefined, name: string): T {
  if (!thing) throw new Refusal('3301', `${name}不存在`);
  return thing;
}

/**
 * A state that is missing or null lets all of them through. `Number` allows the state to arrive as
 * text.
 */
const inState = (call: Call) =>
  couponsOf(call).filter(
    ({ couponStatus }) =>
      call.data.couponStatus == null || couponStatus === Number(call.data.couponStatus),
  );

const couponOf = (call: Call) =>
  found(
    couponsOf(call).find(({ couponNo }) => couponNo === call.data.couponNo),
    '优惠券',
  );

function codeOf(call: Call): string {
  const coupon = couponOf(call);
  // Checked before a code is issued, so a coupon in another state gets none.
  if (coupon.couponStatus !== COUPON.ready) throw new Refusal('3302', '优惠券不可使用');
  return issueCode(coupon, call.riders);
}

function cards({ data, rider, now }: Call) {
  // Rows come in the order of `issues`, not of the request, and unknown numbers drop out without a
  // refusal. The cast checks nothing: `activityNos` has to be present.
  const wanted = issues.filter(({ activityNo }) =>
    (data.activityNos as string[]).includes(activityNo),
  );
  const rows = wanted.map((issue) => ({
    ...issue.coupon,
    issueAppId: issue.issueAppId,
    activityEndTime: couponEnd(now),
    roleRushCount: issue.limit,
    hasRushCount: grabbed(rider, issue),
  }));
  return pageOf(rows, data.page);
}

function companyIssue({ data, now }: Call) {
  const issue = issues.find(({ activityNo }) => activityNo === data.activityNo);
  // `found` refuses an unknown number before its fields are taken apart. An issue without a
  // company passes too, with `companyName` undefined.
  const { coupon, companyName, issueAppId } = found(issue, '活动');
  return {
    ...{ ...coupon, companyName, issueAppVo: { issueAppId } },
    activityEndTime: couponEnd(now),
    actDesc: { roleDesc: COUPON_RULES },
  };
}

function grab(call: Call): void {
  const { data, rider } = call;
  const wanted = issues.find(({ issueAppId }) => issueAppId === Number(data.issueAppId));
  const issue = found(wanted, '活动');
  // Compared before the new grab is recorded: with a limit of 1 the first sees 0 and passes, the
  // second sees 1 and is refused.
  if (grabbed(rider, issue) >= issue.limit) throw new Refusal('3303', '已达领取上限');
  grabsOf(rider).push(issue.issueAppId);
  // Companies count a discount in thousandths, the rider's coupons in hundredths.
  const { couponScale } = issue.coupon;
  // A company's 850 becomes 85. Without a company or a scale the empty object leaves the coupon as
  // it is.
  const scale = issue.companyName && couponScale ? { couponScale: couponScale / 10 } : {};
  addCoupon(call, { ...issue.coupon, ...scale });
}

export const couponService: Service = {
  '/market/getPageUserCoupon': (call) => pageOf(inState(call), call.data.page),
  '/market/getUserCouponCount': (call) => inState(call).length,
  '/market/getUserCouponDetail': couponOf,
  '/market/getCouponCode': codeOf,
  '/market/getAdvPage': ({ data }) => pageOf(listedAdverts, data.page),
  '/market/getAdvDetail': ({ data }) =>
    found(
      [...listedAdverts, couponAdvert].find(({ advId }) => advId === Number(data.advId)),
      '活动',
    ),
  '/market/queryAppActivityDto': cards,
  '/market/getIssueApp': companyIssue,
  '/market/getCouponRush': grab,
  '/market/appAdvActRush': grab,
  '/market/appCouponMailRush': grab,
};
