import { useEffect } from 'react';

import { store } from '@/app/store';
import { useLoaded } from '@/utils/useLoaded';

import { listOf } from '../server/answers';

import type { StoredOffer } from './orderFacts';

const read = async (): Promise<StoredOffer> => ({
  packages: listOf(await store.get('dzYWTags')),
  cars: listOf(await store.get('dzYWCars')),
});

export function useStoredOffer(): StoredOffer {
  const [offer, load] = useLoaded(read, { packages: [], cars: [] });
  useEffect(load, [load]);
  return offer;
}
