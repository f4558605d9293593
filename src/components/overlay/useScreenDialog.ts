import { useCallback, useEffect, useRef } from 'react';

import { useScreenFocus, useTopCheck } from '@/app/useScreenFocus';
import { useLatest } from '@/utils/latest';

import { showDialog, type Dialog, type DialogHandle } from './dialog';

/**
 * `showDialog` for a screen's own questions: one at a time, none over another screen, and none
 * outlives this one.
 */
export function useScreenDialog(): (dialog: Dialog) => void {
  const shown = useRef<DialogHandle>(undefined);
  const { isOpen } = useLatest();
  const isOnTop = useTopCheck();
  const isAside = !useScreenFocus();
  useEffect(() => shown.current?.setAside(isAside), [isAside]);
  useEffect(() => () => shown.current?.close(), []);
  return useCallback(
    (dialog) => {
      if (!isOpen()) return;
      shown.current?.close();
      shown.current = showDialog(dialog);
      shown.current.setAside(!isOnTop());
    },
    [isOpen, isOnTop],
  );
}
