import { store } from '@/app/store';

import type { SearchHistoryEntry } from '../records';

type Entries = SearchHistoryEntry[];

/** Tells entries of one type apart; a station and a place may share a name. */
function keyOf(entry: SearchHistoryEntry): string {
  const { searchType } = entry;
  if (searchType === '1') return `${searchType} ${entry.lineUuid}`;
  return `${searchType} ${searchType === '2' ? entry.statusId : entry.name}`;
}

const isSame = (entry: SearchHistoryEntry) => (other: SearchHistoryEntry) =>
  keyOf(entry) === keyOf(other);

const isEntry = (entry: SearchHistoryEntry | null) =>
  !!entry && ['1', '2', '3'].includes(entry.searchType);

/** What can't be read any more must not stop the search. */
async function read(): Promise<Entries> {
  const stored = await store.get('SE_HIST').catch(() => null);
  return Array.isArray(stored) ? stored.filter(isEntry) : [];
}

/** Gives the list as it is from then on: unchanged where the phone has no room for it. */
async function edited(edit: (entries: Entries) => Entries): Promise<Entries> {
  const entries = await read();
  const after = edit(entries);
  try {
    if (after !== entries) await store.save('SE_HIST', after);
    return after;
  } catch {
    return entries;
  }
}

let last: Promise<Entries> = Promise.resolve([]);

/** Changes take turns: each starts from the list that the one before has written. */
function change(edit: (entries: Entries) => Entries): Promise<Entries> {
  last = last.then(() => edited(edit));
  return last;
}

/** What the rider picked from search results, newest first. Each operation gives the new list. */
export const searchHistory = {
  read: () => change((entries) => entries),

  /** A result that was picked before stays as and where it is. */
  add: (picked: SearchHistoryEntry) =>
    change((entries) => (entries.some(isSame(picked)) ? entries : [picked, ...entries])),

  remove: (entry: SearchHistoryEntry) =>
    change((entries) => entries.filter((other) => !isSame(entry)(other))),

  clear: () => change(() => []),
};
