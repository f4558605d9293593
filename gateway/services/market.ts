/*
 * Assembles the market service: the routes of coupons, invitations, missions, campaigns, points
 * and the mall are spread into one table, and those for adverts are added. Adverts are fixed
 * records grouped by the id of the place that shows them, with entries from the cards, coupons and
 * campaigns modules mixed in. Whether a rider wants adverts is kept in rider.wantsAdverts.
 */
import type { AdvertRecord } from '../../src/api/adverts';
import { cardEntries } from '../cards/cardEntries';
import { campaignService } from '../campaigns/campaignService';
import { campaignAdverts, homeCampaignAdvert } from '../campaigns/waysIn';
import { couponEntries } from '../coupons/activities';
import { couponService } from '../coupons/couponService';
import { addressService } from '../mall/addressService';
import { cartService } from '../mall/cartService';
import { goodsService } from '../mall/goodsService';
import { orderService } from '../mall/orderService';
import { staffService } from '../mall/staffService';
import { missionService } from '../missions/missionService';
import { pointsService } from '../missions/pointsService';
import { accept, type Service } from '../service';

import { marketInvitations } from './marketInvitations';

/**
 * Base of every place's record and also the answer for an unknown place, so a caller gets a record
 * with an empty list and not undefined.
 */
const noAdverts = { contentType: 1, showTime: -1, advertGroupVos: [] };

/**
 * custom is JSON in a string, not an object, as in the other adverts of detailType 3; those of
 * type 2 carry fullText instead.
 */
const charter = {
  id: 18,
  coverImgContent: '/images/charter.png',
  material: { detailType: 3, advertName: '包车出行', custom: JSON.stringify({ name: 'DZHome' }) },
};

/**
 * Shown in places 67 and 76 from the same object, so an edit here changes both.
 */
const travelTip = {
  id: 1,
  coverImgContent: '/images/banner.png',
  material: {
    detailType: 2,
    advertName: '出行提示',
    fullText: '<p>早晚高峰请提前出门，先下后上，文明乘车。</p>',
  },
};

const assistant = {
  id: 4,
  coverImgContent: '/images/assistant.png',
  material: { detailType: 3, advertName: '出行智能体', custom: '{"name":"AiAgent"}' },
};

/**
 * Place 78 shows it through asStrip, which returns a copy with /images/myPrizes.png?height=80 and
 * leaves this object as it is.
 */
const myPrizes = {
  id: 2,
  coverImgContent: '/images/myPrizes.png',
  material: { detailType: 3, advertName: '我的奖品', custom: '{"name":"MyPointsPrizesPage"}' },
};

const staffOffer = {
  id: 84,
  coverImgContent: '/images/staffMall.png',
  material: {
    detailType: 2,
    advertName: '员工内购',
    fullText: '<p>精选商品包邮到家，积分可抵现金。</p>',
  },
};

/**
 * Unlike the other adverts it has no picture. custom names one video for iOS and one for Android.
 */
const video = { id: 3, material: { custom: '{"iOS":"video-ios","Android":"video-android"}' } };

/** For a place that is 80 high. */
const asStrip = <Advert extends { coverImgContent: string }>(advert: Advert): Advert => ({
  ...advert,
  coverImgContent: `${advert.coverImgContent}?height=80`,
});

/** What the places for adverts show, by their id. */
const adverts: Record<string, AdvertRecord> = {
  67: {
    ...noAdverts,
    advertGroupVos: [travelTip, assistant, charter, homeCampaignAdvert, ...cardEntries],
  },
  74: { ...noAdverts, contentType: 2, advertGroupVos: [video] },
  76: { ...noAdverts, advertGroupVos: [travelTip] },
  78: {
    ...noAdverts,
    advertGroupVos: [myPrizes, ...couponEntries, ...campaignAdverts].map(asStrip),
  },
  84: { ...noAdverts, advertGroupVos: [staffOffer] },
};

/**
 * A path that occurs twice is answered by the later entry, so the order of the spreads matters if
 * modules ever overlap. The advert status is inverted: 0 means the rider wants adverts and 1 that
 * they are closed. When closeUserAdvert sets it, anything but the number 0 closes them.
 */
export const market: Service = {
  ...couponService,
  ...marketInvitations,
  ...missionService,
  ...campaignService,
  ...pointsService,
  ...goodsService,
  ...orderService,
  ...addressService,
  ...cartService,
  ...staffService,
  '/market/bUserLogin': accept,
  '/market/queryAdvertByLocation': ({ data }) => adverts[String(data.locationId)] ?? noAdverts,
  '/market/queryCloseUserAdvert': ({ rider }) => ({ status: rider.wantsAdverts ? 0 : 1 }),
  '/market/closeUserAdvert': ({ data, rider }) => void (rider.wantsAdverts = data.status === 0),
  '/market/share': () => ({ url: '/images/share.png', content: '澈港行' }),
};
