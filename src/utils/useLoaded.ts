import { useCallback, useState } from 'react';

import { useLatest } from './latest';

/** What `load` gave last, and the way to load again. A load that gives nothing changes nothing. */
export function useLoaded<T>(load: () => Promise<T | undefined>, initial: T): [T, () => void] {
  const [value, setValue] = useState(initial);
  const latest = useLatest();
  const reload = useCallback(() => {
    const counts = latest.begin();
    void load().then((loaded) => {
      if (counts() && loaded !== undefined) setValue(loaded);
    });
  }, [latest, load]);
  return [value, reload];
}
