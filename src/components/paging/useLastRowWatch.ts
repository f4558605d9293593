import { useCallback, useLayoutEffect, useRef } from 'react';
import type { ViewToken } from 'react-native';

import type { PagesHandle } from './usePages';

/**
 * Asks for the next page when the last row comes into view. A list that is flung to its end
 * right after its rows have come does not report that end, and would never grow.
 */
export function useLastRowWatch(pages: PagesHandle<unknown>) {
  // A list must keep the listener that it began with.
  const newest = useRef(pages);
  useLayoutEffect(() => void (newest.current = pages));

  return useCallback(({ viewableItems }: { viewableItems: ViewToken[] }) => {
    const { rows, state, loadMore } = newest.current;
    if (state === 'idle' && viewableItems.at(-1)?.index === rows.length - 1) void loadMore();
  }, []);
}
