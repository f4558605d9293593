import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView, ViewStyle } from 'react-native';

import { followScroll } from './followScroll';
import type { SheetPlaces } from './sheetDrag';

/** Moves a sheet by scrolling what it lies in. `onMove` hears where its upper edge is. */
export function useSheetScroll(
  { low, restingTop }: SheetPlaces,
  statusBar: number,
  onMove: (top: number) => void,
) {
  const view = useRef<ScrollView>(null);
  const moveTo = (top: number) => view.current?.scrollTo({ y: low - top, animated: true });

  useEffect(() => {
    const area = view.current?.getScrollableNode() as unknown as HTMLElement;
    return followScroll(area, () => {
      const top = low - area.scrollTop;
      const resting = restingTop(top, statusBar);
      if (Math.abs(resting - top) > 1) area.scroll({ top: low - resting, behavior: 'smooth' });
    });
  }, [low, restingTop, statusBar]);

  return {
    moveTo,
    scrollProps: {
      ref: view,
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        onMove(low - nativeEvent.contentOffset.y),
    },
    behind,
  };
}

/** The browser keeps it in its place while the sheet is scrolled over it. */
const behind = { position: 'sticky', top: 0 } as unknown as ViewStyle;
