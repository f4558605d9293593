import type { Mission, RideSummary } from '@/api/missionRecords';
import { sameCode } from '@/api/numeric';
import { entryOf, settingsOf } from '@/missions/groups';
import type { GroupWithStatus } from '@/missions/loadGroup';

import { entriesOf, isDoneToday, isLit, missionsOf } from '../../kit/groupView';
import { fixText, isWithinReach, type Place, type Point } from '../../kit/places';
import { rideList, rodeDuring } from '../../kit/rides';

/** Why ordinary places may be lit, or why not. The decision line shows these digits. */
export const Mode = {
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

export interface Facts extends GroupWithStatus {
  special?: number;
  fix?: Point;
  rides?: RideSummary;
}

export type Decide = (facts: Facts, last: Decision) => Decision;

export const UNDECIDED: Decision = { modelType: Mode.undecided, specialLight: false };

const standsAt = ({ fix }: Facts, mission: Mission | undefined) =>
  !!fix && isWithinReach(fix, settingsOf<Place>(mission));

const rode = ({ group, rides }: Facts, kind: keyof RideSummary) =>
  rodeDuring(group, rides?.[kind], 'excluded');

const atLastPlace = (facts: Facts): Decision | undefined =>
  standsAt(facts, missionsOf(facts.group).at(-1))
    ? { modelType: Mode.atLastPlace, specialLight: true }
    : undefined;

/** The walk over the places ends at the first mission without points, or where `endsAt` says. */
function nearPlaces(facts: Facts, endsAt?: (mission: Mission) => boolean): Decision | undefined {
  const missions = missionsOf(facts.group);
  const end = missions.findIndex((one) => !settingsOf<Place>(one).xys || endsAt?.(one));
  const near = missions.slice(0, end < 0 ? undefined : end).filter((one) => standsAt(facts, one));
  if (near.length === 0) return undefined;
  return {
    modelType: Mode.near,
    specialLight: true,
    myMissionIds: near.map((one) => one.missionId),
  };
}

/** Without entries nothing is known of the day. */
function modeOfDay({ status }: Facts, otherwise: Decision['modelType'] = Mode.undecided) {
  if (entriesOf(status).length === 0) return otherwise;
  return isDoneToday(status) ? Mode.spent : Mode.daily;
}

/** The special mission, once open, stays so. */
const byDayKeepingSpecial: Decide = (facts, last) => ({
  ...last,
  modelType: modeOfDay(facts, last.modelType),
  specialLight: last.specialLight || rode(facts, 'consDetailAll'),
});

/** The special mission opens with the day's rule, or after a ride paid in the mini program. */
export function byDay(facts: Facts): Decision {
  const modelType = modeOfDay(facts);
  if (rode(facts, 'consDetailWxAll')) return { modelType, specialLight: true };
  if (modelType !== Mode.daily) return { modelType, specialLight: false };
  return { modelType, specialLight: true, aFanSign: '1' };
}

export const byRideThenPlaces: Decide = (facts, last) =>
  rode(facts, 'consDetail')
    ? { modelType: Mode.rode, specialLight: true }
    : (nearPlaces(facts) ?? byDayKeepingSpecial(facts, last));

export const byPlacesKeepingSpecial: Decide = (facts, last) =>
  atLastPlace(facts) ?? nearPlaces(facts) ?? byDayKeepingSpecial(facts, last);

export const byPlaces: Decide = (facts) => atLastPlace(facts) ?? nearPlaces(facts) ?? byDay(facts);

export const byPlacesUpToLit: Decide = (facts) => {
  const { status, special } = facts;
  const endsAt = ({ missionId }: Mission) => isLit(status, special) && isLit(status, missionId);
  return atLastPlace(facts) ?? nearPlaces(facts, endsAt) ?? byDay(facts);
};

export const neverByDay: Decide = () => ({ modelType: Mode.spent, specialLight: false });

/** `byRecord`: when the day's light-up is spent, a place that the server has a record of is open. */
export function mayLight(missionId: number, decision: Decision, facts: Facts, byRecord = false) {
  if (sameCode(missionId, facts.special)) return decision.specialLight;
  switch (decision.modelType) {
    case Mode.undecided:
      return false;
    case Mode.near:
      return !!decision.myMissionIds?.includes(missionId);
    case Mode.spent:
      return byRecord && !!entryOf(facts.status, missionId)?.userMissionId;
    default:
      return true;
  }
}

/** The `finishLocation` of a light-up. The empty text leaves it to the server. */
export function evidenceFor(missionId: number, { modelType }: Decision, facts: Facts): string {
  const { fix, rides, special } = facts;
  if (modelType === Mode.rode) return `0_${rideList(rides?.consDetail).join(',')}`;
  if (fix && modelType === Mode.near) return `1_${fixText(fix)}`;
  if (fix && modelType === Mode.atLastPlace) return `3_${fixText(fix)}`;
  return sameCode(missionId, special) ? `2_${rides?.consDetailAll ?? ''}` : '';
}

/** For the service desk: what the page has decided, and where it takes the rider to be. */
export const decisionLine = ({ modelType, specialLight, aFanSign }: Decision, fix?: Point) =>
  `${modelType}/${specialLight}-${aFanSign ?? ''}/${fix?.longitude ?? ''}-${fix?.latitude ?? ''}`;
