/*
 * Defines where bus rides come from when the gateway serves them: the home city, three third
 * cities and two partners. Each source pairs a request with the lines, the repayment and the
 * detail screen of its rows, so the list can treat them all alike. Requests that name a page go
 * through `hasPage`, which ends the list after the last one.
 */
import dayjs from 'dayjs';

import { listIn, rowsOf, successOf } from '@/api/answers';
import { arrearageFillBuckle, getTrades } from '@/api/card';
import { getLhRecord, getThirdRecord, getTradesQY, thirdZfbDeductionFee } from '@/api/cardRelays';
import type { ResponseEnvelope } from '@/api/envelope';
import { sameCode } from '@/api/numeric';
import type { LanheRide, QiyuanRide, RideRecord, RidePage } from '@/api/rideRecords';
import { cityDebt } from '@/codes/fares';

import { toRating } from '../rating/RideRatingPayload';
import { lanheRepayment, qiyuanRepayment, serverRepayment } from '../repayment/repayments';
import { recordKind } from '../shared/recordKind';
import { isBusUnpaid, isQiyuanUnpaid } from '../shared/unpaid';

import { busLines, lanheLines, qiyuanLines } from './rideLines';
import { LARGE_PAGE, type RideSource } from './RideSource';

const BUS = { tab: '公交', pageSize: LARGE_PAGE };
const ALL_PAY_TYPES = 0;

/**
 * Made anew for each request, so the end date is the current day even if the app has stayed open
 * overnight.
 */
const query = (current: number) => ({
  startDate: '20201201',
  endDate: dayjs().format('YYYYMMDD'),
  page: { current, size: LARGE_PAGE },
});

/** Past the last page a server may repeat its rows. */
const hasPage = (total: number, page: number) => Math.ceil(total / LARGE_PAGE) >= page;

/** One page of an answer that counts its rides; nothing where the call failed. */
export async function countedRides(call: Promise<ResponseEnvelope<RidePage>>, page: number) {
  const answer = await successOf(call);
  const list = listIn(answer?.data?.list);
  // A failed call stays undefined, unlike a page past the end, which is empty. With a total of
  // 1200, ceil(1200 / 999) = 2, so page 2 keeps its rows and page 3 gives none. Where no total is
  // sent, the number of rows received stands in for it.
  return answer && (hasPage(answer.data?.total ?? list.length, page) ? list : []);
}

export const homeBus: RideSource<RideRecord> = {
  ...BUS,
  load: (page) => countedRides(getTrades({ ...query(page), payType: ALL_PAY_TYPES }), page),
  lines: busLines,
  // The debt belongs to the card, not to the single ride: the request names only the card number,
  // and so does the key.
  repayment(record) {
    const cardNo = record.cardNo ?? '';
    if (!isBusUnpaid(record)) return undefined;
    return serverRepayment(`card ${cardNo}`, () => arrearageFillBuckle({ cardNo }));
  },
  detail: (orderData) =>
    orderData.orderNo ? { name: 'ConsumptionDetailsPage', params: { orderData } } : undefined,
  // Only a ride itself can be rated, never its refund or deduction, and only while `isForEvaluate`
  // is 2.
  rating: (record) =>
    recordKind(record) === 'ride' && sameCode(record.isForEvaluate, 2)
      ? toRating(record)
      : undefined,
};

/**
 * Keyed by `thirdType`. All three show the same kind of row, but each city has a route of its own.
 */
const thirdDetails = {
  4: 'ConsumptionDetailsPageHuaiting',
  5: 'ConsumptionDetailsPageYuao',
  6: 'ConsumptionDetailsPageYanwu',
} as const;

export const thirdCityBus = (thirdType: 4 | 5 | 6): RideSource<RideRecord> => ({
  ...BUS,
  load: (page) => countedRides(getThirdRecord({ ...query(page), thirdType }), page),
  lines: busLines,
  // The debt is named by city and the request carries only `thirdType`, so unpaid rides of one
  // city share the same repayment.
  repayment: (record) =>
    isBusUnpaid(record)
      ? serverRepayment(cityDebt(thirdType), () => thirdZfbDeductionFee({ thirdType }))
      : undefined,
  detail: (orderData) =>
    orderData.orderNo ? { name: thirdDetails[thirdType], params: { orderData } } : undefined,
});

export const qiyuanBus: RideSource<QiyuanRide> = {
  ...BUS,
  async load(page) {
    const rides = await rowsOf(getTradesQY({ ...query(page), payType: ALL_PAY_TYPES }));
    // This answer has no total, so the length of the page is used: 300 rows on page 1 are kept,
    // while the same 300 repeated for page 2 become an empty page.
    return rides && (hasPage(rides.length, page) ? rides : []);
  },
  lines: qiyuanLines,
  repayment: (ride) => (isQiyuanUnpaid(ride) ? qiyuanRepayment : undefined),
  detail: (orderData) => ({ name: 'ConsumptionDetailsPageQY', params: { orderData } }),
};

export const lanheBus: RideSource<LanheRide> = {
  ...BUS,
  // Its request names no page: a second one would bring the same rides.
  pageSize: Infinity,
  load: () => rowsOf(getLhRecord()),
  lines: lanheLines,
  repayment: (ride) => (isBusUnpaid(ride) ? lanheRepayment : undefined),
  detail: (orderData) =>
    orderData.orderNo ? { name: 'ConsumptionDetailsPageLh', params: { orderData } } : undefined,
};
