import { successOf } from '@/api/endpoint';
import type { UserGroupStatus } from '@/api/missionRecords';
import { getMissionGroup, getUserGpMissionStatus } from '@/api/missions';
import type { Numeric } from '@/api/numeric';

import type { Group } from './groups';

export interface GroupWithStatus {
  group: Group;
  status: UserGroupStatus;
}

/** An answer's record. What stands in the place of its list without being one counts as missing. */
function recordOf<Data extends object, Key extends keyof Data>(
  data: Data | null | undefined,
  list: Key,
): Partial<Data> {
  if (!data || !data[list] || Array.isArray(data[list])) return data || {};
  return { ...data, [list]: undefined };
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
