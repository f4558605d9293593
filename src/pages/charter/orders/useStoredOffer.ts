/*
 * Reads the stored packages and cars for looking up an order's ids, with empty lists to start
 * from.
 */
import { listIn } from '@/api/answers';
import { store } from '@/app/store';
import { useExtra } from '@/components/loaded/useExtra';

import type { StoredOffer } from './orderFacts';

const read = async (): Promise<StoredOffer> => ({
  packages: listIn(await store.get('dzYWTags')),
  cars: listIn(await store.get('dzYWCars')),
});

/**
 * Made once, so each render passes the same object.
 */
const nothing: StoredOffer = { packages: [], cars: [] };

export const useStoredOffer = (): StoredOffer => useExtra(read, nothing)[0];
