/*
 * Derives what the New-Year screen shows from FortuneState, which FortuneCampaign fills piece by
 * piece as its loads answer. Any piece can still be missing, so the functions read each one as
 * optional. Entries of a group are told apart by their place in the list and not by mission id, so
 * the order the server sends matters. Nothing is stored or sent from here.
 */
import type { UserGroupStatus, UserMissionStatus } from '@/api/missionRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import { windowNotice } from '@/missions/activityWindow';
import { PrizeType, RunStatus } from '@/missions/codes';
import { customDataOf, settingsOf, type Group } from '@/missions/groups';
import type { JustDone } from '@/missions/JustDone';

import { entriesOf, knownStatusOf } from '../kit/groupView';

import { cardKinds } from './cardKinds';

export interface FortuneState {
  isLoading?: boolean;
  fuCardList?: { missionGpCode: string; balance: Numeric }[];
  /** Its entries: the poster, the lottery. */
  fuCardStatusData?: UserGroupStatus;
  /** Its entries: rides, sign-in, sharing. */
  collectFuCardStatusData?: UserGroupStatus;
  /**
   * Comes from the same group as activityRulesData, but is loaded anew each time, while the rules
   * are kept once they are there.
   */
  rankingData?: UserGroupStatus;
  activityRulesData?: Group;
}

/**
 * Reads leading digits only and turns anything unreadable into 0: '12x' gives 12, undefined gives
 * 0.
 */
const wholeNumber = (text: unknown) => Number.parseInt(String(text), 10) || 0;

/** By the server's time at the opening of the screen. */
export function getActivityStatus({ activityRulesData: rules }: FortuneState) {
  const { stDay, endDay } = settingsOf<{ stDay: string; endDay: string }>(rules);
  // A window with one end missing sets no limit at all.
  if (!stDay || !endDay) return undefined;
  // Both days count in full: with an endDay of 2026-02-11 the campaign is over from 2026-02-12
  // 00:00:00.
  return windowNotice(rules?.nowTime, `${stDay}T00:00:00`, `${endDay}T23:59:59`);
}

/** A kind that has an entry is lit, also when no card of it is left. */
export const checkFuCard = ({ fuCardList }: FortuneState, code: string) =>
  fuCardList?.find(({ missionGpCode }) => missionGpCode === code);

/**
 * A kind without an entry gives NaN, which is not above 0, so it counts as missing.
 */
export const checkAllFuCardsCollected = (state: FortuneState): boolean =>
  cardKinds.every(({ code }) => Number(checkFuCard(state, code)?.balance) > 0);

/** A poster that has just been made is on view before the state knows of it. */
export function getPosterButtonStatus(state: FortuneState, justDone: Pick<JustDone, 'has'>) {
  const [entry] = entriesOf(state.fuCardStatusData);
  const runStatus = knownStatusOf(entry);
  if (runStatus === RunStatus.taken) return { type: 'view' } as const;
  // Any other status, an unknown one included, gives no button.
  if (!entry || runStatus !== RunStatus.notDone) return undefined;
  // The key must stay the same text that FortuneCampaign.report passes to justDone.once, or a
  // fresh poster is not recognised.
  if (justDone.has(`report ${entry.missionId}`)) return { type: 'view' } as const;
  const disabled = !checkAllFuCardsCollected(state);
  return { type: 'synthesize', disabled, missionId: entry.missionId } as const;
}

/** The draw follows the prize, whatever the count says. */
export function getLotteryButtonStatus({ fuCardStatusData }: FortuneState) {
  // The lottery is the second entry. Without it there are 0 chances, no draw and a query of
  // undefined ids.
  const entry = entriesOf(fuCardStatusData)[1];
  const prize = entry?.prizeVoList?.[0];
  const { missionId, missionGroupCode, userMissionId } = entry ?? {};
  return {
    chances: wholeNumber(entry?.customData),
    enabled: sameCode(prize?.prizeType, PrizeType.lottery),
    prize,
    query: { missionId, missionGroupCode, userMissionId, prizeId: prize?.prizeId },
  };
}

export interface CountedTask {
  num: number;
  total: number;
  /**
   * Absent when the task is neither open nor taken, for example when its reward still waits.
   */
  step?: 'open' | 'doneToday';
}

function countedTask(entry: UserMissionStatus | undefined, usualTotal: number): CountedTask {
  const parts = String(entry?.customData ?? '').split('/');
  // '1/3' gives 1 of 3. With a usual total of 2, '5/0' gives 5 of 2 and '1/2/3' gives 0 of 2.
  const [num = 0, total = 0] = parts.length === 2 ? parts.map(wholeNumber) : [];
  const progress = { num, total: total || usualTotal };
  // A missing entry counts as not done, so the task shows as open before its data arrives.
  const state = entry ? knownStatusOf(entry) : RunStatus.notDone;
  if (state === RunStatus.notDone) return { ...progress, step: 'open' };
  return state === RunStatus.taken ? { ...progress, step: 'doneToday' } : progress;
}

export function tasksOf({ collectFuCardStatusData }: FortuneState) {
  const [rides, signIn, share] = entriesOf(collectFuCardStatusData);
  return {
    rides: countedTask(rides, 2),
    signIn: countedTask(signIn, 7),
    signInId: signIn?.missionId,
    isShared: (knownStatusOf(share) ?? 0) > RunStatus.notDone,
  };
}

export function getRankingInfo({ rankingData }: FortuneState) {
  const [entry] = entriesOf(rankingData);
  // Missing or unreadable customData ends as 0 for both figures.
  const { litPoints, rankingNo } = customDataOf<Record<'litPoints' | 'rankingNo', Numeric>>(entry);
  return {
    litPoints: Number(litPoints) || 0,
    rankingNo: Number(rankingNo) || 0,
    /** The entry, once it has a prize to show. */
    prizeInfo: knownStatusOf(entry) ? entry : undefined,
  };
}
