import { useEffect, useState } from 'react';

import { useScreenFocus } from '@/app/useScreenFocus';

import { CodeScreen } from './CodeScreen';

/** The dialogs and the progress of the screen that the component belongs to. */
export function useCodeScreen(): CodeScreen {
  const [screen] = useState(() => new CodeScreen());
  const inFront = useScreenFocus();
  useEffect(() => {
    if (!inFront) return;
    screen.enter();
    return screen.leave;
  }, [inFront, screen]);
  return screen;
}
