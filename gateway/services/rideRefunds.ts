/*
 * Answers a rider's requests to get ride payments back: it lists the refundable trips, takes in
 * applications, finds them and withdraws them. Trips are worked out from the ride book on each
 * call, whereas applications stand in a list that the handlers change in place, so they count on
 * applicationsOf handing back the same array for a rider. An application starts in review, and
 * only in that state can it be withdrawn.
 */
import dayjs from 'dayjs';

import type {
  RefundableTrip,
  RefundableTrips,
  RefundReason,
  RideRefundApplication,
  RideRefundForm,
} from '../../src/api/rideRefund';
import { kept } from '../kept';
import { Refusal } from '../refusal';
import { HOME, ridesIn, timeText } from '../rideBook';
import { COMMUTER_ID, type Rider } from '../Riders';
import type { Call, Service } from '../service';
import { keepUpload, UPLOADS_PATH } from '../Uploads';

const IN_REVIEW = 1;
const REFUNDED = 4;
const REJECTED = 5;
const WITHDRAWN = 6;
/**
 * The most that can be claimed when the form names no trip, as there is then no payment to measure
 * the claim against.
 */
const CAP_WITHOUT_TRIP = 16;

/**
 * Ids count from 1 in the order of the texts, so '重复扣款' has id 1, which pastApplication repeats in
 * its own fields.
 */
const reasons: RefundReason[] = ['重复扣款', '多扣车费', '未享受换乘优惠', '其他'].map(
  (refundType, index) => ({ id: index + 1, refundTypeId: index + 1, refundType }),
);

/** The statuses behind the codes that a list is filtered by. */
const filters: Record<string, number[]> = { 1: [1, 2, 3], 2: [REFUNDED], 3: [REJECTED] };

/**
 * A ride counts only if it is paid and has an amount: a paId of 0 is dropped like a missing one.
 */
const tripsOf = (call: Pick<Call, 'rider' | 'now'>): RefundableTrip[] =>
  ridesIn(call, HOME)
    .filter(({ recordType, isPay, paId }) => recordType === 1 && isPay && paId)
    .map((ride) => ({
      outTradeNo: ride.orderNo,
      lineNo: ride.lineNo ?? '',
      lineName: ride.lneName ?? '',
      busNo: ride.busNo,
      ridingTime: ride.ridingTime,
      payTime: ride.payTime ?? '',
      tradeType: 1,
      paid: ride.paId ?? 0,
      cardNo: ride.cardNo ?? '',
      cardType: '34',
      subCardType: ride.payType === 1 ? 11 : 12,
      terminal: ride.terminal,
      payMethod: ride.payMethod,
    }));

/**
 * A refund in full, applied for one day after the payment. The amount stands twice, as text in
 * refundPayMoney and as a number in refundPayMaxMoney.
 */
function pastApplication(rider: Rider, trip: RefundableTrip, id: number): RideRefundApplication {
  const { ridingTime, payTime, paid, outTradeNo, lineName, tradeType } = trip;
  return {
    id,
    outTradeNo,
    lineName,
    tradeType,
    refundStatus: REFUNDED,
    refundApplyTime: timeText(dayjs(payTime).add(1, 'day')),
    isTravelOrderNo: '1',
    refundApplyTradeType: '1',
    refundPhysicalCardId: 1,
    startStationName: '市民广场',
    endStationName: '澈港东站',
    travelRidingTime: ridingTime,
    travelPayTime: payTime,
    refundPayMoney: String(paid),
    refundPayMaxMoney: paid,
    refundPayType: 1,
    applyUserName: rider.identity?.name ?? '',
    applyUserPhone: rider.phone,
    applyUserRefundDescribeId: 1,
    applyUserRefundDescribeName: '重复扣款',
    applyUserRemark: '上车时扫了两次码',
    applyUserUrl: '/images/receipt.png',
  };
}

/**
 * Laid over the past applications by position: the first becomes a rejected one, the second stays
 * refunded. The length also sets how many trips are taken, so another entry means another
 * application, and the fixed id in forCard has to move with it.
 */
const endings: Partial<RideRefundApplication>[] = [
  { refundStatus: REJECTED, refundDescribe: '经核实，该行程只扣款一次' },
  {},
];

/**
 * Turns a copy of the last past application into one for a card. Its null outTradeNo keeps it out
 * of lineStationDataVos and from blocking a trip in capOf.
 */
