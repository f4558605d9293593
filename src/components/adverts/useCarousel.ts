import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

import { useScreenFocus } from '@/app/useScreenFocus';

const TURN_MS = 3000;

/** Below this part of a page the scrolling has come to rest. */
const AT_REST = 0.01;

/**
 * Turns pages that lie side by side, with a copy of the last before the first and one of the first
 * behind the last: whoever comes to a copy is put on the page that it shows, so there is no end.
 */
export function useCarousel(count: number, width: number, { turns = true } = {}) {
  const scrollView = useRef<ScrollView>(null);
  const place = useRef(1);
  const [current, setCurrent] = useState(0);
  const [held, setHeld] = useState(false);
  const turning = useScreenFocus() && turns && !held && count > 1;

  const jumpToPlace = () =>
    scrollView.current?.scrollTo({ x: place.current * width, animated: false });

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = nativeEvent.contentOffset.x / width;
    const nearest = Math.round(offset);
    const page = (nearest - 1 + count) % count;
    setCurrent(page);
    if (Math.abs(offset - nearest) > AT_REST) return;
    place.current = page + 1;
    if (place.current !== nearest) jumpToPlace();
  };

  useEffect(() => {
    if (!turning) return;
    const turn = () =>
      scrollView.current?.scrollTo({ x: (place.current + 1) * width, animated: true });
    const timer = setInterval(turn, TURN_MS);
    return () => clearInterval(timer);
  }, [turning, width]);

  const hold = () => setHeld(true);
  const release = () => setHeld(false);
  return {
    current,
    scrollProps: {
      ref: scrollView,
      onScroll: follow,
      // The first page lies behind the copy of the last.
      onContentSizeChange: jumpToPlace,
      onTouchStart: hold,
      onTouchEnd: release,
      onTouchCancel: release,
      onScrollBeginDrag: hold,
      onScrollEndDrag: release,
    },
  };
}
