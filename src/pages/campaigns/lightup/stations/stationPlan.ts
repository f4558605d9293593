import type { RideSummary } from '@/api/missionRecords';
import type { GroupWithStatus } from '@/missions/loadGroup';

import type { CampaignPlan, Survey } from '../../kit/CampaignFeed';
import { invitationSummary, type InvitationSummary } from '../../kit/invitations/invitationSummary';
import { loadGroups } from '../../kit/loadGroups';
import type { Point } from '../../kit/places';
import { loadRides } from '../../kit/rides';

import { UNDECIDED, type Decide, type Decision, type Situation } from './decisions';

/** How a campaign comes to its decision. */
export interface StationRules {
  groupCode: number;
  /** The mission that has a rule of its own. */
  special?: number;
  /** The second group: invitations with their title for sharing, or the prizes. */
  invitations?: { groupCode: number; title: string };
  prizeGroup?: number;

  decide: Decide;
  /**
   * "kept": a decision holds until the next fix. "anew": each load is decided afresh, and nothing is
   * open if its fix or its rides fail. "none": neither position nor rides are asked for.
   */
  evidence: 'kept' | 'anew' | 'none';
  /** Stands in for the rider's position until there is one; then a failed fix stops nothing. */
  defaultPoint?: Point;
  /** See `mayLight`. */
  lightsByRecord?: boolean;
}

export interface StationGroups {
  places: GroupWithStatus;
  /** The invitations, or the prizes. */
  second?: GroupWithStatus;
  /** Of the last invitations that came with their lists. */
  summary?: InvitationSummary;
}

export interface Findings {
  fix?: Point;
  rides?: RideSummary;
  decision?: Decision;
}

async function load(
  { groupCode, invitations, prizeGroup }: StationRules,
  held?: StationGroups,
): Promise<StationGroups | undefined> {
  const other = invitations?.groupCode ?? prizeGroup;
  const groups = await loadGroups(groupCode, ...(other ? [other] : []));
  if (!groups) return undefined;
  const [places, second] = groups;
  const summary = invitations && second && (invitationSummary(second) ?? held?.summary);
  return { places, second, summary };
}

async function survey(
  rules: StationRules,
  round: Survey<StationGroups, Findings>,
): Promise<Findings> {
  const { data, isFresh, held = {} } = round;
  const located = await round.locate();
  const fix = located ?? held.fix ?? rules.defaultPoint;
  const rides = located || rules.defaultPoint ? await loadRides() : undefined;
  if (!rides) return rules.evidence === 'anew' && isFresh ? { fix } : { ...held, fix };
  const situation = { ...data.places, special: rules.special, fix, rides };
  return { fix, rides, decision: rules.decide(situation, held.decision ?? UNDECIDED) };
}

export const stationPlan = (rules: StationRules): CampaignPlan<StationGroups, Findings> => ({
  ticks: true,
  load: ({ held }) => load(rules, held),
  survey: rules.evidence === 'none' ? undefined : (round) => survey(rules, round),
});

/** What holds now. Statuses that are newer than the last survey are judged by its fix and rides. */
export function standing(rules: StationRules, { places }: StationGroups, found: Findings = {}) {
  const { special, defaultPoint, evidence, decide } = rules;
  const situation: Situation = {
    ...places,
    special,
    fix: found.fix ?? defaultPoint,
    rides: found.rides,
  };
  const decidesNow = evidence === 'none' || (evidence === 'anew' && found.rides);
  return {
    situation,
    decision: decidesNow ? decide(situation, UNDECIDED) : (found.decision ?? UNDECIDED),
  };
}

export type Standing = ReturnType<typeof standing>;
