import { useState } from 'react';

import { useLoad, type Load } from '@/components/loaded/useLoad';

import { JustDone } from './JustDone';

/**
 * `useLoad` for a page on which the rider takes something: until a later load is on view, its old
 * buttons send nothing a second time. The first `load` holds for good.
 */
export function useDeeds<T>(load: () => Promise<T | undefined>): Load<T> & { justDone: JustDone } {
  const [first] = useState(() => load);
  const { reload: loadAgain, ...loaded } = useLoad(first);
  const [deeds] = useState(() => {
    const justDone = new JustDone(reload);
    async function reload(): Promise<T | undefined> {
      const endLoad = justDone.beginLoad();
      const shown = await loadAgain();
      endLoad(shown !== undefined);
      return shown;
    }
    return { justDone, reload };
  });
  return { ...loaded, ...deeds };
}
