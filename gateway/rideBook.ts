/*
 * Makes up the ride history of the known riders. Each story holds only what differs from a usual
 * ride; ridesOf gives it an id and a boarding time by its position, and rideOf fills in the rest.
 * ridesIn then narrows the list to one city. Riders without stories have no rides.
 */
import dayjs from 'dayjs';

import type { RideRating, RideRecord } from '../src/api/rideRecords';

import { kept } from './kept';
import { COMMUTER_ID, DEBTOR_ID, type Rider } from './Riders';

export const HOME = '1';
export const QIYUAN = '2';
export const LANHE = '3';
const HUAITING = '4';

/** A record of any city, in the form of the home city's. */
export interface Ride extends RideRecord {
  city: string;
  orderNo: string;
  rating?: RideRating;
}

export const timeText = (time: dayjs.ConfigType) => dayjs(time).format('YYYY-MM-DD HH:mm:ss');

/**
 * The ride's id picks the line by remainder: 1 gives "7", 2 gives "106" and 3 gives "12".
 */
const LINES = ['12', '7', '106'];
const byWallet = { payType: 1, payMethod: 10, paId: 1.7 };
const unpaid = { isPay: 0, payTime: null, payFailReason: '余额不足', isForEvaluate: null };
const best = { comprehensiveEvaluation: 5, carEnvironment: 5, serviceAttitude: 5, remark: '' };

/**
 * Repeats the given rides for each city. The city is set last, so it overrides one in the ride
 * itself.
 */
const inCities = (cities: string[], ...rides: Partial<Ride>[]) =>
  cities.flatMap((city) => rides.map((ride) => ({ ...ride, city })));

/** What sets each ride apart from a usual one, the newest first. */
const stories: Record<number, Partial<Ride>[]> = {
  [COMMUTER_ID]: [
    byWallet,
    { paId: 1.8, refundMoney: 0.5 },
    { recordType: 3, isForEvaluate: null },
    { payType: 6, payMethod: 2, paId: 0 },
    { recordType: 2, refundRidePaid: 2, refundMethod: 11, isForEvaluate: null },
    { isForEvaluate: 1, rating: { ...best, carEnvironment: 4, remark: '司机师傅很耐心' } },
    { ...byWallet, isForEvaluate: 1, isAutoRiding: 1, rating: best },
    { isForEvaluate: 1, isAutoRiding: 1, rating: best },
    ...inCities(['2', '3', '4', '5', '6'], {}, { paId: 1.5 }),
  ],
  [DEBTOR_ID]: inCities([HOME, LANHE, HUAITING], { ...byWallet, ...unpaid }, {}),
};

function rideOf(rider: Rider, story: Partial<Ride>, id: number, boarding: dayjs.Dayjs): Ride {
  const lineNo = LINES[id % LINES.length];
  // Date, rider and four-digit ride id make up the number, so two rides of one rider can't share
  // it.
  const orderNo = `${boarding.format('YYYYMMDD')}${rider.id}${String(id).padStart(4, '0')}`;
  const refund = { refundTime: timeText(boarding.add(5, 'hour')), refundridNo: `R${orderNo}` };
  // Later spreads win: usual values first, then the refund fields for record type 2, then the
  // story. That is how an unpaid story replaces payTime with null, and a city in the story
  // replaces HOME.
  return {
    id,
    city: HOME,
    recordType: 1,
    orderNo,
    lineNo,
    lneName: `${lineNo}路`,
    busNo: `00310${20 + id}`,
    ridingTime: timeText(boarding),
    payTime: timeText(boarding.add(2, 'minute')),
    cardNo: `${story.payType === byWallet.payType ? 'W' : 'A'}${rider.id}`,
    isPay: 1,
    raId: 2,
    paId: 2,
    payType: 3,
    payMethod: 11,
    terminal: 1,
    isForEvaluate: 2,
    ...(story.recordType === 2 && refund),
    ...story,
  };
}

/** A rider's rides in all cities: one a day, back from the day on which they are first asked for. */
export const ridesOf = kept((rider: Rider, now: number) =>
  (stories[rider.id] ?? []).map((story, index) => {
    // Position 0 is yesterday, so no ride lies in the future.
    const day = dayjs(now)
      .subtract(index + 1, 'day')
      .startOf('day');
    // Scatters the boardings between 07:42 and 19:21 without chance: position 0 boards at minute
    // 462, which is 07:42, and position 1 at 462 + 617 = 1079, which is 17:59.
    return rideOf(rider, story, index + 1, day.add(462 + ((index * 617) % 700), 'minute'));
  }),
);

/**
 * The city may come as a number or a text, hence the comparison as texts.
 */
export const ridesIn = ({ rider, now }: { rider: Rider; now: number }, city: unknown) =>
  ridesOf(rider, now).filter((ride) => ride.city === String(city));
