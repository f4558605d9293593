import { createContext } from 'react';

/** How far down from the top of the cards' area nothing ever lies over a code. */
export const CodeRoom = createContext(0);
