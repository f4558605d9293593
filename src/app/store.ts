import { storage } from '@/platform/storage';

import type { StoreKey, StoreValues } from './storeKeys';

function parse<T>(text: string | null): T | null {
  if (text === null) return null;
  try {
    return JSON.parse(text) as T;
  } catch {
    return null;
  }
}

/** What outlives a screen or a restart, by key. A missing or unreadable value reads as null. */
export const store = {
  get: async <K extends StoreKey>(key: K): Promise<StoreValues[K] | null> =>
    parse<StoreValues[K]>(await storage.get(key)),

  /** Replaces the whole value. An absent one clears the key. */
  save: async <K extends StoreKey>(key: K, value: StoreValues[K] | null | undefined) =>
    value == null ? storage.remove(key) : storage.set(key, JSON.stringify(value)),

  delete: (key: StoreKey): Promise<void> => storage.remove(key),
};
