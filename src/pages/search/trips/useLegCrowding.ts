import { useCallback, useEffect } from 'react';

import type { TransferPlan } from '@/api/tripRecords';
import { fetchLineCrowdingLevel, type CrowdingLevel } from '@/transit/crowding/crowding';
import { useLoaded } from '@/utils/useLoaded';

import { legsOf } from './planSteps';

type Levels = ReadonlyMap<string, CrowdingLevel | null>;

const noLevels: Levels = new Map();

async function loadLevels(plan: TransferPlan): Promise<Levels> {
  const lines = [...new Set(legsOf(plan).flatMap(({ lineUuid }) => lineUuid ?? []))];
  const levels = await Promise.all(lines.map(fetchLineCrowdingLevel));
  return new Map(lines.map((lineUuid, index) => [lineUuid, levels[index] ?? null]));
}

/** How full the lines of a plan are, by `lineUuid`. */
export function useLegCrowding(plan: TransferPlan): Levels {
  const load = useCallback(() => loadLevels(plan), [plan]);
  const [levels, reload] = useLoaded(load, noLevels);
  useEffect(reload, [reload]);
  return levels;
}
