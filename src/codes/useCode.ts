import { useEffect, useState } from 'react';

import { useCloseable } from '@/utils/useCloseable';

import type { CodeScreen } from './CodeScreen';
import { useCodeScreen } from './useCodeScreen';

interface Source {
  open(): void;
  close(): void;
}

/**
 * Ties the object that gets a screen's codes to its component: opens and closes it, and gives what it
 * draws beside what it can do. `make` is asked once.
 */
export function useCode<View extends object, Code extends Source>(
  make: (screen: CodeScreen, draw: (change: Partial<View>) => void) => Code,
  first: View,
): View & Code {
  const screen = useCodeScreen();
  const [view, setView] = useState(first);
  const code = useCloseable(() =>
    make(screen, (change) => setView((current) => ({ ...current, ...change }))),
  );
  useEffect(() => code.open(), [code]);
  return { ...view, ...code };
}
