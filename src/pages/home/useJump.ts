import { useRef, useState } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from 'react-native';

/** Scroll places are told in parts of a pixel. */
const TOLERANCE = 1;

/** A hidden page is told that it has no height; it must come back as it was left. */
const heightOr = ({ layout }: LayoutChangeEvent['nativeEvent'], known: number) =>
  layout.height || known;

/** Lets a rider jump between the top of a page and a place further down. */
export function useJump() {
  const scrollView = useRef<ScrollView>(null);
  const place = useRef(0);
  const scrolled = useRef(0);
  const [isPast, setIsPast] = useState(false);
  const [viewHeight, setViewHeight] = useState(0);

  const compare = () => setIsPast(scrolled.current >= place.current - TOLERANCE);
  return {
    /** The rider has scrolled to the place, or on. */
    isPast,
    jump: () => scrollView.current?.scrollTo({ y: isPast ? 0 : place.current }),
    /** For what stands above the place. */
    measureAbove: ({ nativeEvent }: LayoutChangeEvent) => {
      place.current = heightOr(nativeEvent, place.current);
      compare();
    },
    /** For what stands below it: high enough that the place can always come to the top. */
    below: { minHeight: viewHeight },
    scrollProps: {
      ref: scrollView,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
        setViewHeight(heightOr(nativeEvent, viewHeight)),
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        scrolled.current = nativeEvent.contentOffset.y;
        compare();
      },
    },
  };
}
