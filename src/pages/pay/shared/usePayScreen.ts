import { useEffect, useState } from 'react';

import { useScreenFocus } from '@/app/useScreenFocus';
import { usePayApps } from '@/platform/payApps';

import { PayScreen } from './PayScreen';

/** The life of the screen that the component belongs to. */
export function usePayScreen(): PayScreen {
  const apps = usePayApps();
  const [screen] = useState(() => new PayScreen(apps));
  const inFront = useScreenFocus();
  useEffect(() => screen.setInFront(inFront), [inFront, screen]);
  useEffect(() => () => screen.close(), [screen]);
  return screen;
}

/** How steps tell their screen what has changed. */
export type Draw<View> = (change: Partial<View>) => void;

/** Makes a screen's steps, once, and opens them. Gives what they have drawn so far. */
export function useSteps<View, Steps extends { open(): void }>(
  make: (screen: PayScreen, draw: Draw<View>) => Steps,
  first: View,
): [View, Steps] {
  const screen = usePayScreen();
  const [view, setView] = useState(first);
  const [steps] = useState(() =>
    make(screen, (change) => setView((before) => ({ ...before, ...change }))),
  );
  useEffect(() => steps.open(), [steps]);
  return [view, steps];
}
