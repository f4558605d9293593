/*
 * Looks up the crowding level of each distinct line in a plan and returns the levels as a map.
 */
import { useCallback } from 'react';

import type { TransferPlan } from '@/api/tripRecords';
import { useExtra } from '@/components/loaded/useExtra';
import { fetchLineCrowdingLevel, type CrowdingLevel } from '@/transit/crowding/crowding';

import { legsOf } from './planSteps';

type Levels = ReadonlyMap<string, CrowdingLevel | null>;

const noLevels: Levels = new Map();

async function loadLevels(plan: TransferPlan): Promise<Levels> {
  // Two legs on one line ask once, and a leg without a `lineUuid` adds nothing.
  const lines = [...new Set(legsOf(plan).flatMap(({ lineUuid }) => lineUuid ?? []))];
  const levels = await Promise.all(lines.map(fetchLineCrowdingLevel));
  // `Promise.all` keeps the order of `lines`, so the index pairs them.
  return new Map(lines.map((lineUuid, index) => [lineUuid, levels[index] ?? null]));
}

/** How full the lines of a plan are, by `lineUuid`. */
export function useLegCrowding(plan: TransferPlan): Levels {
  const [levels] = useExtra(
    useCallback(() => loadLevels(plan), [plan]),
    noLevels,
  );
  return levels;
}
