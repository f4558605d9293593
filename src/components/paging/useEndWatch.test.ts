/*
 * Feeds made-up scroll events and page handles to the hook, and counts how often it asks for the
 * next page. One mock serves all handles, so each test clears it first.
 */
import { renderHook } from '@testing-library/react-native';

import { useEndWatch } from './useEndWatch';
import type { PagesHandle } from './usePages';

const loadMore = jest.fn(() => Promise.resolve());

const pagesWith = (count: number, state: PagesHandle<number>['state']): PagesHandle<number> => {
  const rows = Array.from({ length: count }, (_, index) => index);
  return { rows, state, isComplete: false, loadMore, reload: () => Promise.resolve() };
};

/**
 * Leaves 2000 - y - 600 to scroll, against a threshold of half of 600: at 1000 the remaining 400
 * is too far, at 1200 the remaining 200 is near enough.
 */
const scrollTo = (y: number) =>
  ({
    nativeEvent: {
      contentSize: { height: 2000 },
      contentOffset: { y },
      layoutMeasurement: { height: 600 },
    },
  }) as Parameters<ReturnType<typeof useEndWatch>>[0];

it.each([
  ['far from the end', 1000, 'idle', 0],
  ['near it', 1200, 'idle', 1],
  ['where the rider has a button', 1400, 'failed', 0],
] as const)('%s', (_, y, state, asked) => {
  loadMore.mockClear();
  renderHook(() => useEndWatch(pagesWith(10, state))).result.current(scrollTo(y));
  expect(loadMore).toHaveBeenCalledTimes(asked);
});

it('a rider who came to the end of a busy list gets the next page after all, and only that', () => {
  loadMore.mockClear();
  const watch = renderHook((pages: PagesHandle<number>) => useEndWatch(pages), {
    initialProps: pagesWith(10, 'loading'),
  });
  watch.result.current(scrollTo(1400));
  expect(loadMore).not.toHaveBeenCalled();
  // The hook remembered 10 rows at the scroll, so turning idle with 10 asks once; with 20 rows the
  // remembered count no longer matches.
  watch.rerender(pagesWith(10, 'idle'));
  expect(loadMore).toHaveBeenCalledTimes(1);
  watch.rerender(pagesWith(10, 'loading'));
  watch.rerender(pagesWith(20, 'idle'));
  expect(loadMore).toHaveBeenCalledTimes(1);
});
