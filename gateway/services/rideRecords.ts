/*
 * Lists the rides of each city in the form its own service uses, collects unpaid fares, and keeps
 * the ratings of home rides. All of it works on the ride objects from `ridesIn`: `collect` and
 * `rate` write to them, and the lists read them afterwards. `refuseDebtor` lets other services
 * turn away a rider who still owes a fare.
 */
import type { LanheRide, QiyuanRide, RideRating, RidePage } from '../../src/api/rideRecords';
import { pageOf } from '../pageOf';
import { Refusal } from '../refusal';
import { HOME, LANHE, QIYUAN, ridesIn, timeText, type Ride } from '../rideBook';
import type { Call, Service } from '../service';

const unpaidIn = (call: Call, city: unknown) => ridesIn(call, city).filter(({ isPay }) => !isPay);

/** For the endpoints that give a city's ride code. */
export function refuseDebtor(call: Call, city: unknown): void {
  // Without unpaid rides it returns quietly, and the caller goes on to give the code.
  if (unpaidIn(call, city).length === 0) return;
  throw new Refusal(city === LANHE ? '8016' : '3112', '您有未支付的订单');
}

/** Their fares are on the way: the city collects none twice, though its records lag behind. */
const collected = new WeakSet<Ride>();

function collect(unpaid: Ride[], { payments, rider, now }: Call): void {
  // A ride whose fare is on the way still counts as unpaid in `unpaidIn`, so it has to be left out
  // here.
  const rides = unpaid.filter((ride) => !collected.has(ride));
  if (rides.length === 0) throw new Refusal('3120', '没有需要补缴的订单');
  // Marked before the payment is handed over, so a repeated request finds nothing left to collect
  // and gets 3120.
  rides.forEach((ride) => collected.add(ride));
  // The time is fixed when the rider asks, not when the callback writes it to the rides.
  const paid = { isPay: 1, payFailReason: null, payTime: timeText(now) };
  payments.take(() => rides.forEach((ride) => Object.assign(ride, paid)), rider, now);
}

function counted(call: Call, city: unknown): RidePage {
  const { records, total } = pageOf(ridesIn(call, city), call.data.page);
  // Drops `city` and `rating` from each record; the rating is had from `findEvaluateByTrade`.
  return { total, list: records?.map(({ city: _city, rating: _rating, ...record }) => record) };
}

const inQiyuan = (ride: Ride): QiyuanRide => ({
  id: ride.id,
  lineName: ride.lineNo ?? '',
  ridingTime: ride.ridingTime,
  orderAmount: ride.raId,
  realAmount: ride.paId,
  payStatus: 1,
  payChannel: '02',
  payMode: '02',
  tripNo: ride.orderNo,
});

const inLanhe = (ride: Ride): LanheRide => ({
  id: ride.id,
  lineNo: ride.lineNo ?? '',
  ridingTime: ride.ridingTime,
  isPay: String(ride.isPay),
  payFailReason: ride.payFailReason,
  paid: ride.raId,
  raid: ride.paId,
  payTime: ride.payTime,
  orderNo: ride.orderNo,
});

/**
 * Only rides of the home city are searched, so an order of another city counts as not found.
 */
const ratedRide = (call: Call) =>
  ridesIn(call, HOME).find(({ orderNo }) => orderNo === call.data.tradeNo);

function rate(call: Call): void {
  const ride = ratedRide(call);
  if (!ride) throw new Refusal('3130', '订单不存在');
  // A ride is rated once; a second rating is refused and leaves the first unchanged.
  if (ride.rating) throw new Refusal('3131', '该行程已评价');
  const { comprehensiveEvaluation, carEnvironment, serviceAttitude, remark } = call.data;
  // Only these four fields are kept from the request, whatever else it holds.
  ride.rating = { comprehensiveEvaluation, carEnvironment, serviceAttitude, remark } as RideRating;
  // The lists leave out the rating itself, so this flag is what tells there that the ride has one.
  ride.isForEvaluate = 1;
}

function findRating(call: Call) {
  // An unknown order is not refused here as it is in `rate`: it answers like an unrated ride, with
  // `isForEvaluate` 0 alone.
  const rating = ratedRide(call)?.rating;
  return { ...rating, isForEvaluate: Number(!!rating) };
}

/** The rides of every city, their repayment and their ratings. */
export const rideRecords: Service = {
  '/user-account/v1/getTrades': (call) => counted(call, HOME),
  '/qiyuan-call/v1/qiyuanConsume': (call) => ridesIn(call, QIYUAN).map(inQiyuan),
  '/lanhe-call/v1/getRecord': (call) => ridesIn(call, LANHE).map(inLanhe),
  '/third-service/v1/getRecord': (call) => counted(call, call.data.thirdType),

  '/user-account/v1/arrearageFillBuckleBak': (call) =>
    collect(
      unpaidIn(call, HOME).filter(({ cardNo }) => cardNo === call.data.cardNo),
      call,
    ),
  '/lanhe-call/v1/zfbDeductionFee': (call) => collect(unpaidIn(call, LANHE), call),
  '/third-service/v1/zfbDeductionFee': (call) => collect(unpaidIn(call, call.data.thirdType), call),

  '/riding_evaluate/riding/evaluate': rate,
  '/riding_evaluate/findEvaluateByTrade': findRating,
};
