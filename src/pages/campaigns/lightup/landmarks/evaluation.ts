import type { Mission, RideSummary, UserGroupStatus } from '@/api/missionRecords';
import { entryOf, settingsOf } from '@/missions/groups';
import type { GroupWithStatus } from '@/missions/loadGroup';

import { isDoneToday, missionsOf, runStatusOf } from '../../kit/groupView';
import { fixText, isWithinReach, type PlaceSettings, type Point } from '../../kit/places';
import { rodeDuring } from '../../kit/rides';

export const TaskFlag = { rode: 1, neither: 2, near: 3 } as const;

/** What a fix and the rides have shown. */
export interface Evaluation {
  taskFlag: (typeof TaskFlag)[keyof typeof TaskFlag];
  /** A ride on any channel lies in the campaign's window. */
  isOtherBus: boolean;
  /** The first mission within reach that is not lit. */
  firstNear?: number;
  fix: Point;
  rides: RideSummary;
}

/** A light-up that may be reported. Without proof it has no `finishLocation`. */
export interface LightUp {
  finishLocation?: unknown;
}

/** Nothing where the mission can't be lit now. */
export type LightUpRule = (
  mission: Mission,
  status: UserGroupStatus,
  evaluation: Evaluation | undefined,
) => LightUp | undefined;

export const isSpecial = (mission: Mission): boolean =>
  !!settingsOf<{ special: unknown }>(mission).special;

/** A mission without an entry is neither lit nor waiting for it. */
export function awaitsLight(status: UserGroupStatus, { missionId }: Mission): boolean {
  const entry = entryOf(status, missionId);
  return !!entry && runStatusOf(entry) === 0;
}

/** `reach` is for places that name none. */
export function evaluate(
  { group, status }: GroupWithStatus,
  fix: Point,
  rides: RideSummary,
  reach?: number,
): Evaluation {
  const near = missionsOf(group).filter((mission) => {
    const { xys, about } = settingsOf<PlaceSettings>(mission);
    return isWithinReach(fix, { xys, about: about ?? reach });
  });
  const byPlace = near.length > 0 ? TaskFlag.near : TaskFlag.neither;
  return {
    taskFlag: rodeDuring(group, rides.consDetail, 'included') ? TaskFlag.rode : byPlace,
    isOtherBus: rodeDuring(group, rides.consDetailAll, 'included'),
    firstNear: near.find((mission) => awaitsLight(status, mission))?.missionId,
    fix,
    rides,
  };
}

const onceADay = (status: UserGroupStatus) => (isDoneToday(status) ? undefined : {});

/** A ride's proof is the whole summary, as a record; a position's has no prefix. */
export const landmarkRule: LightUpRule = (mission, status, evaluation) => {
  if (!evaluation) return undefined;
  const { taskFlag, isOtherBus, firstNear, fix, rides } = evaluation;
  const special = isSpecial(mission);
  if (taskFlag === TaskFlag.rode) return { finishLocation: rides };
  if (taskFlag === TaskFlag.near) {
    return special || mission.missionId === firstNear
      ? { finishLocation: fixText(fix) }
      : undefined;
  }
  if (special) return isOtherBus ? { finishLocation: rides } : undefined;
  return onceADay(status);
};

/** Any place opens every badge, and the day's rule holds before the first fix, too. */
export const badgeRule: LightUpRule = (mission, status, evaluation) => {
  const latestRide = JSON.stringify({
    consDetailAll: evaluation?.rides.consDetailAll ?? undefined,
  });
  if (evaluation?.taskFlag === TaskFlag.rode) return { finishLocation: `0_${latestRide}` };
  if (evaluation?.taskFlag === TaskFlag.near)
    return { finishLocation: `1_${fixText(evaluation.fix)}` };
  if (!isSpecial(mission)) return onceADay(status);
  return evaluation?.isOtherBus ? { finishLocation: `2_${latestRide}` } : undefined;
};
