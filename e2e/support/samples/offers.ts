/*
 * Gathers params for coupon, ticket and campaign screens. Some are fixed values or adverts taken
 * from the gateway's own tables; the others are asked for when a sample is made, so that they
 * match what that gateway holds. A list without rows stops with an error in `firstOf` rather than
 * opening an empty screen.
 */
import type { Ask } from '../../../gateway/askAs';
import { couponAdvert, issues, listedAdverts } from '../../../gateway/coupons/activities';
import type { ActivityCouponCard, UserCoupon } from '../../../src/api/coupons';
import type { HonourCard, MissionGroup } from '../../../src/api/missionRecords';
import type { Page } from '../../../src/api/page';

import { firstOf, type Samples } from './Samples';

const MARKET = '/market/market';

/**
 * The paging is spread last and wins over any `page` in `asked`. Callers get the first ten rows at
 * most.
 */
const rowsOf = async <Row>(ask: Ask, call: string, asked: object) =>
  (await ask<Page<Row>>(`${MARKET}/${call}`, { ...asked, page: { current: 1, size: 10 } }))
    .records!;

/** Coupons, tickets and campaigns. */
export const offerSamples = {
  UseCouponsPage: async (ask) => ({
    couponsData: await firstOf(rowsOf<UserCoupon>(ask, 'getPageUserCoupon', { couponStatus: 1 })),
  }),
  ActivtuType1Page: listedAdverts[0],
  ActivtuSendMail: listedAdverts[2],
  CouponAdsPage: couponAdvert,
  // The cards are asked for by the numbers of all issues, but through `rowsOf`, so an eleventh
  // card would be left out.
  async CouponAdsListPage(ask) {
    const activityNos = issues.map(({ activityNo }) => activityNo);
    const cardList = await rowsOf<ActivityCouponCard>(ask, 'queryAppActivityDto', { activityNos });
    return { cardList, couponsData: couponAdvert };
  },
  SpecialLineDetailPage: { routeNo: '24', lineStatus: 1, lineName: '24路专线' },
  SpecialLineElectronicTicket: { ticketTypeNo: '0112' },

  // The address is built from `origin`, because the page has to come from the server under test,
  // wherever it runs.
  EightBridgeWebView: (_, origin) => ({
    urlLink: `${origin}/pages/award/award`,
    missionGroupCode: 22,
  }),
  // Joins two answers: the stations near a named place, and the first mission of group 22, which
  // must have one.
  async LabourWebViewPage(ask) {
    const group = await ask<MissionGroup>(`${MARKET}/getMissionGroup`, { groupCode: 22 });
    const asked = { statname: '市民广场', lineSize: 4 };
    const { stations } = await ask<{ stations: unknown[] }>(`${MARKET}/getNearStation`, asked);
    return { areaStationsInfo: stations, areaInfoModelInfo: group.missionList![0]! };
  },
  ActiveHistoryDetailPage: async (ask) => ({
    item: await firstOf(ask<MissionGroup[]>(`${MARKET}/hisMissionGps`)),
  }),
  CollectionHallDetailPage: async (ask) => ({
    item: await firstOf(ask<HonourCard[]>(`${MARKET}/queryHonourCard`)),
  }),
  AgriculturalFairReceivePage: {
    prizeData: { prizeName: '农交会盲盒', takeStatus: 0, qrCodeData: 'box-1' },
  },
  ErliuGoddessConfirmPayPage: {
    goodsId: 7401,
    priceSkuNo: 'S7401-1P',
    missionId: 276,
    missionGroupCode: 74,
  },
} satisfies Samples;
