import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/** Pictures of one `width` side by side in a scroll view, from the `first` on. */
export function usePicturePager(first: number, width: number) {
  const scrollView = useRef<ScrollView>(null);
  const [shown, setShown] = useState(first);

  const show = (index: number) => {
    setShown(index);
    scrollView.current?.scrollTo({ x: index * width, animated: false });
  };
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setShown(Math.round(nativeEvent.contentOffset.x / width));

  return {
    shown,
    show,
    scrollProps: {
      ref: scrollView,
      horizontal: true,
      pagingEnabled: true,
      showsHorizontalScrollIndicator: false,
      contentOffset: { x: first * width, y: 0 },
      // Browsers ignore the offset.
      onContentSizeChange: () => show(shown),
      onScroll: follow,
      scrollEventThrottle: 100,
    },
  };
}
