/*
 * Reads both stored badge lists at once and puts an empty list where one is missing, so that
 * callers can search without null checks.
 */
import { store } from '@/app/store';
import type { StoreValues } from '@/app/storeKeys';

/** The lines that wear a badge. */
export type BadgeLists = Pick<StoreValues, 'discountsLine' | 'lineOutage'>;

export async function getBadgeLists(): Promise<BadgeLists> {
  const [discountsLine, lineOutage] = await Promise.all([
    store.get('discountsLine'),
    store.get('lineOutage'),
  ]);
  return { discountsLine: discountsLine ?? [], lineOutage: lineOutage ?? [] };
}
