/*
 * Runs the history against the real store key, checking the order, the matching of entries,
 * unreadable data and a failed save.
 */
import { store } from '@/app/store';

import type { FoundLine, FoundPlace, FoundStation } from '../records';

import { searchHistory } from './searchHistory';

const line = (lineUuid: string, searchVal = '12'): FoundLine => ({
  searchType: '1',
  searchVal,
  lineUuid,
  s2eNum: '12',
  s2eName: 'A-B',
  startName: 'A',
  endName: 'B',
});
const station: FoundStation = {
  searchType: '2',
  searchVal: '市民',
  name: '市民广场',
  statusId: 'Z1',
};
const place: FoundPlace = { searchType: '3', searchVal: '市民', name: '市民广场' };

beforeEach(() => store.delete('SE_HIST'));

test('keeps each result once, where it was first picked, however quick the picks follow', async () => {
  // The fifth pick has another `searchVal` but the same `lineUuid`, so it counts as the first one
  // again. Four of the six remain, newest first.
  const picks = [line('12_0'), station, place, line('12_1'), line('12_0', '2'), station];
  // All start without waiting; were they not queued, each could read the list before the others
  // had written theirs.
  await Promise.all(picks.map(searchHistory.add));
  expect(await store.get('SE_HIST')).toEqual([line('12_1'), place, station, line('12_0')]);
});

test('removes what the row shows, even when the list has changed since', async () => {
  for (const entry of [line('12_0'), station, place]) await searchHistory.add(entry);
  const removals = [place, station, station].map(searchHistory.remove);
  expect((await Promise.all(removals)).at(-1)).toEqual([line('12_0')]);
});

test('what is no history counts as none', async () => {
  // The first is no list at all; the second loses its null and its unknown type and keeps the
  // station.
  const broken = [{ old: true }, [null, { searchType: '9' }, station]] as never[];
  const lists: unknown[] = [];
  for (const stored of broken) {
    await store.save('SE_HIST', stored);
    lists.push(await searchHistory.add(place));
  }
  expect(lists).toEqual([[place], [place, station]]);
});

test('a full storage loses the new entry alone', async () => {
  await searchHistory.add(station);
  // Only the next save fails. The following `add` shows that the queue goes on after it.
  jest.spyOn(store, 'save').mockRejectedValueOnce(new Error('full'));
  expect(await searchHistory.add(place)).toEqual([station]);
  expect(await searchHistory.add(line('12_0'))).toEqual([line('12_0'), station]);
});
