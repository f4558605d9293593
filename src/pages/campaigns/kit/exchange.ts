import { getUserDoMission } from '@/api/missions';
import { RunStatus } from '@/missions/codes';
import { entryOf } from '@/missions/groups';
import type { JustDone } from '@/missions/JustDone';
import { loadStatus } from '@/missions/loadGroup';

import { runStatusOf } from './groupView';
import type { PrizeHolder } from './prizeActions';

/** Of what `useCampaign` gives. */
interface Feed {
  justDone: JustDone;
  reload: () => Promise<unknown>;
}

/**
 * Reports a mission, which may cost points, and takes what that has brought. An earlier report may
 * have counted though its answer was lost, or nobody was left to hear it: only a mission that the
 * server calls undone is reported, and one that waits to be taken is only taken.
 *
 * Gives nothing where the server has refused, or did not answer.
 */
export async function exchange<Taken>(
  { justDone, reload }: Feed,
  { missionGroupCode, missionId }: PrizeHolder,
  take: (record: PrizeHolder) => Promise<Taken | undefined>,
) {
  const status = await loadStatus(missionGroupCode);
  if (!status) return undefined;
  const entry = entryOf(status, missionId);
  const state = runStatusOf(entry);
  const record: PrizeHolder = {
    missionGroupCode,
    missionId,
    userMissionId: entry?.userMissionId,
  };
  if (state === RunStatus.notDone) {
    const report = () => getUserDoMission({ missionGroupCode, missionId });
    const done = await justDone.once(`report ${missionId}`, report);
    if (!done) return undefined;
    record.userMissionId = done.data?.userMissionId;
  }
  const mayTake = state === RunStatus.notDone || state === RunStatus.toTake;
  const taken = mayTake ? await take(record) : undefined;
  return { taken, reloaded: reload() };
}
