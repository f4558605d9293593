import { useCallback, useEffect, useRef } from 'react';

import { showDialog, type Dialog, type DialogHandle } from './dialog';

/** `showDialog` for a screen's own questions: one at a time, and none outlives the screen. */
export function useScreenDialog(): (dialog: Dialog) => void {
  const shown = useRef<DialogHandle>(undefined);
  useEffect(() => () => shown.current?.close(), []);
  return useCallback((dialog) => {
    shown.current?.close();
    shown.current = showDialog(dialog);
  }, []);
}
