/*
 * Builds the `Detail` of rides that come from the other channels: custom bus, metro, the two
 * partners and the district card. Each function takes the row of its own channel and maps its
 * field names, codes and units to the same shape, so one screen can draw them all. A metro trip
 * first goes through `mergeTrip`, which joins the list's row with the separately asked detail; the
 * others need only their row.
 */
import { sameCode, type Numeric } from '@/api/numeric';
import type { LanheRide, QiyuanRide } from '@/api/rideRecords';
import type { DistrictRide } from '@/platform/districtCard/DistrictCardSdk';
import { isMetroUnpaid, type MetroTrip, type MetroTripDetail } from '@/platform/metro/MetroSdk';
import { PayStates, PayStatesDT } from '@/utils/enums';
import { accSub } from '@/utils/money';

import { fromFen, plainNumber, twoDecimals, type Amount } from '../shared/amounts';

import {
  CONSUMPTION,
  fact,
  onlyIf,
  orderFact,
  paidWord,
  textFact,
  timeFact,
  UNKNOWN,
  yuanFact,
  type Detail,
} from './Detail';

/** A ticket order for a custom bus. Amounts are yuan. */
export interface BusTicketOrder {
  routeName?: string | null;
  startSite?: string | null;
  endSite?: string | null;
  startBusTime?: string | null;
  /** For one rider, as `discountFare`. */
  price?: Amount;
  /**
   * Zero or missing means that there is no reduced fare, and its line is left out.
   */
  discountFare?: Amount;
  /** See `PayStates`. */
  orderState?: Numeric | null;
  /** What is due. */
  discountTotalMoney?: Amount;
  paid?: Amount;
  /** The kind of discount. */
  logo?: Numeric | null;
  orderNo?: string | null;
}

/**
 * `as const` keeps the icon a literal type; as a plain string it would not fit `Detail` once
 * spread.
 */
const bus = { title: CONSUMPTION, icon: 'gongjiao' } as const;
const metro = { title: CONSUMPTION, icon: 'ditie' } as const;

/**
 * Keyed by `logo`. A value not found here, such as 3, leaves out the line for the kind of
 * discount.
 */
const discounts: Record<string, string> = { 1: '公交换乘公交', 2: '公交地铁联程' };

/** Only these say whether it is paid: others were cancelled or refunded, or are unknown. */
const UNPAID_STATES = [1, 2];
const PAID_STATES = [3, 4, 5];

/**
 * An order in neither list gives an empty object, so spreading it adds no word: state 2 reads 未支付,
 * state 5 reads 已支付 and state 9 shows nothing.
 */
function paymentOf({ orderState }: BusTicketOrder): Partial<Detail> {
  const isOneOf = (states: number[]) => states.some((state) => sameCode(state, orderState));
  return isOneOf([...UNPAID_STATES, ...PAID_STATES]) ? paidWord(isOneOf(PAID_STATES)) : {};
}

export function customBusDetail(order: BusTicketOrder): Detail {
  const discountFare = plainNumber(order.discountFare);
  const discount = discounts[String(order.logo)];
  // The headline keeps the amount as it was sent, while the facts go through `plainNumber`: '8.50'
  // reads 8.50元 above and 8.5元 below.
  return {
    ...bus,
    amount: `${order.discountTotalMoney || 0}元`,
    ...paymentOf(order),
    facts: [
      textFact('线路', order.routeName),
      textFact('发车站', order.startSite),
      textFact('终点站', order.endSite),
      timeFact('起始站发车时间', order.startBusTime),
      yuanFact('单人票原价', plainNumber(order.price)),
      ...onlyIf(discountFare !== 0, yuanFact('单人票优惠价', discountFare)),
      fact('订单状态', PayStates[String(order.orderState)] ?? '未知状态'),
      yuanFact('应付金额', plainNumber(order.discountTotalMoney)),
      yuanFact('实付金额', plainNumber(order.paid)),
      ...onlyIf(!!discount, fact('优惠类型', discount)),
      orderFact('订单号', order.orderNo),
    ],
  };
}

