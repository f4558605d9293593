import type { Mission, RideSummary } from '@/api/missionRecords';
import { sameCode } from '@/api/numeric';
import { entryOf, settingsOf } from '@/missions/groups';
import type { GroupWithStatus } from '@/missions/loadGroup';

import { entriesOf, isDoneToday, isLit, missionsOf } from '../../kit/groupView';
import { fixText, isWithinReach, type PlaceSettings, type Point } from '../../kit/places';
import { rideList, rodeDuring } from '../../kit/rides';

/** Why ordinary places may be lit, or why not. The decision line shows these digits. */
const Mode = {
  undecided: '0',
  rode: '1',
  near: '2',
  daily: '3',
  spent: '4',
  atLastPlace: '5',
} as const;

export interface Decision {
  modelType: (typeof Mode)[keyof typeof Mode];
  /** The special mission may be lit. */
  specialLight: boolean;
  /** The missions within reach, in the mode `near`. */
  myMissionIds?: number[];
  /** Only the day's rule has opened the special mission. */
  aFanSign?: '1';
}

export interface Situation extends GroupWithStatus {
  special?: number;
  fix?: Point;
  rides?: RideSummary;
}

export type Decide = (situation: Situation, last: Decision) => Decision;

export const UNDECIDED: Decision = { modelType: Mode.undecided, specialLight: false };

const standsAt = ({ fix }: Situation, mission: Mission | undefined) =>
  !!fix && isWithinReach(fix, settingsOf<PlaceSettings>(mission));

const rode = ({ group, rides }: Situation, kind: keyof RideSummary) =>
  rodeDuring(group, rides?.[kind], 'excluded');

const atLastPlace = (situation: Situation): Decision | undefined =>
  standsAt(situation, missionsOf(situation.group).at(-1))
    ? { modelType: Mode.atLastPlace, specialLight: true }
    : undefined;

/** The walk over the places ends at the first mission without points, or where `endsAt` says. */
function nearPlaces(
  situation: Situation,
  endsAt?: (mission: Mission) => boolean,
): Decision | undefined {
  const missions = missionsOf(situation.group);
  const end = missions.findIndex((one) => !settingsOf<PlaceSettings>(one).xys || endsAt?.(one));
  const near = missions
    .slice(0, end < 0 ? undefined : end)
    .filter((one) => standsAt(situation, one));
  if (near.length === 0) return undefined;
  return {
    modelType: Mode.near,
    specialLight: true,
    myMissionIds: near.map((one) => one.missionId),
  };
}

/** Without entries nothing is known of the day. */
function modeOfDay({ status }: Situation, otherwise: Decision['modelType'] = Mode.undecided) {
  if (entriesOf(status).length === 0) return otherwise;
  return isDoneToday(status) ? Mode.spent : Mode.daily;
}

/** The special mission, once open, stays so. */
const byDayKeepingSpecial: Decide = (situation, last) => ({
  ...last,
  modelType: modeOfDay(situation, last.modelType),
  specialLight: last.specialLight || rode(situation, 'consDetailAll'),
});

/** The special mission opens with the day's rule, or after a ride paid in the mini program. */
export function byDay(situation: Situation): Decision {
  const modelType = modeOfDay(situation);
  if (rode(situation, 'consDetailWxAll')) return { modelType, specialLight: true };
  if (modelType !== Mode.daily) return { modelType, specialLight: false };
  return { modelType, specialLight: true, aFanSign: '1' };
}

export const byRideThenPlaces: Decide = (situation, last) =>
  rode(situation, 'consDetail')
    ? { modelType: Mode.rode, specialLight: true }
    : (nearPlaces(situation) ?? byDayKeepingSpecial(situation, last));

export const byPlacesKeepingSpecial: Decide = (situation, last) =>
  atLastPlace(situation) ?? nearPlaces(situation) ?? byDayKeepingSpecial(situation, last);

export const byPlaces: Decide = (situation) =>
  atLastPlace(situation) ?? nearPlaces(situation) ?? byDay(situation);

export const byPlacesUpToLit: Decide = (situation) => {
  const { status, special } = situation;
  const endsAt = ({ missionId }: Mission) => isLit(status, special) && isLit(status, missionId);
  return atLastPlace(situation) ?? nearPlaces(situation, endsAt) ?? byDay(situation);
};

export const neverByDay: Decide = () => ({ modelType: Mode.spent, specialLight: false });

/** `byRecord`: when the day's light-up is spent, a place that the server has a record of is open. */
export function mayLight(
  missionId: number,
  decision: Decision,
  situation: Situation,
  byRecord = false,
) {
  if (sameCode(missionId, situation.special)) return decision.specialLight;
  switch (decision.modelType) {
    case Mode.undecided:
      return false;
    case Mode.near:
      return !!decision.myMissionIds?.includes(missionId);
    case Mode.spent:
      return byRecord && !!entryOf(situation.status, missionId)?.userMissionId;
    default:
      return true;
  }
}

/** The `finishLocation` of a light-up. The empty text leaves it to the server. */
export function evidenceFor(
  missionId: number,
  { modelType }: Decision,
  situation: Situation,
): string {
  const { fix, rides, special } = situation;
  if (modelType === Mode.rode) return `0_${rideList(rides?.consDetail).join(',')}`;
  if (fix && modelType === Mode.near) return `1_${fixText(fix)}`;
  if (fix && modelType === Mode.atLastPlace) return `3_${fixText(fix)}`;
  return sameCode(missionId, special) ? `2_${rides?.consDetailAll ?? ''}` : '';
}

/** For the service desk: what the page has decided, and where it takes the rider to be. */
export const decisionLine = ({ modelType, specialLight, aFanSign }: Decision, fix?: Point) =>
  `${modelType}/${specialLight}-${aFanSign ?? ''}/${fix?.longitude ?? ''}-${fix?.latitude ?? ''}`;
