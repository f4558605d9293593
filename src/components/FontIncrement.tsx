/*
 * Copies a setting from `myConfig` into React state and hands it down by context, so that its
 * readers render again when the change event comes.
 */
import { createContext, useState, type PropsWithChildren } from 'react';

import { myConfig } from '@/app/config';
import { useEvent } from '@/app/useEvent';

/** Points that the rider's font setting adds to every text. */
export const FontIncrement = createContext(0);

export function FontIncrementProvider({ children }: PropsWithChildren) {
  const [increment, setIncrement] = useState(myConfig.ADD_FONT_SISE);
  useEvent('CHANGE_FONT_SIZE', () => setIncrement(myConfig.ADD_FONT_SISE));
  return <FontIncrement value={increment}>{children}</FontIncrement>;
}
