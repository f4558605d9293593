import type { Mission, UserMissionStatus } from '@/api/missionRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import { RunStatus } from '@/pages/points/missions/codes';
import { settingsOf } from '@/pages/points/missions/groups';
import type { GroupWithStatus } from '@/pages/points/missions/loadGroup';
import { hasOwnCode } from '@/pages/points/missions/pickUp';

import { entriesOf, missionsOf, runStatusOf } from '../groupView';
import { CLAIM, COLLECTED, NOT_YET } from '../missions/badges';

const friendsNeeded = (mission: Mission | undefined) =>
  Number(settingsOf<{ sMini: Numeric }>(mission).sMini) || 0;

function firstBadge(entry: UserMissionStatus) {
  const state = runStatusOf(entry);
  if (state >= RunStatus.taken) return COLLECTED;
  return state > RunStatus.notDone ? CLAIM : NOT_YET;
}

/** A group of invitations: its first mission is a reward, each further one a step towards a draw. */
export function invitationSummary({ group, status }: GroupWithStatus, friends: number) {
  const [reward, ...steps] = missionsOf(group);
  const [entry, ...stepEntries] = entriesOf(status);
  const unmet = stepEntries.find((one) => runStatusOf(one) === RunStatus.notDone);
  const step = steps.find(({ missionId }) => sameCode(missionId, unmet?.missionId)) ?? steps.at(-1);
  const [needed, stepNeeds] = [friendsNeeded(reward), friendsNeeded(step)];
  return {
    first: {
      mission: reward,
      entry,
      badge: entry && firstBadge(entry),
      progress: { num: runStatusOf(entry) > 0 ? needed : friends, total: needed },
    },
    next:
      step && status.userMissionStList
        ? { mission: step, progress: { num: Math.min(friends, stepNeeds), total: stepNeeds } }
        : undefined,
    chances: stepEntries.filter((one) => runStatusOf(one) === RunStatus.toTake).length,
    won: entriesOf(status).flatMap(
      ({ prizeVoList }) => prizeVoList?.slice(0, 1).filter(hasOwnCode) ?? [],
    ),
  };
}
