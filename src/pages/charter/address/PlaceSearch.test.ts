/*
 * Tests `PlaceSearch` on fake timers: how typing is paced, which of several answers counts and how
 * the history is ordered. `open` puts a hand-driven finder in place of the server, so a test
 * decides when, and in what order, the searches are answered.
 */
import type { CharterAddress } from '@/api/charterRecords';
import { store } from '@/app/store';

import { PlaceSearch } from './PlaceSearch';

const place = (id: string): CharterAddress => ({ id, name: id, location: '120,30' });

function open() {
  // A key shows that its text was searched for; calling its value answers that search.
  const asked = new Map<string, (places: CharterAddress[]) => void>();
  const search = new PlaceSearch((text) => new Promise((resolve) => void asked.set(text, resolve)));
  const type = async (text: string, thenWait: number) => {
    search.type(text);
    await jest.advanceTimersByTimeAsync(thenWait);
  };
  return { search, asked, type };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('it searches when the typing rests, and each second while it does not', async () => {
  const { search, asked, type } = open();
  // The texts come at 0, 400, 800 and 1200 ms. None rests for 500 ms, so the limit of 1000 ms
  // fires while the text is `abc`; `abcd` then has its rest at 1700 ms.
  for (const text of ['a', 'ab', 'abc', 'abcd']) await type(text, 400);
  expect([...asked.keys()]).toEqual(['abc']);
  await jest.advanceTimersByTimeAsync(100);
  await type('abcde', 100);
  search.close();
  await jest.advanceTimersByTimeAsync(2000);
  expect([...asked.keys()]).toEqual(['abc', 'abcd']);
});

test('a late answer overrules neither a newer one nor an emptied field', async () => {
  const { search, asked, type } = open();
  for (const text of ['a', 'ab']) await type(text, 500);
  // The newer search is answered first, so the older answer arrives late.
  asked.get('ab')!([place('ab')]);
  asked.get('a')!([place('a')]);
  await type('abc', 500);
  expect(search.current().results).toEqual([place('ab')]);

  search.type('');
  asked.get('abc')!([]);
  await jest.advanceTimersByTimeAsync(0);
  expect(search.current().results).toBeUndefined();
});

test('a new place leads the history, and a known one stays where it is', async () => {
  await store.save('historyList', [place('a')]);
  const { search } = open();
  await search.remember(place('b'));
  await search.remember(place('a'));
  expect(await store.get('historyList')).toEqual([place('b'), place('a')]);
});
