import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';

import { useCloseable } from '@/utils/useCloseable';

import { ScreenLife } from './ScreenLife';
import { useScreenFocus } from './useScreenFocus';

/** The life of the screen that the component belongs to. */
export function useScreenLife(): ScreenLife {
  const navigation = useContext(NavigationContext);
  const screen = useCloseable(() => new ScreenLife(() => navigation?.isFocused() ?? true));
  const inFront = useScreenFocus();
  useEffect(() => screen.setInFront(inFront), [inFront, screen]);
  return screen;
}

/** How steps tell their screen what has changed. */
export type Draw<View> = (change: Partial<View>) => void;

/** Makes a screen's steps, once, and opens them. Gives what they have drawn so far. */
export function useSteps<View, Steps extends { open(): void }>(
  make: (screen: ScreenLife, draw: Draw<View>) => Steps,
  first: View,
): [View, Steps] {
  const screen = useScreenLife();
  const [view, setView] = useState(first);
  const [steps] = useState(() =>
    make(screen, (change) => setView((before) => ({ ...before, ...change }))),
  );
  useEffect(() => steps.open(), [steps]);
  return [view, steps];
}
