import { useEffect, useEffectEvent, useRef } from 'react';

import { useScreenFocus } from './useScreenFocus';

/** Calls the newest `listener` each time the screen comes back into view; its first showing is none. */
export function useReturn(listener: () => void): void {
  const inView = useScreenFocus();
  const wasCovered = useRef(false);
  const onReturn = useEffectEvent(listener);
  useEffect(() => {
    if (inView && wasCovered.current) onReturn();
    wasCovered.current = !inView;
  }, [inView]);
}
