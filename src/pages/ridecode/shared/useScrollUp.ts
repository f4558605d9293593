import { createContext, useContext, useEffect } from 'react';

/** Brings the top of the page into view. */
export const ScrollUp = createContext(() => {});

/** For a card that comes in the place of a longer one, which the rider may have scrolled. */
export function useScrollUp(): void {
  const scrollUp = useContext(ScrollUp);
  useEffect(scrollUp, [scrollUp]);
}
