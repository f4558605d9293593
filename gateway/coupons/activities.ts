/*
 * Defines the coupons that can be grabbed and the adverts that lead to them. An advert names its
 * coupons by `activityNo` inside `modelData`, and the coupon service looks those numbers up in
 * `issues`, so both sides have to agree. The entries at the end describe adverts that open app
 * screens.
 */
import type { ActivityAdv } from '../../src/api/coupons';

import { cash, discount, moneyOff, type CouponData } from './riderCoupons';

/** Coupons that riders can grab, `limit` each. */
export interface Issue {
  issueAppId: number;
  activityNo: string;
  coupon: CouponData;
  limit: number;
  companyName?: string;
}

/**
 * The number follows from the id, as in "AC1" for 1, and adverts rely on that form. Without a
 * limit a rider gets one.
 */
const issue = (issueAppId: number, coupon: CouponData, limit = 1): Issue => ({
  issueAppId,
  activityNo: `AC${issueAppId}`,
  coupon,
  limit,
});

/**
 * The last two spread a plain issue first and then replace its number, so the order inside the
 * braces matters. Their `companyName` also makes `grab` convert the discount: 850 here means the
 * same as 85 in an issue without a company.
 */
export const issues: Issue[] = [
  issue(1, moneyOff('秋日茶饮', 6, 18), 2),
  issue(2, discount('图书馆文创', 88, 30)),
  issue(3, cash('体育中心游泳馆', 20)),
  issue(4, cash('早餐补给站', 2), 3),
  issue(5, moneyOff('港湾超市', 10, 59), 2),
  issue(6, discount('星河影城', 75, 60)),
  issue(7, cash('南街花店', 8)),
  issue(8, moneyOff('湖滨烤鱼', 30, 150)),
  issue(9, discount('轮渡观光', 90, 40)),
  {
    ...issue(10, moneyOff('汽车保养', 100, 500)),
    activityNo: 'AC165077280841933209620230425',
    companyName: '远澜汽车',
  },
  {
    ...issue(11, discount('旅游包车', 850, 800)),
    activityNo: 'AC165077299492744806420230425',
    companyName: '澈港畅游巴士',
  },
];

/**
 * Sizes are twice those in the table of drawings, 345 by 150 for "steps" and 345 by 175 for
 * "banner4". Keep the proportions equal when changing either.
 */
const picture = (name: string, imgWidth: number, imgHeight: number) => ({
  imgUrl: `/images/activities/${name}.png`,
  imgWidth,
  imgHeight,
});

const common = {
  backgroundImg: picture('steps', 690, 300),
  richDescribe:
    '<p>1. 活动期间登录即可领取，数量有限，领完即止。</p><p>2. 领取后请在【我的】-【优惠券】中查看和使用。</p>',
};

/**
 * `modelData` is a plain list with commas here, unlike the JSON of `couponAdvert`, and `bannerImg`
 * is a bare path instead of a picture with its size.
 */
const activity = (advId: number, advName: string, advModelCod: string, modelData: string) => ({
  ...{ ...common, advId, advName, advModelCod, modelData },
  bannerImg: `/images/activities/banner${advId}.png`,
});

/** Those of the list of activities. */
export const listedAdverts: ActivityAdv[] = [
  activity(1, '乘公交 领好券', 'ActivtuType1', 'AC1,AC2'),
  { ...activity(2, '运动季 登记领券', 'ActivtuSendMail', 'AC3'), modelShowMsg: '{"isCollect":0}' },
  { ...activity(3, '早安澈港', 'ActivtuSendMail', 'AC4'), modelShowMsg: '{"isCollect":1}' },
];

export const couponAdvert: ActivityAdv = {
  ...common,
  advId: 4,
  advName: '沿线好店',
  bannerImg: picture('banner4', 690, 350),
  modelData: JSON.stringify({ activityNos: ['AC5', 'AC6', 'AC7', 'AC8', 'AC9'] }),
};

/**
 * `custom` is JSON within the material, so it has to be parsed separately. Without `params` the
 * key is missing from that text, since `JSON.stringify` drops undefined values.
 */
const entry = (id: number, advertName: string, name: string, params?: object) => ({
  id,
  coverImgContent: `/images/${name}.png`,
  material: { detailType: 3, advertName, custom: JSON.stringify({ name, params }) },
});

/** Nothing but an advert opens these screens. */
export const couponEntries = [
  entry(31, '活动主页', 'ActivityListPage'),
  entry(32, '出行好礼', 'CouponsActivityPage2'),
  entry(33, '沿线好店', 'CouponAdsPage', { advId: couponAdvert.advId }),
  entry(34, '双层巴士', 'FirstDoubleBusPage'),
];
