/*
 * Turns the loaded mission group into what the green campaign's panels and dialogs show.
 * `sectionsOf` comes first and pairs each mission with the rider's entry; most other functions
 * read such a pair and cope with either half missing. Nothing here keeps state or asks the server.
 */
import type { Mission, Prize, UserMissionStatus } from '@/api/missionRecords';
import { sameCode } from '@/api/numeric';
import type { UserRecord } from '@/api/userRecord';
import { PrizeType, RunStatus, TakeStatus } from '@/missions/codes';
import { entryOf } from '@/missions/groups';
import type { GroupWithStatus } from '@/missions/loadGroup';
import { replaceStr } from '@/utils/replaceStr';

import { knownStatusOf, missionsOf } from '../kit/groupView';

export const GREEN_GROUP = 61;

/**
 * Caps the ride count when the mission gives no usable total.
 */
const USUAL_RIDES = 5;

/** A mission with the rider's entry for it. Either may be missing. */
export interface MissionSection {
  mission?: Mission;
  entry?: UserMissionStatus;
}

export function sectionsOf(
  data: GroupWithStatus | undefined,
): Record<'lottery' | 'medal', MissionSection> {
  // The place in the list decides the role: first the lottery, second the medal. A change of order
  // would swap the panels' contents.
  const [first, second] = missionsOf(data?.group);
  const section = (mission?: Mission) => ({
    mission,
    entry: entryOf(data?.status, mission?.missionId),
  });
  return { lottery: section(first), medal: section(second) };
}

export function stepOf({ entry }: MissionSection): 'ride' | 'take' | 'view' {
  const state = knownStatusOf(entry);
  if (state === RunStatus.notDone) return 'ride';
  // Finished, unknown and missing states all end as 'view', so a button is always found.
  return state === RunStatus.toTake ? 'take' : 'view';
}

export const noticeOf = ({ mission }: MissionSection) =>
  String(mission?.codeDicJs?.titleDesc ?? '');

export const prizeOf = ({ entry }: MissionSection): Prize | undefined => entry?.prizeVoList?.[0];

/**
 * Codes may come as text or number, hence `sameCode`. Both must fit: a gift already handed over no
 * longer waits.
 */
export const waitsAtCounter = (prize: Prize | undefined): boolean =>
  sameCode(prize?.prizeType, PrizeType.gift) && sameCode(prize?.takeStatus, TakeStatus.waiting);

export function medalProgress({ mission, entry }: MissionSection) {
  const total = Number(mission?.codeDicJs?.fSize) || 0;
  // With 5 rides and a total of 3 this gives 3, so the count does not pass its goal. A missing or
  // unreadable count is NaN and becomes 0.
  const done = Math.min(Number(entry?.customData) || 0, total || USUAL_RIDES);
  return { done, total, text: `已完成 ${done}/${total || ''} 次乘车支付` };
}

/** The two lines of the rider's profile, as the medal would stand beside them. */
export function profileLines(user: Pick<UserRecord, 'loginName' | 'isTrue'> | null) {
  if (!user?.loginName) return ['我要登录', ''] as const;
  const state = sameCode(user.isTrue, 1) ? '已登录  已实名' : '已登录';
  // Both positions are included: 13800000002 becomes 138****0002.
  return [replaceStr(user.loginName, 3, 6, '*'), state] as const;
}
