import { useEffect, useState } from 'react';

import type { TransferPlan } from '@/api/tripRecords';
import { fetchLineCrowdingLevel, type CrowdingLevel } from '@/pages/linedetail/mapkit/crowding';
import { useLatest } from '@/utils/latest';

type Levels = ReadonlyMap<string, CrowdingLevel | null>;

async function loadLevels({ transferResult: legs = [] }: TransferPlan): Promise<Levels> {
  const lines = [...new Set(legs.flatMap(({ lineUuid }) => lineUuid ?? []))];
  const levels = await Promise.all(lines.map(fetchLineCrowdingLevel));
  return new Map(lines.map((lineUuid, index) => [lineUuid, levels[index] ?? null]));
}

/** How full the lines of a plan are, by `lineUuid`. */
export function useLegCrowding(plan: TransferPlan): Levels {
  const [levels, setLevels] = useState<Levels>(new Map());
  const latest = useLatest();
  useEffect(() => {
    const counts = latest.begin();
    void loadLevels(plan).then((loaded) => {
      if (counts()) setLevels(loaded);
    });
  }, [latest, plan]);
  return levels;
}
