import type { Mission, UserGroupStatus, UserMissionStatus } from '@/api/missionRecords';
import type { Numeric } from '@/api/numeric';
import { entryOf, type Group } from '@/missions/groups';

export const missionsOf = (group: Group | undefined): Mission[] => group?.missionList ?? [];

export const entriesOf = (status: UserGroupStatus | undefined): UserMissionStatus[] =>
  status?.userMissionStList ?? [];

/** The `runStatus` of an entry or of a group as a number; a missing one is 0. */
export const runStatusOf = (holder: { runStatus?: Numeric | null } | undefined): number =>
  Number(holder?.runStatus) || 0;

/** A mission without an entry counts as lit, unless there are no entries at all. */
export function isLit(status: UserGroupStatus, missionId: Numeric | undefined): boolean {
  const entry = entryOf(status, missionId);
  return entry ? runStatusOf(entry) !== 0 : entriesOf(status).length > 0;
}

/** Entries with a state, the server's last one first; then the others in its order. */
export function litFirst(status: UserGroupStatus): UserMissionStatus[] {
  const entries = entriesOf(status);
  const lit = entries.filter((entry) => runStatusOf(entry) !== 0);
  return [...lit.reverse(), ...entries.filter((entry) => runStatusOf(entry) === 0)];
}

export const litCount = (status: UserGroupStatus): number =>
  entriesOf(status).filter((entry) => runStatusOf(entry) > 0).length;

export const isDoneToday = (status: UserGroupStatus): boolean =>
  entriesOf(status).some(({ todayDoFlag }) => todayDoFlag);

/** The `runStatus` as a number, for campaigns in which one that is missing or empty is not 0. */
export function knownStatusOf(holder: { runStatus?: Numeric | null } | undefined) {
  const state = Number.parseInt(String(holder?.runStatus), 10);
  return Number.isNaN(state) ? undefined : state;
}
