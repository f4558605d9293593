import type {
  Mission,
  MissionGroup,
  UserGroupStatus,
  UserMissionStatus,
} from '@/api/missionRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import { parseRecord } from '@/utils/parseRecord';

import { isInWindow } from './activityWindow';

type Maybe<T> = T | null | undefined;

/** A group as an empty answer leaves it, too. */
export type Group = Partial<MissionGroup>;

/** Whether that is all that has come: the server has no such group. */
export const isNoGroup = (group: Group): boolean => Object.keys(group).length === 0;

export const groupByCode = (groups: Maybe<MissionGroup[]>, code: Numeric): Group =>
  groups?.find(({ groupCode }) => sameCode(groupCode, code)) ?? {};

export const missionByCode = (group: Maybe<Group>, code: string): Mission | undefined =>
  group?.missionList?.find(({ missionCode }) => missionCode === code);

export const missionById = (group: Maybe<Group>, id: Maybe<Numeric>): Mission | undefined =>
  group?.missionList?.find(({ missionId }) => sameCode(missionId, id));

/** The rider's entry for a mission. */
export const entryOf = (
  status: Maybe<UserGroupStatus>,
  id: Maybe<Numeric>,
): UserMissionStatus | undefined =>
  status?.userMissionStList?.find(({ missionId }) => sameCode(missionId, id));

/** By the server's clock, and neither at its first moment nor at its last. */
export const isRunning = ({ nowTime, actStartTime, actEndTime }: Group): boolean =>
  isInWindow(nowTime, [actStartTime, actEndTime], 'excluded');

/** The addresses of a group's or a mission's pictures. */
export function picturesOf(holder: Maybe<{ imgUrl?: string | null }>): string[] {
  const list: unknown = parseRecord(holder?.imgUrl);
  return Array.isArray(list) ? list.filter((address) => typeof address === 'string') : [];
}

/** A group's or a mission's settings; each campaign has keys of its own. */
export const settingsOf = <Settings extends object>(holder: Maybe<{ customObj?: string | null }>) =>
  parseRecord<Settings>(holder?.customObj);

/** What the server has noted of the rider in a group or a mission. */
export const customDataOf = <Data extends object>(holder: Maybe<{ customData?: string | null }>) =>
  parseRecord<Data>(holder?.customData);

/** How often a mission has been done, and never more often than it has to be. */
export function progressOf(entry: Maybe<UserMissionStatus>): { done: number; required: number } {
  const { overSize, fSize } = customDataOf<{ overSize: Numeric; fSize: Numeric }>(entry);
  const required = Number(fSize) || 0;
  return { done: Math.min(Number(overSize) || 0, required), required };
}
