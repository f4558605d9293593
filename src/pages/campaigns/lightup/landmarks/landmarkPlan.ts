import { loadGroupAlone, loadStatus, type GroupWithStatus } from '@/missions/loadGroup';

import type { CampaignPlan } from '../../kit/CampaignFeed';
import { inTurn } from '../../kit/loadGroups';
import { loadRides } from '../../kit/rides';

import { evaluate, type Evaluation } from './evaluation';

/** The group whose prizes are shown comes first, the one of the places last. They may be the same. */
export type Landmarks = GroupWithStatus[];

/** Groups are loaded once, statuses when the rider has done something. A tick only looks around. */
export const landmarkPlan = (
  codes: number[],
  reach?: number,
): CampaignPlan<Landmarks, Evaluation> => ({
  ticks: true,
  ignoresReturns: true,

  async load({ cause, held }) {
    if (cause === 'tick') return undefined;
    const groups = held?.map(({ group }) => group) ?? (await inTurn(codes, loadGroupAlone));
    const statuses = groups && (await inTurn(codes, loadStatus));
    return statuses && groups.map((group, at) => ({ group, status: statuses[at]! }));
  },

  async survey({ data, locate }) {
    const fix = await locate();
    const rides = fix && (await loadRides());
    return rides && evaluate(data.at(-1)!, fix, rides, reach);
  },
});
