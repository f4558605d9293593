/*
 * Loads the car groups on offer, for a rider or for anyone.
 */
import { listIn } from '@/api/answers';
import type { CharterCarGroup } from '@/api/charterRecords';

import { failureOf } from './answers';
import { getDZCarTypeApi } from './operations';
import { riderIdIfAny } from './riderId';

export async function loadCarGroups(): Promise<CharterCarGroup[]> {
  const answer = await getDZCarTypeApi({ userid: await riderIdIfAny() });
  // Stricter than rowsIn: an answer without an array is a failure even when it is no refusal.
  if (!Array.isArray(answer.data)) throw failureOf(answer);
  return listIn(answer.data);
}
