/*
 * Holds the session token and finds the account behind it: a pay channel and a list of rides,
 * which signing and paying change in place. `open` has to come first, as `own()` looks the account
 * up by the token held at that moment. `forHolder` checks for a session before an operation runs;
 * the methods of `districtAccount` don't check by themselves.
 */
import dayjs from 'dayjs';

import type { DistrictChannel, DistrictRide } from '../districtCard/DistrictCardSdk';

import { perRider } from './perRider';
import { signAtAlipay } from './signAtAlipay';

const daysAgo = (days: number, time: string) =>
  `${dayjs().subtract(days, 'day').format('YYYY-MM-DD')} ${time}`;

/**
 * Newest first, each entry changes an ordinary paid ride: one still to be paid, one of another
 * type for 1 instead of 2, one refunded the day after it, and one left as it is.
 */
const stories: Partial<DistrictRide>[] = [
  { recordState: '0', payTime: undefined },
  { travelType: '1', payMoney: 1 },
  { refundStatus: 1, amountRefund: 2, refundTime: daysAgo(2, '10:00:00') },
  {},
];

/**
 * Age 0 gives `D4`, yesterday on route 1; age 3 gives `D1`, four days ago on route 2. The story is
 * spread last, so that its `undefined` wipes the default `payTime`.
 */
const pastRides = () =>
  stories.map((story, age): DistrictRide => ({
    id: stories.length - age,
    travelId: `D${stories.length - age}`,
    busNo: `汐湾${(age % 2) + 1}路`,
    time: daysAgo(age + 1, '07:55:00'),
    payTime: daysAgo(age + 1, '07:57:00'),
    travelType: '0',
    recordState: '1',
    amountDue: 2,
    payMoney: 2,
    payMode: '支付宝',
    ...story,
  }));

/**
 * Made anew for each account, because `sign` and `unSign` write to it.
 */
const signedChannel = (): DistrictChannel => ({ id: 1, payWayName: '支付宝', signState: '1' });

const accountOf = perRider((hasRidden) => ({
  channel: signedChannel(),
  rides: hasRidden ? pastRides() : [],
}));

let session = '';
const own = () => accountOf(session);

/** The rider's account in the district card's SDK, behind either of its modules. */
export const districtAccount = {
  open(token: string): void {
    session = token;
  },

  close(): void {
    session = '';
  },

  channels: () => [own().channel],
  isSigned: () => own().channel.signState !== '0',
  rides: () => own().rides,

  // An unknown id and a ride already paid both throw: after `D4` is paid, paying it again fails.
  pay(id: string): void {
    const ride = own().rides.find(({ travelId }) => travelId === id);
    if (ride?.recordState !== '0') throw new Error('该行程无需支付');
    Object.assign(ride, { recordState: '1', payTime: dayjs().format('YYYY-MM-DD HH:mm:ss') });
  },

  // The state changes only after the signing has resolved; a rejection leaves the channel as it
  // was.
  async sign(): Promise<void> {
    await signAtAlipay('开通汐湾公交免密支付');
    own().channel.signState = '1';
  },

  unSign(): void {
    own().channel.signState = '0';
  },
};

/** An operation for a rider whose session the SDK holds. Failures are told by their code. */
export const forHolder =
  <Args extends unknown[], Answer>(operation: (...args: Args) => Answer) =>
  async (...args: Args): Promise<Awaited<Answer>> => {
    // Inside an async function this throw is a rejection, and the operation doesn't run.
    if (!session) throw new Error('40003');
    return await operation(...args);
  };
