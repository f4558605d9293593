import { useEffect, useState } from 'react';

import { useScreenFocus } from '@/app/useScreenFocus';
import { useCloseable } from '@/utils/useCloseable';

import { CodeScreen } from './CodeScreen';

/** Gets the codes of a screen. */
export interface CodeSteps {
  open(): void;
  close(): void;
}

/** The dialogs and the progress of the screen that the component belongs to. */
function useCodeScreen(): CodeScreen {
  const [screen] = useState(() => new CodeScreen());
  const inFront = useScreenFocus();
  useEffect(() => {
    if (!inFront) return;
    screen.enter();
    return screen.leave;
  }, [inFront, screen]);
  return screen;
}

/**
 * Ties the object that gets a screen's codes to its component: opens and closes it, and gives what it
 * draws beside what it can do. `make` is asked once.
 */
export function useCode<View extends object, Steps extends CodeSteps>(
  make: (screen: CodeScreen, draw: (change: Partial<View>) => void) => Steps,
  first: View,
): View & Steps {
  const screen = useCodeScreen();
  const [view, setView] = useState(first);
  const code = useCloseable(() =>
    make(screen, (change) => setView((current) => ({ ...current, ...change }))),
  );
  useEffect(() => code.open(), [code]);
  return { ...view, ...code };
}
