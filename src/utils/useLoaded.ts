import { useCallback, useState } from 'react';

import { useLatest } from './latest';

/**
 * What `load` gave last, the way to load again, and the way to overrule the loads under way with
 * what is known better. A load that gives nothing changes nothing.
 */
export function useLoaded<T>(
  load: () => Promise<T | undefined>,
  initial: T,
): [T, () => void, (known: T) => void] {
  const [value, setValue] = useState(initial);
  const latest = useLatest();
  const reload = useCallback(() => {
    const counts = latest.begin();
    void load().then((loaded) => {
      if (counts() && loaded !== undefined) setValue(loaded);
    });
  }, [latest, load]);
  const overrule = useCallback(
    (known: T) => {
      latest.cancel();
      setValue(known);
    },
    [latest],
  );
  return [value, reload, overrule];
}
