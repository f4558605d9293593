import { successOf } from '@/api/endpoint';
import { getMissionGroup } from '@/api/missions';
import type { Group } from '@/missions/groups';

/** A group in which the rider has no state; nothing where the call failed. */
export async function loadGroupAlone(groupCode: number): Promise<Group | undefined> {
  const answer = await successOf(getMissionGroup({ groupCode }));
  return answer && (answer.data || {});
}
