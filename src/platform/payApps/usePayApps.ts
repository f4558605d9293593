import { useMemo } from 'react';

import { useClosing } from '@/utils/useClosing';

import type { PayApps } from './PayApp';
import { payInApp, signInApp } from './payInApp';

/** The pay apps for one screen: what is under way when it closes is dropped. */
export function usePayApps(): PayApps {
  const closing = useClosing();
  return useMemo(
    () => ({
      pay: (order, onTaken) => payInApp(order, closing, onTaken),
      sign: (agreement, onTaken) => signInApp(agreement, closing, onTaken),
    }),
    [closing],
  );
}
