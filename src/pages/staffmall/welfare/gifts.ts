/*
 * Holds the rules of the gift sets apart from their screens: what a run status means, which set is
 * reserved, what a set contains and how a reservation ends. A status goes from runStatusOf into
 * giftState or giftStateInDetail. Nothing here keeps state: reserve returns an outcome and updates
 * no status.
 */
import { changeOf, type ChangeState } from '@/api/answers';
import type { Mission, UserGroupStatus } from '@/api/missionRecords';
import { userGpDoMission } from '@/api/missions';
import { sameCode, type Numeric } from '@/api/numeric';
import { RunStatus } from '@/missions/codes';
import { missionById } from '@/missions/groups';
import type { GroupWithStatus } from '@/missions/loadGroup';

export const WELFARE_GROUP = 76;

/** The texts in the group's settings. */
export interface WelfareTexts {
  tital: string;
  dayDesc: string;
  overDay: string;
}

export type GiftState = 'closed' | 'open' | 'reserved';

const NOT_OPEN = -1;

/** Only the numbers count: a text, or no state at all, reads as reserved. */
export function giftState(runStatus: Numeric | undefined): GiftState {
  if (runStatus === NOT_OPEN) return 'closed';
  return runStatus === RunStatus.notDone ? 'open' : 'reserved';
}

/** The set's own screen knows the text "-1", too. */
export const giftStateInDetail = (runStatus: Numeric | undefined): GiftState =>
  sameCode(runStatus, NOT_OPEN) ? 'closed' : giftState(runStatus);

/**
 * A set without a record gives undefined, which giftState reads as reserved.
 */
export const runStatusOf = (status: UserGroupStatus, set: Mission): Numeric | undefined =>
  status.userMissionStList?.find(({ missionId }) => missionId === set.missionId)?.runStatus;

/** What "预定记录" shows. */
export function reservationOf({ group, status }: GroupWithStatus) {
  // sameCode matches the text "3" like the number, and the first taken mission wins.
  const userData = status.userMissionStList?.find(({ runStatus }) =>
    sameCode(runStatus, RunStatus.taken),
  );
  return {
    userData,
    detail: userData && missionById(group, userData.missionId),
    customObj: group.customObj,
  };
}

export interface GiftContent {
  pType?: string | null;
  desc?: string | null;
}

export function contentsOf(set: Mission | undefined): GiftContent[] {
  const list = set?.codeDicJs?.detailList;
  // A null entry becomes an empty object, so the list keeps its length and its fields can be read
  // without a check.
  return Array.isArray(list) ? list.map((entry: GiftContent | null) => entry ?? {}) : [];
}

/** `untold` is also a success that does not say so. */
export type ReserveOutcome = 'reserved' | Exclude<ChangeState, 'made'>;

export async function reserve({ missionId }: Mission): Promise<ReserveOutcome> {
  const missionGroupCode = String(WELFARE_GROUP);
  const { state, answer } = await changeOf(userGpDoMission({ missionGroupCode, missionId }));
  if (state !== 'made') return state;
  // The loose comparison catches undefined as well as null. An empty object counts as reserved.
  return answer?.data == null || answer.data === false ? 'untold' : 'reserved';
}
