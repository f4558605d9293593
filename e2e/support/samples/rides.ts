/*
 * Makes params for the screens of past rides, ratings and refunds. Most rides are picked from what
 * the gateway lists, while those written out here are complete records that need no call. `rating`
 * and `rideIn` take their choice first and return the function that `sampleOf` later calls with
 * the rider's `ask`.
 */
import type { Ask } from '../../../gateway/askAs';
import type { LanheRide, QiyuanRide, RideRecord, RidePage } from '../../../src/api/rideRecords';
import type {
  RefundableTrips,
  RefundReason,
  RideRefundApplication,
} from '../../../src/api/rideRefund';

import { firstOf, type Samples } from './Samples';

const REFUNDS = '/ewm-card/appRecord/refund';
const page = { current: 1, size: 50 };

/**
 * Looks through the first 50 rides only and takes the first with the wanted mark; the gateway has
 * to hold a rated and an unrated one.
 */
async function homeRide(ask: Ask, isForEvaluate: number): Promise<RideRecord> {
  const { list } = await ask<RidePage>('/ewm-card/user-account/v1/getTrades', { page });
  return list!.find((ride) => ride.isForEvaluate === isForEvaluate)!;
}

const [RATED, UNRATED] = [1, 2];

/**
 * The rating screens read a JSON string under `result.payload`, not an object. The ride's
 * `orderNo` goes in as `tradeNo`, and `paid` is 2 whatever the ride cost.
 */
const rating = (isForEvaluate: number) => async (ask: Ask) => {
  const { orderNo: tradeNo, lineNo, ridingTime, busNo } = await homeRide(ask, isForEvaluate);
  return { result: { payload: JSON.stringify({ tradeNo, lineNo, ridingTime, busNo, paid: 2 }) } };
};

/**
 * `rideIn('4')` asks for third type 4 and hands over the first ride listed, so each type used
 * below needs at least one.
 */
const rideIn = (thirdType: string) => async (ask: Ask) => {
  const { list } = await ask<RidePage>('/ewm-card/third-service/v1/getRecord', { thirdType, page });
  return { orderData: list![0] };
};

/**
 * Both the detail and the progress screen open with this same application, the first that the
 * gateway finds.
 */
const application = async (ask: Ask) => ({
  orderInfo: await firstOf(
    ask<RideRefundApplication[]>(`${REFUNDS}/applyRefundFind`, { refundApplyTradeType: '1' }),
  ),
});

const time = '2025-01-06 08:12:30';

/** Past rides, their ratings and their refunds. */
export const rideSamples = {
  // An unrated ride, the same one that `Evaluate` is opened with.
  ConsumptionDetailsPage: async (ask) => ({ orderData: await homeRide(ask, UNRATED) }),
  ConsumptionDetailsPageQY: async (ask) => ({
    orderData: await firstOf(ask<QiyuanRide[]>('/ewm-card/qiyuan-call/v1/qiyuanConsume')),
  }),
  ConsumptionDetailsPageLh: async (ask) => ({
    orderData: await firstOf(ask<LanheRide[]>('/ewm-card/lanhe-call/v1/getRecord')),
  }),
  ConsumptionDetailsPageHuaiting: rideIn('4'),
  ConsumptionDetailsPageYuao: rideIn('5'),
  ConsumptionDetailsPageYanwu: rideIn('6'),
  ConsumptionDetailsPageCusto: {
    orderData: {
      ...{ routeName: '东站快线', startSite: '市民广场', endSite: '澈港东站', startBusTime: time },
      ...{ orderNo: 'C1', orderState: 3, price: 8, discountTotalMoney: 8, paid: 8 },
    },
  },
  ConsumptionDetailsPageDT: {
    orderData: {
      ...{ id: 1, travelId: 'M1', time, state: 1 },
      ...{ station_1Name: '市民广场', station_2Name: '澈港东站' },
    },
  },
  ConsumptionDetailsPageXw: {
    orderData: {
      ...{ id: 1, travelId: 'D1', busNo: '601路', time, payTime: time },
      ...{ travelType: '0', recordState: '1', amountDue: 2, payMoney: 1.6 },
    },
  },

  Evaluate: rating(UNRATED),
  ReadEvaluate: rating(RATED),

  SelectRefundRecordPage: { selCard: '1' },
  // The trip and the reasons come from separate calls; only the first refundable trip is selected.
  async RefundApplyOrderPage(ask) {
    const trips = await ask<RefundableTrips>(`${REFUNDS}/queryRefundTradeApp`);
    const refundTypeArr = await ask<RefundReason[]>(`${REFUNDS}/judgeApplyCount`);
    const selectedItem = trips.tradeAppDetialVos![0];
    return { selectedItem, refundTypeArr, selCard: '1', isTravelOrderNo: '1' };
  },
  RefundApplyOrderDetailPage: application,
  RefundProgressPage: application,
} satisfies Samples;
