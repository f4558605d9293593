import { useCallback, useRef } from 'react';

import type { CharterCarGroup, CharterPackage } from '@/api/charterRecords';
import { store } from '@/app/store';

import { failureOf, listOf } from '../server/answers';
import { loadCarGroups } from '../server/loadCarGroups';
import { getDZHomeApi } from '../server/operations';
import { riderIdIfAny } from '../server/riderId';
import { useAnswer } from '../server/useAnswer';

import { carsToKeep } from './carEntries';
import { ANY } from './filter';

const anyPackage: CharterPackage = { id: '0', title: ANY, desc: '套餐', tips: '-', selected: '1' };

async function loadPackages(): Promise<CharterPackage[]> {
  const answer = await getDZHomeApi({ userid: await riderIdIfAny() });
  if (!Array.isArray(answer.data?.ywflsj)) throw failureOf(answer);
  return listOf(answer.data.ywflsj).map((one) => ({ ...one, selected: '0' }));
}

/** The packages and the cars. Both are stored too: an order names them only by their ids. */
export function useOffer() {
  const held = useRef<CharterPackage[]>([]);
  const keepPackages = useCallback((loaded: CharterPackage[]) => {
    held.current = loaded;
    void store.save('dzYWTags', [anyPackage, ...loaded]);
  }, []);
  const keepCars = useCallback((loaded: CharterCarGroup[]) => {
    void store.save('dzYWCars', carsToKeep(loaded, held.current));
  }, []);

  const [packages = []] = useAnswer(loadPackages, keepPackages);
  const [groups = []] = useAnswer(loadCarGroups, keepCars);
  return { packages, groups };
}
