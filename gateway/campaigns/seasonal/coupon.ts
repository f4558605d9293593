/*
 * Offers three partner coupons as missions of a single group, each with a link to the partner's
 * page where it is collected.
 */
import { themes } from '../../../src/pages/campaigns/seasonal/themes';
import { wholeAddress } from '../../wholeAddress';
import { RUNNING, type Campaign } from '../Campaign';

import { emblemOf, rules } from './parts';

const theme = themes.coupon;

/**
 * The value serves as the emblem's icon and also as the last part of the link, so `car` leads to
 * `/pages/partner/car`. Changing an icon therefore changes the address.
 */
const OFFERS = { 快车8折券: 'car', 夜间立减5元: 'moon-stars', 骑行周卡: 'bike' };

export const coupon: Campaign = {
  route: 'DidiCouponPage',
  theme,
  emblem: 'car',
  groups: [
    {
      groupCode: 48,
      groupName: theme.title,
      days: RUNNING,
      groupRoleDesc: rules(
        '优惠券由合作方提供，请在其页面领取。',
        '使用范围和有效期以券面说明为准。',
      ),
      missions: Object.entries(OFFERS).map(([name, icon], at) => ({
        missionId: 4801 + at,
        missionName: name,
        pictures: [emblemOf(icon, theme)],
        codeDicJs: { name, url: wholeAddress(`/pages/partner/${icon}`) },
      })),
    },
  ],
};
