import type { Numeric } from '@/api/numeric';

import type { MetroChannel, MetroTrip } from '../metro/MetroSdk';

import { signAtAlipay } from './signAtAlipay';

const ride = { station_1Name: '市民广场', station_2Name: '澈港东站', amountDue: 300 };
const paid = { state: 2, amountPay: 300, payMode: '支付宝' };

const channel: MetroChannel = {
  id: 1,
  pwId: '102',
  payWay: '102',
  payWayName: '支付宝',
  signState: 1,
};

const trips: MetroTrip[] = [
  { ...ride, id: 3, travelId: 'M3', time: '2025-01-03 08:12', state: 5, payMode: '' },
  { ...ride, ...paid, id: 2, travelId: 'M2', time: '2025-01-02 18:05' },
  { ...ride, ...paid, id: 1, travelId: 'M1', time: '2025-01-02 08:10' },
];

/** The rider's account in the metro SDK, behind either of its modules. */
export const metroAccount = {
  channels: () => [channel],

  async sign(): Promise<void> {
    await signAtAlipay('开通地铁免密支付');
    channel.signState = 1;
  },

  unSign(): void {
    channel.signState = 0;
  },

  trips: (page: number, size: number) => trips.slice((page - 1) * size, page * size),
  trip: (id: Numeric) => trips.find(({ travelId }) => travelId === id),

  pay(id: Numeric): void {
    Object.assign(metroAccount.trip(id) ?? {}, paid);
  },
};
