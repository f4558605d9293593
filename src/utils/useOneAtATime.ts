import { useCallback, useRef } from 'react';

type Work = () => void | Promise<void>;

/** Runs what it is given, unless something of it is still under way. */
export function useOneAtATime(): (work: Work) => Promise<void> {
  const busy = useRef(false);
  return useCallback(async (work) => {
    if (busy.current) return;
    busy.current = true;
    try {
      await work();
    } finally {
      busy.current = false;
    }
  }, []);
}
