import { useEffect, useRef, useState } from 'react';

import { store } from '@/app/store';
import { parseRecord } from '@/utils/parseRecord';

declare module '@/app/storeKeys' {
  interface StoreValues {
    /** Of the web article that was shown last. */
    nowHeight: number;
  }
}

export const FIRST_HEIGHT = 100;
const STEP = 1100;
const STEP_MS = 1300;

/**
 * The height of a page that reports its own: a tall one is revealed step by step. Nothing until the
 * first step. The second member takes the page's messages.
 */
export function usePageHeight(): [number | undefined, (message: string) => void] {
  const [height, setHeight] = useState<number>();
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const reached = useRef(FIRST_HEIGHT);

  useEffect(() => void store.save('nowHeight', height ?? FIRST_HEIGHT), [height]);
  useEffect(() => () => clearInterval(timer.current), []);

  const receive = (message: string) => {
    const { data: target } = parseRecord<{ data: unknown }>(message);
    if (typeof target !== 'number' || target < 0) return;
    clearInterval(timer.current);
    timer.current = setInterval(() => {
      reached.current = Math.min(target, reached.current + STEP);
      setHeight(reached.current);
      if (reached.current === target) clearInterval(timer.current);
    }, STEP_MS);
  };

  return [height, receive];
}
