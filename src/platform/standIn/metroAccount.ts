/*
 * Keeps a metro account for each session token: an Alipay channel and a list of trips, made on
 * first use and then changed in place. The account is looked up by the token of the moment, so a
 * new token switches accounts, while a signing or a payment shows in later reads.
 */
import dayjs from 'dayjs';

import type { Numeric } from '@/api/numeric';

import type { MetroChannel, MetroTrip, MetroTripDetail } from '../metro/MetroSdk';

import { metroSession } from './metroSession';
import { perRider } from './perRider';
import { signAtAlipay } from './signAtAlipay';

const STATIONS = ['市民广场', '澈港东站'];
const TRIPS = 13;
const paid = { state: 2, amountPay: 270, payMode: '支付宝' };
const unpaid = { state: 5, amountPay: 0, payMode: '' };

const signedChannel = (): MetroChannel => ({
  id: 1,
  pwId: '102',
  payWay: '102',
  payWayName: '支付宝',
  signState: 1,
});

/** One a day, there and back; the last is not paid yet. */
const pastTrips = () =>
  Array.from({ length: TRIPS }, (_, age): MetroTrip & MetroTripDetail => {
    // Newest first: age 0 is yesterday with id 13, age 12 is 13 days ago with id 1.
    const id = TRIPS - age;
    const day = dayjs().subtract(age + 1, 'day');
    return {
      id,
      travelId: `M${id}`,
      orderId: `DT${day.format('YYYYMMDD')}${1000 + id}`,
      station_1Name: STATIONS[age % 2] ?? '',
      station_2Name: STATIONS[(age + 1) % 2] ?? '',
      date: day.format('YYYY-MM-DD'),
      time: day.format(`YYYY-MM-DD ${age % 2 ? '18:05' : '08:12'}`),
      travelType: '2',
      amountDue: 300,
      ...(age === 0 ? unpaid : paid),
    };
  });

const accountOf = perRider((hasRidden) => ({
  channel: signedChannel(),
  trips: hasRidden ? pastTrips() : [],
}));
const own = () => accountOf(metroSession.token());

/** The rider's account in the metro SDK, behind either of its modules. */
export const metroAccount = {
  channels: () => [own().channel],

  // When the rider cancels or the signing fails, this rejects before signState changes.
  async sign(): Promise<void> {
    await signAtAlipay('开通地铁免密支付');
    own().channel.signState = 1;
  },

  unSign(): void {
    own().channel.signState = 0;
  },

  // Pages count from 1: page 2 of size 10 slices 10 to 20 and gives the last 3 of 13 trips.
  trips: (page: number, size: number) => own().trips.slice((page - 1) * size, page * size),
  trip: (id: Numeric) => own().trips.find(({ travelId }) => travelId === id),

  // Changes the trip inside the stored list; for an unknown id the fields land on a throwaway
  // object.
  pay(id: Numeric): void {
    Object.assign(metroAccount.trip(id) ?? {}, paid);
  },
};
