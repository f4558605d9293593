import type { RideSummary } from '@/api/missionRecords';
import type { GroupWithStatus } from '@/missions/loadGroup';

import type { CampaignPlan, Survey } from '../../kit/CampaignFeed';
import { invitationSummary, type InvitationSummary } from '../../kit/invitations/invitationSummary';
import { loadGroups } from '../../kit/loadGroups';
import type { Point } from '../../kit/places';
import { loadRides } from '../../kit/rides';

import { UNDECIDED, type Decision, type Facts } from './decisions';
import type { Rules } from './StationCampaign';

export interface Stations {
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
  { groupCode, invitations, prizeGroup }: Rules,
  held?: Stations,
): Promise<Stations | undefined> {
  const other = invitations?.groupCode ?? prizeGroup;
  const groups = await loadGroups(groupCode, ...(other ? [other] : []));
  if (!groups) return undefined;
  const [places, second] = groups;
  const summary = invitations && second && (invitationSummary(second) ?? held?.summary);
  return { places, second, summary };
}

async function survey(rules: Rules, round: Survey<Stations, Findings>): Promise<Findings> {
  const { data, isFresh, held = {} } = round;
  const located = await round.locate();
  const fix = located ?? held.fix ?? rules.defaultPoint;
  const rides = located || rules.defaultPoint ? await loadRides() : undefined;
  if (!rides) return rules.evidence === 'anew' && isFresh ? { fix } : { ...held, fix };
  const facts = { ...data.places, special: rules.special, fix, rides };
  return { fix, rides, decision: rules.decide(facts, held.decision ?? UNDECIDED) };
}

export const stationPlan = (rules: Rules): CampaignPlan<Stations, Findings> => ({
  ticks: true,
  load: ({ held }) => load(rules, held),
  survey: rules.evidence === 'none' ? undefined : (round) => survey(rules, round),
});

/** What holds now. Statuses that are newer than the last survey are judged by its fix and rides. */
export function standing(rules: Rules, { places }: Stations, found: Findings = {}) {
  const { special, defaultPoint, evidence, decide } = rules;
  const facts: Facts = { ...places, special, fix: found.fix ?? defaultPoint, rides: found.rides };
  const decidesNow = evidence === 'none' || (evidence === 'anew' && found.rides);
  return { facts, decision: decidesNow ? decide(facts, UNDECIDED) : (found.decision ?? UNDECIDED) };
}

export type Standing = ReturnType<typeof standing>;
