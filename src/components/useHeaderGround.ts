import { useState } from 'react';
import type { ScrollViewProps } from 'react-native';

import { s } from '@/utils/scaleSize';

/** For a clear header over a picture: once the page has moved, its buttons need a ground of their own. */
export function useHeaderGround(colour: string) {
  const [hasMoved, setMoved] = useState(false);
  const scrolling: ScrollViewProps = {
    scrollEventThrottle: 50,
    onScroll: ({ nativeEvent }) => setMoved(nativeEvent.contentOffset.y > s(12)),
  };
  return { ground: hasMoved && { backgroundColor: colour }, scrolling };
}
