import type { Mission, UserMissionStatus } from '@/api/missionRecords';
import { entryOf, missionById, type Group } from '@/pages/points/missions/groups';

import {
  claimPrize,
  codeOfRecord,
  NO_CODE,
  takePrize,
  type CodeDialog,
  type PrizeDialog,
  type PrizeHolder,
} from '../../kit/prizeActions';

import type { NamedDialog } from './LandmarkCampaign';
import type { Landmarks } from './landmarkPlan';

export const named = (
  dialog: PrizeDialog | undefined,
  mission: Mission | undefined,
): NamedDialog | undefined => dialog && { ...dialog, name: mission?.missionName ?? '' };

/** The dialog opens also where the code could not be had. */
const askCode = async (record: PrizeHolder): Promise<CodeDialog> =>
  (await codeOfRecord(record)) ?? { kind: 'code', code: NO_CODE };

export const claimFromCell = async (group: Group, entry: UserMissionStatus) =>
  named(await claimPrize(entry, askCode), missionById(group, entry.missionId));

/** A mission has no `userMissionId`: the new statuses give it, else the take's own answer. */
export async function takeFromDialog(
  mission: Mission,
  reload: () => Promise<Landmarks | undefined>,
) {
  const dialog = await takePrize(mission, async (record) => {
    const entry = entryOf((await reload())?.at(-1)?.status, mission.missionId);
    return askCode({ ...record, userMissionId: entry?.userMissionId ?? record.userMissionId });
  });
  if (dialog?.kind === 'reward') void reload();
  return named(dialog, mission);
}
