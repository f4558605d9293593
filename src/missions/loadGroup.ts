import { successOf } from '@/api/answers';
import type { UserGroupStatus } from '@/api/missionRecords';
import { getMissionGroup, getUserGpMissionStatus } from '@/api/missions';
import type { Numeric } from '@/api/numeric';

import type { Group } from './groups';

export interface GroupWithStatus {
  group: Group;
  status: UserGroupStatus;
}

/** An answer's record. What is no list counts as a missing one, and an empty place in it as none. */
function recordOf<Data extends object, Key extends keyof Data>(
  data: Data | null | undefined,
  list: Key,
): Partial<Data> {
  const rows = data?.[list];
  if (!rows) return data || {};
  return { ...data, [list]: Array.isArray(rows) ? rows.filter(Boolean) : undefined };
}

/** The rider's state in a group; nothing where the call failed. */
export async function loadStatus(missionGroupCode: Numeric): Promise<UserGroupStatus | undefined> {
  const answer = await successOf(getUserGpMissionStatus({ missionGroupCode }));
  return answer && recordOf(answer.data, 'userMissionStList');
}

/** A group in which the rider has no state; nothing where the call failed. */
export async function loadGroupAlone(groupCode: Numeric): Promise<Group | undefined> {
  const answer = await successOf(getMissionGroup({ groupCode }));
  return answer && recordOf(answer.data, 'missionList');
}

/** A group, then the rider's state in it: both, or nothing. `ask` is for a group with a white list. */
export async function loadGroup(
  groupCode: Numeric,
  ask = () => getMissionGroup({ groupCode }),
): Promise<GroupWithStatus | undefined> {
  const answer = await successOf(ask());
  const status = answer && (await loadStatus(groupCode));
  return status && { group: recordOf(answer?.data, 'missionList'), status };
}
