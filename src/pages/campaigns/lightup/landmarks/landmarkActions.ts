/*
 * Turns a tap on a prize into the dialog to show, either from a prize cell or from the dialog of a
 * place just lit. Both ways leave the claim to the kit, look up a code through `askCode`, and add
 * the mission's name.
 */
import type { Mission, UserGroupStatus, UserMissionStatus } from '@/api/missionRecords';
import { entryOf, missionById, type Group } from '@/missions/groups';
import type { JustDone } from '@/missions/JustDone';

import {
  claimPrize,
  codeOfRecord,
  NO_CODE,
  takeLitPrize,
  type CodeDialog,
  type PrizeDialog,
  type PrizeHolder,
} from '../../kit/prizeActions';

import type { NamedDialog } from './LandmarkCampaign';
import type { Landmarks } from './landmarkPlan';

/**
 * No dialog stays none, so nothing opens.
 */
export const named = (
  dialog: PrizeDialog | undefined,
  mission: Mission | undefined,
): NamedDialog | undefined => dialog && { ...dialog, name: mission?.missionName ?? '' };

/** Here the rider's entry counts before a take's answer. The dialog opens also without a code. */
async function askCode(own: PrizeHolder, taken: PrizeHolder): Promise<CodeDialog> {
  // The take's id only fills in where the rider's own record has none.
  const userMissionId = own.userMissionId ?? taken.userMissionId;
  return (await codeOfRecord({ ...own, userMissionId })) ?? { kind: 'code', code: NO_CODE };
}

export async function claimFromCell(justDone: JustDone, group: Group, entry: UserMissionStatus) {
  // The entry has its own `userMissionId`, so no reload is needed before the code is asked for.
  const dialog = await claimPrize(justDone, entry, (taken) => askCode(entry, taken));
  return named(dialog, missionById(group, entry.missionId));
}

/** A mission has no `userMissionId`: the new statuses give it, else the take's own answer. */
export async function takeFromDialog(
  justDone: JustDone,
  mission: Mission,
  status: UserGroupStatus,
  reload: () => Promise<Landmarks | undefined>,
) {
  const dialog = await takeLitPrize(justDone, mission, status, async (taken) => {
    // Waits for the reload, as `status` may be older than the entry. The last group is the one the
    // places are drawn from.
    const entry = entryOf((await reload())?.at(-1)?.status, mission.missionId);
    return askCode({ ...mission, userMissionId: entry?.userMissionId }, taken);
  });
  // Not awaited, so the reward shows at once. A code's way has already reloaded above.
  if (dialog?.kind === 'reward') void reload();
  return named(dialog, mission);
}
