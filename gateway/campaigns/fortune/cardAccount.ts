/*
 * Keeps each rider's collected cards as a log of changes and works out every balance from it, so
 * no separate count can disagree. changesOf creates the log on first use, change adds to it, and
 * the other functions read through these two.
 */
import { cardKinds } from '../../../src/pages/campaigns/fortune/cardKinds';
import { kept } from '../../kept';
import type { Visit } from '../../missions/GroupData';
import { serverTime } from '../../missions/period';
import type { Rider } from '../../Riders';
import type { Service } from '../../service';

interface Change {
  missionGpCode: string;
  des: string;
  createTime: string;
  points: number;
}

const DAY_MS = 86_400_000;
const codes = cardKinds.map(({ code }) => code);

/**
 * Starts without a list, because the owner's first cards are dated from the time of a visit.
 */
const logs = kept((_: Rider): { changes?: Change[] } => ({}));

/** The phone's owner has all kinds but the last, most of them twice. */
const ownersCards = (now: number): Change[] =>
  [2, 1, 0, 3, 2, 1, 0].map((kind, at) => ({
    missionGpCode: codes[kind]!,
    des: at < 4 ? '邀请新用户注册' : '使用乘车码乘坐公交',
    createTime: serverTime(now - (1 + Math.floor(at / 2)) * DAY_MS),
    points: 1,
  }));

/** The newest first. */
const changesOf = ({ rider, riders, now }: Visit): Change[] =>
  (logs(rider).changes ??= rider === riders.owner ? ownersCards(now) : []);

const changesIn = (code: string, visit: Visit) =>
  changesOf(visit).filter(({ missionGpCode }) => missionGpCode === code);

const balanceOf = (code: string, visit: Visit) =>
  changesIn(code, visit).reduce((sum, { points }) => sum + points, 0);

/**
 * Adds to the kept array itself, at the front, which keeps the newest first.
 */
function change(missionGpCode: string, points: number, des: string, visit: Visit): void {
  changesOf(visit).unshift({ missionGpCode, des, points, createTime: serverTime(visit.now) });
}

export const holdsSet = (visit: Visit): boolean =>
  codes.every((code) => balanceOf(code, visit) > 0);

/** Luck is kind here: the card is always of the sort that the rider has fewest of. */
export function giveCard(des: string, visit: Visit): void {
  // Sorts a copy, so codes keeps its order, and a tie goes to the kind listed first.
  const [rarest] = codes.toSorted((one, other) => balanceOf(one, visit) - balanceOf(other, visit));
  change(rarest!, 1, des, visit);
}

/**
 * Does not check the balances: without holdsSet beforehand, one could fall below zero.
 */
export const takeSet = (visit: Visit): void =>
  codes.forEach((code) => change(code, -1, '兑换抽奖机会', visit));

/**
 * A kind once held stays listed with balance 0 after it is spent; one never held is left out.
 */
export const cardService: Service = {
  '/market/getUserMisCashLogs': changesOf,
  '/market/getUserCashGp': (call) =>
    codes
      .filter((code) => changesIn(code, call).length > 0)
      .map((code) => ({ missionGpCode: code, balance: balanceOf(code, call) })),
};
