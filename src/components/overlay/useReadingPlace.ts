import { useCallback, useEffect, useRef } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

import { useEvent } from '@/app/useEvent';

import type { Control } from './NoteUse';

/**
 * Native views follow React's by a frame or two, and a level that is still wholly transparent gets
 * no focus.
 */
const SETTLED_MS = 100;

interface Options {
  covered: boolean;
  isAside?: boolean;
}

/**
 * Sends a screen reader to `start` when the level opens, and back to the control used last when what
 * lay over it has gone. Phones don't tell where the reader is; it was there when it used the control.
 */
export function useReadingPlace({ covered, isAside }: Options) {
  const start = useRef<View>(null);
  const used = useRef<Control>(undefined);
  const noteUse = useCallback((control: Control) => void (used.current = control), []);

  // The control lives on where another screen covers its own.
  useEvent('stackChanged', () => (used.current = undefined));

  useEffect(() => {
    if (isAside) used.current = undefined;
    if (covered || isAside) return;
    const timer = setTimeout(() => {
      const place = used.current?.current ?? start.current;
      if (place) AccessibilityInfo.sendAccessibilityEvent(place, 'focus');
    }, SETTLED_MS);
    return () => clearTimeout(timer);
  }, [covered, isAside]);

  return { start, noteUse };
}
