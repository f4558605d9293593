import { successOf } from '@/api/endpoint';
import { getMissionGroup } from '@/api/missions';
import type { Group } from '@/missions/groups';
import { loadStatus, type GroupWithStatus } from '@/missions/loadGroup';

import type { CampaignPlan } from '../../kit/CampaignFeed';
import { loadRides } from '../../kit/rides';

import { evaluate, type Evaluation } from './evaluation';

/** The group whose prizes are shown comes first, the one of the places last. They may be the same. */
export type Landmarks = GroupWithStatus[];

async function inTurn<T>(codes: number[], load: (code: number) => Promise<T | undefined>) {
  const loaded: T[] = [];
  for (const code of codes) {
    const one = await load(code);
    if (!one) return undefined;
    loaded.push(one);
  }
  return loaded;
}

async function loadDefinition(groupCode: number): Promise<Group | undefined> {
  const answer = await successOf(getMissionGroup({ groupCode }));
  return answer && (answer.data || {});
}

/** Groups are loaded once, statuses when the rider has done something. A tick only looks around. */
export const landmarkPlan = (
  codes: number[],
  reach?: number,
): CampaignPlan<Landmarks, Evaluation> => ({
  ticks: true,
  ignoresReturns: true,

  async load({ cause, held }) {
    if (cause === 'tick') return undefined;
    const groups = held?.map(({ group }) => group) ?? (await inTurn(codes, loadDefinition));
    const statuses = groups && (await inTurn(codes, loadStatus));
    return statuses && groups.map((group, at) => ({ group, status: statuses[at]! }));
  },

  async survey({ data, locate }) {
    const fix = await locate();
    const rides = fix && (await loadRides());
    return rides && evaluate(data.at(-1)!, fix, rides, reach);
  },
});
