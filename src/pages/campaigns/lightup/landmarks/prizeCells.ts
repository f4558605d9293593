import type { Mission, UserGroupStatus, UserMissionStatus } from '@/api/missionRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import { PrizeType } from '@/missions/codes';
import type { Group } from '@/missions/groups';

import { litFirst, missionsOf } from '../../kit/groupView';
import { prizeTypeIcon } from '../../kit/missions/prizeTypeIcon';

export const PER_ROW = 4;

/** The ninth is the entry to the draw, which has a line of its own. */
const withoutNinth = <T>(list: T[]) => list.filter((_, at) => at !== 8);

/** The last row of the tasks is never shown. */
export function shownTasks(group: Group): Mission[] {
  const missions = missionsOf(group);
  const rows = Math.ceil(missions.length / PER_ROW) - 1;
  return withoutNinth(missions.slice(0, rows * PER_ROW));
}

export const shownEntries = (status: UserGroupStatus): UserMissionStatus[] =>
  withoutNinth(litFirst(status));

/** Whatever is neither a ticket nor a gift counts as points here. */
export function plainIcon(type: Numeric | null | undefined): number {
  const isKnown = sameCode(type, PrizeType.ticket) || sameCode(type, PrizeType.gift);
  return prizeTypeIcon(isKnown ? type : PrizeType.points);
}