/** What the list knew of a trip stands wherever its detail says nothing. */
export function mergeTrip(
  { time, ...row }: MetroTrip,
  detail: Partial<MetroTripDetail>,
): Partial<MetroTripDetail> {
  // Only null, undefined and the empty string count as saying nothing. A zero is a real value and
  // replaces that of the row.
  const known = Object.entries(detail).filter(([, value]) => value != null && value !== '');
  // The order decides who wins: the row comes first, and the known values of the detail overwrite
  // it. The row's `time` is renamed to `date`, the name that the detail uses, so that a date from
  // there can replace it.
  return { ...row, date: time, ...Object.fromEntries(known) };
}

export function metroDetail(trip: Partial<MetroTripDetail>): Detail {
  // The metro counts in fen: 300 due and 270 paid become 3 and 2.7 yuan, which leaves a discount
  // of 0.3.
  const due = fromFen(trip.amountDue);
  const paid = fromFen(trip.amountPay);
  // A type that is missing or '0' becomes undefined here, which `textFact` then shows as unknown.
  const travelType = Number(trip.travelType) ? PayStatesDT[String(trip.travelType)] : undefined;
  return {
    ...metro,
    amount: `${due}元`,
    word: PayStatesDT[String(trip.state)],
    isUnpaid: isMetroUnpaid(trip),
    facts: [
      textFact('起始站点', trip.station_1Name),
      textFact('终点', trip.station_2Name),
      textFact('行程类型', travelType),
      textFact('日期', trip.date),
      yuanFact('行程金额', due),
      yuanFact('实付金额', paid),
      yuanFact('优惠', accSub(due, paid)),
      textFact('支付方式', trip.payMode),
      orderFact('订单号', trip.orderId),
    ],
  };
}

/** How the details of 岐原 and 澜禾 begin. */
const partnerFacts = (line?: string, time?: string, fare?: Amount, paid?: Amount) => [
  fact('线路名称', `${line || UNKNOWN} 路`),
  fact('消费类型', '免密支付'),
  textFact('乘车时间', time),
  yuanFact('行程金额', plainNumber(fare)),
  yuanFact('实付金额', plainNumber(paid)),
];

/**
 * Only the exact text '02' in `payChannel` counts as paid, and any `payMode` but '01' reads as 微信.
 */
export const qiyuanDetail = (ride: Partial<QiyuanRide>): Detail => ({
  ...metro,
  amount: `${ride.realAmount || 0} 元`,
  ...paidWord(ride.payChannel === '02'),
  facts: [
    ...partnerFacts(ride.lineName, ride.ridingTime, ride.orderAmount, ride.realAmount),
    fact('支付方式', ride.payMode === '01' ? '支付宝' : '微信'),
    orderFact('订单号', ride.tripNo),
  ],
});

/**
 * In these rows `paid` is shown as the fare and `raid` as what was really paid: with `paid` 2 and
 * `raid` 1 the facts read 2元 and 1元, and the headline shows 1 元.
 */
export function lanheDetail(ride: Partial<LanheRide>): Detail {
  const refunded = plainNumber(ride.refundMoney);
  return {
    ...bus,
    amount: `${ride.raid || 0} 元`,
    ...paidWord(sameCode(ride.isPay, 1)),
    facts: [
      ...partnerFacts(ride.lineNo, ride.ridingTime, ride.paid, ride.raid),
      ...onlyIf(refunded > 0, yuanFact('退款金额', refunded)),
      textFact('支付时间', ride.payTime),
      fact('支付方式', '支付宝'),
      orderFact('订单号', ride.orderNo),
    ],
  };
}

/**
 * The time and the amount of a refund appear together, and only when `refundStatus` is 1.
 */
export const districtDetail = (ride: Partial<DistrictRide>): Detail => ({
  ...bus,
  amount: `${twoDecimals(ride.payMoney)}元`,
  ...paidWord(sameCode(ride.recordState, 1)),
  facts: [
    textFact('线路名称', ride.busNo),
    timeFact('乘车时间', ride.time),
    yuanFact('行程金额', twoDecimals(ride.amountDue)),
    yuanFact('实付金额', twoDecimals(ride.payMoney)),
    textFact('支付时间', ride.payTime),
    fact('支付方式', ride.payMode || '支付宝'),
    ...onlyIf(
      sameCode(ride.refundStatus, 1),
      yuanFact('退款金额', twoDecimals(ride.amountRefund)),
      textFact('退款时间', ride.refundTime),
    ),
    orderFact('乘车订单号', ride.travelId),
  ],
});
