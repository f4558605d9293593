/*
 * Serves the points pages: sign-in, balance, log and rules. The sign-in handlers share
 * rider.signIns, which is kept newest first: its length modulo the number of days in the round
 * gives the rider's place, and its first entry tells whether today is already signed. Rewards go
 * through changePoints, which keeps balance and log in step.
 */
import { pageOf } from '../pageOf';
import { Refusal } from '../refusal';
import type { Call, Service } from '../service';

import { prizeAnswer } from './answers';
import { dailySignIn } from './groups/dailySignIn';
import { serverTime } from './period';
import { changePoints, pointsLog } from './pointsAccount';

const days = dailySignIn.missions;

/**
 * The first ten characters are the date; a rider without sign-ins gives false.
 */
const hasSignedToday = ({ rider, now }: Call) =>
  !!rider.signIns[0]?.startsWith(serverTime(now).slice(0, 10));

/** A full round stays on view until its last day is over. */
function currentRound(call: Call) {
  const { signIns } = call.rider;
  // In a round of 7 days, the 7th sign-in leaves a remainder of 0, which shows as 7 for the rest
  // of that day and as 0 from the next.
  const signed = signIns.length % days.length || (hasSignedToday(call) ? days.length : 0);
  return signIns.slice(0, signed).map((signTime) => ({ signTime }));
}

/** The day follows from the rider's round, whichever the app names. */
function signIn(call: Call) {
  const { signIns } = call.rider;
  if (hasSignedToday(call)) throw new Refusal('3101', '今日已签到');
  // Must be read before the unshift below changes the length. With 8 earlier sign-ins and 7 days,
  // 8 % 7 = 1 picks the second day.
  const prizes = days[signIns.length % days.length]?.prizes ?? [];
  signIns.unshift(serverTime(call.now));
  for (const { points = 0, onTake } of prizes) {
    changePoints(call, points, '每日签到');
    onTake?.(call);
  }
  return { signRewards: prizes.map(prizeAnswer) };
}

export const pointsService: Service = {
  '/market/listsignstatus': currentRound,
  '/market/signAdd': signIn,
  '/market/getmypoints': ({ rider }) => ({ balance: rider.points }),
  '/market/listpointlog': ({ rider, data }) => pageOf(pointsLog(rider), data.page),
  '/market/queryGjpointdesc': () => ({
    description:
      '<h3>积分规则</h3><p>每日签到可得5积分。</p><p>签得越多，积分越多；完成每日任务、参加活动也可获得积分。</p><p>积分可在积分商城兑换商品。</p>',
  }),
};
