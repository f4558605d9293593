import { createContext, useContext, useEffect } from 'react';

/** What a card has to know of the page around it. */
export const AroundCards = createContext({
  /** How far down from the top of the cards' area nothing ever lies over a code. */
  room: 0,
  /** Brings the top of the page into view. */
  scrollUp: () => {},
});

/** For a card that comes in the place of a longer one, which the rider may have scrolled. */
export function useScrollUp(): void {
  const { scrollUp } = useContext(AroundCards);
  useEffect(scrollUp, [scrollUp]);
}
