import { useContext, type PropsWithChildren } from 'react';

import { FontIncrement } from '@/components/FontIncrement';

/** Beyond it a month in a quarter of the screen would break in two. */
const MOST = 2;

/** Texts in columns grow with the rider's font setting only as far as there is room. */
export function SideBySide({ children }: PropsWithChildren) {
  const increment = useContext(FontIncrement);
  return <FontIncrement value={Math.min(increment, MOST)}>{children}</FontIncrement>;
}
