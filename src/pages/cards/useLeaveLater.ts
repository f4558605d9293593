import { useEffect, useState } from 'react';

import { routerHelper } from '@/app/navigation/routerHelper';
import { useScreenFocus } from '@/app/useScreenFocus';
import { pause } from '@/utils/pause';

/**
 * Closes this screen after a pause, and never another one: not if the rider has left meanwhile, and
 * from under another screen only once it is back on top.
 */
export function useLeaveLater(): (ms: number) => Promise<void> {
  const [isDue, setDue] = useState(false);
  const isOnTop = useScreenFocus();
  useEffect(() => {
    if (isDue && isOnTop) routerHelper.goBack();
  }, [isDue, isOnTop]);
  return (ms) => pause(ms).then(() => setDue(true));
}
