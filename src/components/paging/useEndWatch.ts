import { useEffect, useEffectEvent, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import type { PagesHandle } from './usePages';

/** The next page is asked for when less than this part of the screen's height is left to scroll. */
export const AHEAD = 0.5;

/**
 * Asks for the next page when the rider has scrolled near the last row, and also when that row was
 * still being drawn, or the list was busy: the toolkit's list then stays silent, and would never grow.
 */
export function useEndWatch(pages: PagesHandle<unknown>) {
  const { rows, state, loadMore } = pages;
  /** How many rows there were when the rider came near the last one. */
  const reached = useRef(0);
  const goOn = () => {
    if (state === 'idle' && rows.length > 0 && reached.current === rows.length) void loadMore();
  };
  const onIdle = useEffectEvent(goOn);
  useEffect(() => onIdle(), [state]);

  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentSize, contentOffset, layoutMeasurement } = nativeEvent;
    const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
    reached.current = left <= AHEAD * layoutMeasurement.height ? rows.length : 0;
    goOn();
  };
}
