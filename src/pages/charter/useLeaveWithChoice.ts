import { useRef } from 'react';

import { routerHelper } from '@/app/navigation/routerHelper';

/** Reports a choice and goes back, once: a second tap would close the screen below, too. */
export function useLeaveWithChoice(): (report: () => void) => void {
  const hasLeft = useRef(false);
  return (report) => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    report();
    routerHelper.goBack();
  };
}
