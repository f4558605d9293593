import { useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';

import { LOW, restingTop } from './sheetDrag';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Slower than this a sheet that was let go of does not glide on. */
const GLIDING = 0.1;

const topOf = ({ nativeEvent }: ScrollEvent) => LOW - nativeEvent.contentOffset.y;

/** Moves a sheet by scrolling what it lies in. `onMove` hears where its upper edge is. */
export function useSheetScroll(statusBar: number, onMove: (top: number) => void) {
  const view = useRef<ScrollView>(null);
  const [offset] = useState(() => new Animated.Value(0));

  const moveTo = (top: number) => view.current?.scrollTo({ y: LOW - top, animated: true });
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
