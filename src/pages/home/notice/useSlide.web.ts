/*
 * Hands the slide to the browser's own animation engine through a ref, so no style is returned.
 * The two animations share one clock: the second is delayed until the first has ended.
 */
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { passTime, PAUSE_MS, START_MS, type SlidingText } from './slide';

const at = (x: number, offset?: number) => ({ transform: `translateX(${x}px)`, offset });

/** The browser moves the text by itself, without any work of the page. */
export function useSlide(text: string, { width, textWidth, speed }: SlidingText) {
  const ref = useRef<View>(null);

  useEffect(() => {
    const duration = passTime({ width, textWidth, speed });
    if (!duration) return;
    const element = ref.current as unknown as HTMLElement;
    const period = PAUSE_MS + duration;
    const first = element.animate([at(0), at(-textWidth)], {
      delay: START_MS,
      duration,
    });
    // Two keyframes share one offset, so the text jumps to the right edge unseen. A pass of 15000
    // ms makes a period of 15200, with the jump at about 0.013.
    const others = element.animate(
      [
        at(-textWidth),
        at(-textWidth, PAUSE_MS / period),
        at(width, PAUSE_MS / period),
        at(-textWidth),
      ],
      { delay: START_MS + duration, duration: period, iterations: Infinity },
    );
    return () => [first, others].forEach((animation) => animation.cancel());
  }, [text, width, textWidth, speed]);

  return { ref, style: undefined };
}
