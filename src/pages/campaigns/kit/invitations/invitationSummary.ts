/*
 * Turns an invitation group and the rider's states into what the panel shows. The first mission
 * stands apart as a plain reward; the others are steps that earn draws. Both lists are cut at the
 * same place, which relies on the first entry belonging to the first mission.
 */
import type { Mission, Prize, UserMissionStatus } from '@/api/missionRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import { RunStatus } from '@/missions/codes';
import { settingsOf } from '@/missions/groups';
import type { GroupWithStatus } from '@/missions/loadGroup';
import { hasOwnCode } from '@/missions/pickUp';

import { entriesOf, missionsOf, runStatusOf } from '../groupView';
import { CLAIM, COLLECTED, NOT_YET } from '../missions/badges';

/**
 * A missing or unreadable number becomes 0.
 */
const friendsNeeded = (mission: Mission | undefined) =>
  Number(settingsOf<{ sMini: Numeric }>(mission).sMini) || 0;

function firstBadge(entry: UserMissionStatus) {
  // The higher state is tested first, as a taken reward is also past `notDone`.
  const state = runStatusOf(entry);
  if (state >= RunStatus.taken) return COLLECTED;
  return state > RunStatus.notDone ? CLAIM : NOT_YET;
}

/** The first mission of a group of invitations is a reward. */
export function firstReward({ group, status }: GroupWithStatus, friends: number) {
  const [mission] = missionsOf(group);
  const [entry] = entriesOf(status);
  const total = friendsNeeded(mission);
  // A state above 0 fills the bar whatever the list says: with 3 needed and 1 friend it shows 3 of
  // 3, otherwise 1 of 3.
  return {
    mission,
    entry,
    badge: entry && firstBadge(entry),
    progress: { num: runStatusOf(entry) > 0 ? total : friends, total },
  };
}

export interface InvitationSummary {
  /** The step that the rider is on. */
  step?: Mission;
  chances: number;
  /**
   * At most one per entry, the first reward's included: an entry's first prize, if it has a code
   * of its own.
   */
  won: Prize[];
}

/** Each further mission is a step towards a draw. Nothing can be said without both lists. */
export function invitationSummary({
  group,
  status,
}: GroupWithStatus): InvitationSummary | undefined {
  if (!group.missionList || !status.userMissionStList) return undefined;
  const steps = missionsOf(group).slice(1);
  const stepEntries = entriesOf(status).slice(1);
  // The first undone entry picks the step by mission code, not by position; where no mission
  // matches, the last step is shown.
  const unmet = stepEntries.find((one) => runStatusOf(one) === RunStatus.notDone);
  return {
    step: steps.find(({ missionId }) => sameCode(missionId, unmet?.missionId)) ?? steps.at(-1),
    chances: stepEntries.filter((one) => runStatusOf(one) === RunStatus.toTake).length,
    won: entriesOf(status).flatMap(
      ({ prizeVoList }) => prizeVoList?.slice(0, 1).filter(hasOwnCode) ?? [],
    ),
  };
}

export function stepProgress(step: Mission, friends: number) {
  const total = friendsNeeded(step);
  // Capped, so 5 friends on a step for 3 give 3 of 3.
  return { num: Math.min(friends, total), total };
}
