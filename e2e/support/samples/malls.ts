/*
 * Makes the params of the shop and staff screens by calling the gateway as the screens before them
 * would. Samples that are functions run only when asked for, and several leave an order, a cart
 * row or a finished mission behind on that gateway. The keys of `staffSamples` count even where
 * the value is `undefined`: `sampleOf` logs in as staff for each name found there.
 */
import type { Ask } from '../../../gateway/askAs';
import type { DeliveryAddress, MallOrder, OrderPreview } from '../../../src/api/mallRecords';
import type { MissionGroup, UserGroupStatus } from '../../../src/api/missionRecords';
import type { UserAnswer } from '../../../src/api/userRecord';

import type { Samples } from './Samples';

const MARKET = '/market/market';

const address = (ask: Ask) => ask<DeliveryAddress>(`${MARKET}/getDefaultAddress`);

/** The screens from the goods to their payment, for goods that go by post and cost money. */
function purchaseOf(goodsId: number) {
  // For goods 302 this asks for one piece of `S302-1P`; the preview and the order share it, so
  // both speak of the same goods.
  const detailReqList = [{ priceSkuNo: `S${goodsId}-1P`, buyCount: 1 }];
  // Each call places a new order. The default address is spread into the body, so its fields stand
  // beside `detailReqList`.
  const place = async (ask: Ask) =>
    ask<MallOrder>(`${MARKET}/orderBuildMuch`, { detailReqList, ...(await address(ask)) });
  return {
    goods: { goodsId },
    async form(ask: Ask) {
      const { detailList } = await ask<OrderPreview>(`${MARKET}/orderConfirmVo`, { detailReqList });
      // The cart form wants the count beside the goods, so it is copied out of each preview row.
      return { cartInfo: detailList!.map((goods) => ({ goods, buyCount: goods.buyCount })) };
    },
    address: async (ask: Ask) => ({ address: await address(ask) }),
    order: async (ask: Ask) => ({ orderId: (await place(ask)).orderId }),
    async payment(ask: Ask) {
      const dataAll = await place(ask);
      // Needs an order with something to pay, since the first entry of `orderPayList` is taken
      // unchecked.
      return { dataAll, orderPayItem: dataAll.orderPayList![0]! };
    },
  };
}

const umbrella = purchaseOf(302);

export const mallSamples = {
  PointGoods: umbrella.goods,
  OrderForm: umbrella.form,
  EditAddress: umbrella.address,
  OrderDetails: umbrella.order,
  // The screen takes no params, but its list needs a row: the order is placed for that effect
  // alone.
  async ExchangeRecord(ask) {
    await umbrella.order(ask);
    return undefined;
  },
  PayPage: umbrella.payment,
  PaySuccess: umbrella.payment,
} satisfies Samples;

const nuts = purchaseOf(7621);
const WELFARE = { missionGroupCode: 76 };

async function welfareSet(ask: Ask) {
  const group = await ask<MissionGroup>(`${MARKET}/getMissionGroupByWhite`, WELFARE);
  return { detail: group.missionList![0]!, customObj: group.customObj, runStatus: 0 };
}

const officer = async (ask: Ask) => ({
  safetyEmployVo: (await ask<UserAnswer>('/auth/auth/user/getUser')).safetyEmployVo,
});

/** These open for a member of the staff, who also has an elderly ride code; some without params. */
export const staffSamples = {
  StaffActivie: undefined,
  ElderlyCardDetailPage: undefined,
  ElderlyCardHistoryPage: undefined,
  ProductDetail: welfareSet,
  // The mission has to be done before the status is read, as the first entry of
  // `userMissionStList` becomes `userData`.
  async ReservationRecordPage(ask) {
    const set = await welfareSet(ask);
    await ask(`${MARKET}/userDoMission`, { ...WELFARE, missionId: set.detail.missionId });
    const status = await ask<UserGroupStatus>(`${MARKET}/userGpMissionStatus`, WELFARE);
    return { ...set, userData: status.userMissionStList![0] };
  },

  PointsMallSA: undefined,
  PointGoodsSA: nuts.goods,
  async StaffCartPage(ask) {
    await ask(`${MARKET}/addGoods`, { priceSkuNo: 'S7621-1P', buyCount: 2 });
    return undefined;
  },
  OrderFormSA: nuts.form,
  EditAddressSA: nuts.address,
  OrderDetailsSA: nuts.order,
  async ExchangeRecordSA(ask) {
    await ask(`${MARKET}/orderBuild`, { priceSkuNo: 'S7601-1P', buyCount: 1 });
    return undefined;
  },
  PayPageSA: nuts.payment,
  PaySuccessSA: nuts.payment,

  DriverCodePage: undefined,
  DriverCodeRecordPage: undefined,
  SafetyOfficerCodePage: undefined,
  SafetyOfficerCodePage2: undefined,
  SafetyOfficerQRCodePage: officer,
  SafetyOfficerCodeRecordPage: officer,
} satisfies Samples;
