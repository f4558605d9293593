import { useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';

import type { SheetPlaces } from './sheetDrag';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Slower than this a sheet that was let go of does not glide on. */
const GLIDING = 0.1;

/** Moves a sheet by scrolling what it lies in. `onMove` hears where its upper edge is. */
export function useSheetScroll(
  { low, restingTop }: SheetPlaces,
  statusBar: number,
  onMove: (top: number) => void,
) {
  const view = useRef<ScrollView>(null);
  const [offset] = useState(() => new Animated.Value(0));

  const topOf = ({ nativeEvent }: ScrollEvent) => low - nativeEvent.contentOffset.y;
  const moveTo = (top: number) => view.current?.scrollTo({ y: low - top, animated: true });
  const rest = (event: ScrollEvent) => {
    const top = topOf(event);
    const resting = restingTop(top, statusBar);
    if (Math.abs(resting - top) > 1) moveTo(resting);
  };
  return {
    moveTo,
    scrollProps: {
      ref: view,
      scrollEventThrottle: 16,
      onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
        useNativeDriver: true,
        listener: (event: ScrollEvent) => onMove(topOf(event)),
      }),
      onScrollEndDrag: (event: ScrollEvent) => {
        if (Math.abs(event.nativeEvent.velocity?.y ?? 0) < GLIDING) rest(event);
      },
      onMomentumScrollEnd: rest,
    },
    /** For what keeps its place behind the sheet. */
    behind: { transform: [{ translateY: offset }] },
  };
}