const forCard: Partial<RideRefundApplication> = {
  id: 3,
  isTravelOrderNo: '2',
  refundApplyTradeType: '2',
  refundPhysicalCardId: 2,
  outTradeNo: null,
  cardNo: '3000880012345678',
  refundPayMaxMoney: CAP_WITHOUT_TRIP,
  refundPayType: 2,
  refundPayAccount: '13800000001',
};

/** The newest first. */
const applicationsOf = kept((rider: Rider, now: number): RideRefundApplication[] => {
  // Riders other than the commuter begin with an empty list, and then the card's application is
  // missing too, since it is copied from the last past one. With two trips the list holds id 1
  // rejected, id 2 refunded and id 3 for the card, also refunded.
  const oldest = rider.id === COMMUTER_ID ? tripsOf({ rider, now }).slice(-endings.length) : [];
  const past = oldest.map((trip, at) => ({
    ...pastApplication(rider, trip, at + 1),
    ...endings[at],
  }));
  return [...past, ...past.slice(-1).map((one) => ({ ...one, ...forCard }))];
});

const own = ({ rider, now }: Call) => applicationsOf(rider, now);

const refundableTrips = (call: Call): RefundableTrips => ({
  tradeAppDetialVos: tripsOf(call),
  lineStationDataVos: own(call).flatMap(({ outTradeNo, refundStatus }) =>
    outTradeNo ? { outTradeNo, refundStatus } : [],
  ),
});

/**
 * Gives the highest amount that may be claimed, or refuses. Since file puts new applications in
 * front, the first match is the latest for the trip: once that one is withdrawn the trip can be
 * applied for again, while a rejected one still blocks it.
 */
function capOf(call: Call, { outTradeNo }: RideRefundForm): number {
  if (!outTradeNo) return CAP_WITHOUT_TRIP;
  const trip = tripsOf(call).find((one) => one.outTradeNo === outTradeNo);
  const newest = own(call).find((one) => one.outTradeNo === outTradeNo);
  if (!trip) throw new Refusal('3401', '订单不存在');
  if (newest && newest.refundStatus !== WITHDRAWN) throw new Refusal('3402', '该行程已申请退款');
  return Number(trip.paid);
}

function file(call: Call): RideRefundApplication {
  const form = call.data as unknown as RideRefundForm;
  if (Number(form.refundPayMoney) > capOf(call, form))
    throw new Refusal('3403', '退款金额超过可退金额');
  // Applications are never removed, only marked as withdrawn, so the length plus one is a free id:
  // after the three at the start comes 4.
  const id = own(call).length + 1;
  // The form is spread first, so that an id, status or time sent along with it can't replace the
  // ones set here.
  const filed = { ...form, id, refundStatus: IN_REVIEW, refundApplyTime: timeText(call.now) };
  own(call).unshift(filed);
  return filed;
}

function find(call: Call): RideRefundApplication[] {
  // Code 1 finds the statuses 1, 2 and 3. An unknown or missing code has no statuses and so lets
  // everything through, which is the only way to see withdrawn applications, as no filter holds 6.
  const statuses = filters[String(call.data.refundApplyState)];
  return own(call)
    .filter((one) => one.refundApplyTradeType === call.data.refundApplyTradeType)
    .filter((one) => statuses?.includes(one.refundStatus) ?? true);
}

function withdraw(call: Call): void {
  const application = own(call).find(({ id }) => id === call.data.id);
  // An id that isn't found gives undefined here and is refused like an application that is already
  // decided.
  if (application?.refundStatus !== IN_REVIEW) throw new Refusal('3404', '该申请不能撤销');
  application.refundStatus = WITHDRAWN;
}

function upload(call: Call) {
  const url = UPLOADS_PATH + keepUpload(call, 'file');
  return { url, applyUserUrl: url };
}

export const rideRefunds: Service = {
  '/appRecord/refund/judgeApplyCount': ({ rider }: Call) => rider && reasons,
  '/appRecord/refund/queryRefundTradeApp': refundableTrips,
  '/appRecord/refund/applyRefund': file,
  '/appRecord/refund/applyRefundFind': find,
  '/appRecord/refund/applyRefundCancle': withdraw,
  '/appRecord/refund/uploadFile': upload,
  '/appRecord/refund/queryRefundCardDemo': () => [
    { id: 1, pictureUrl: '/images/cardBack.png', sort: 2 },
    { id: 2, pictureUrl: '/images/cardFront.png', sort: 1 },
  ],
};
