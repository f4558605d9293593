import { store } from '@/app/store';
import { useExtra } from '@/components/loaded/useExtra';

import { listOf } from '../server/answers';

import type { StoredOffer } from './orderFacts';

const read = async (): Promise<StoredOffer> => ({
  packages: listOf(await store.get('dzYWTags')),
  cars: listOf(await store.get('dzYWCars')),
});

const nothing: StoredOffer = { packages: [], cars: [] };

export const useStoredOffer = (): StoredOffer => useExtra(read, nothing)[0];
