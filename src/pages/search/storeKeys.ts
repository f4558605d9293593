import type { SearchHistoryEntry } from './records';

declare module '@/app/storeKeys' {
  interface StoreValues {
    /** Newest first. */
    SE_HIST: SearchHistoryEntry[];
    /** A search that the rider wanted to keep a result of, and had to log in for. */
    noLoginSE: string;
  }
}
