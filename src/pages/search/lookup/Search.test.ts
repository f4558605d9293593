/*
 * Checks when `Search` asks, which answers it lets through and what each view contains. Timers are
 * faked, so a test moves the clock itself, and `openSearch` records every run and view while
 * delaying the answers by chosen times. The views are compared whole, which also shows which
 * fields must be missing.
 */
import type { SearchHistoryEntry } from '../records';

import type { SearchAnswer } from './findResults';
import { Search, type SearchView } from './Search';

/**
 * One entry that carries the searched text, so a view reveals which search its results belong to.
 */
const found = (text: string): SearchHistoryEntry[] => [
  { searchType: '3', searchVal: text, name: text },
];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A search whose answers come `delays` late: one for each run. */
function openSearch(...delays: number[]) {
  const views: SearchView[] = [];
  const runs: { text: string; goesOn: () => boolean }[] = [];
  const search = new Search(
    (text, goesOn) => {
      // `push` returns the new length, so minus 1 it is the index of this run: the first run takes
      // `delays[0]`. Runs beyond the list answer after 0 ms.
      const delay = delays[runs.push({ text, goesOn }) - 1] ?? 0;
      return new Promise((resolve) =>
        setTimeout(() => resolve({ results: found(text), failed: [] }), delay),
      );
    },
    (view) => views.push(view),
  );
  // `view` is a function because the last view has to be looked up at the moment of the check.
  return { search, runs, view: () => views.at(-1) };
}

test('searches once when the typing rests, and not for an empty box', async () => {
  const { search, runs, view } = openSearch();
  for (const text of ['1', '12', '12路']) {
    search.type(text);
    // Each text comes 1 ms before the pause of 350 ms is over and starts it afresh, so after 1047
    // ms nothing has been searched.
    await jest.advanceTimersByTimeAsync(349);
  }
  expect(runs).toEqual([]);
  await jest.advanceTimersByTimeAsync(1);
  expect(runs.map(({ text }) => text)).toEqual(['12路']);
  await jest.advanceTimersByTimeAsync(1);
  expect(view()).toEqual({ text: '12路', results: found('12路') });

  // Emptying the box drops the results at once and starts no pause, so the count of runs stays at
  // 1.
  search.type('');
  expect(view()).toEqual({ text: '' });
  await jest.advanceTimersByTimeAsync(1000);
  expect(runs).toHaveLength(1);
});

test('a late answer never stands under another text, nor ends the newer search', async () => {
  // The first run starts at 350 ms and answers at 2350; the second starts at 700 and answers at
  // 3700. The check at 2350 falls after the stale answer and before the right one.
  const { search, runs, view } = openSearch(2000, 3000);
  search.type('1');
  await jest.advanceTimersByTimeAsync(350);
  search.type('12');
  expect(runs[0]!.goesOn()).toBe(false);
  await jest.advanceTimersByTimeAsync(2000);
  expect(view()).toEqual({ text: '12', isSearching: true });
  await jest.advanceTimersByTimeAsync(2000);
  expect(view()).toEqual({ text: '12', results: found('12') });
});

test('what could not be searched can be searched again', async () => {
  const views: SearchView[] = [];
  const results = found('12');
  // Three answers in turn: nothing found and one kind failed, something found and one kind failed,
  // then all well.
  const find = jest
    .fn<Promise<SearchAnswer>, []>()
    .mockResolvedValueOnce({ results: [], failed: ['1'] })
    .mockResolvedValueOnce({ results, failed: ['1'] })
    .mockResolvedValue({ results, failed: [] });
  await new Search(find, (view) => views.push(view)).onSearch('12');
  const onRetry = expect.any(Function) as () => Promise<void>;
  // With no results at all, neither `results` nor `failed` is in the view, only the way to retry.
  expect(views.at(-1)).toEqual({ text: '12', onRetry });
  await views.at(-1)?.onRetry?.();
  expect(views.at(-1)).toEqual({ text: '12', results, failed: ['1'], onRetry });
  await views.at(-1)?.onRetry?.();
  expect(views.at(-1)).toEqual({ text: '12', results });
});

test('closing ends what runs and what is due', async () => {
  const { search, runs, view } = openSearch(100);
  void search.onSearch('1');
  search.close();
  expect(runs[0]!.goesOn()).toBe(false);
  // Typing after the close shows that a pending pause is cancelled too, not just a running search.
  search.type('12');
  search.close();
  await jest.advanceTimersByTimeAsync(1000);
  expect(runs).toHaveLength(1);
  expect(view()).toEqual({ text: '12' });
});
