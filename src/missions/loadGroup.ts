import { successOf } from '@/api/endpoint';
import type { UserGroupStatus } from '@/api/missionRecords';
import { getMissionGroup, getUserGpMissionStatus } from '@/api/missions';
import type { Numeric } from '@/api/numeric';

import type { Group } from './groups';

export interface GroupWithStatus {
  group: Group;
  status: UserGroupStatus;
}

/** The rider's state in a group; nothing where the call failed. */
export async function loadStatus(missionGroupCode: Numeric): Promise<UserGroupStatus | undefined> {
  const answer = await successOf(getUserGpMissionStatus({ missionGroupCode }));
  return answer && (answer.data || {});
}

/** A group in which the rider has no state; nothing where the call failed. */
export async function loadGroupAlone(groupCode: Numeric): Promise<Group | undefined> {
  const answer = await successOf(getMissionGroup({ groupCode }));
  return answer && (answer.data || {});
}

/** A group, then the rider's state in it: both, or nothing. `ask` is for a group with a white list. */
export async function loadGroup(
  groupCode: Numeric,
  ask = () => getMissionGroup({ groupCode }),
): Promise<GroupWithStatus | undefined> {
  const answer = await successOf(ask());
  const status = answer && (await loadStatus(groupCode));
  return status && { group: answer?.data || {}, status };
}
