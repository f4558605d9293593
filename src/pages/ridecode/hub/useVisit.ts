import { useState } from 'react';

import { visitOf, type RideCodeParams, type Visit } from './visit';

const none: RideCodeParams = {};

/**
 * Starts anew with new params: the page may be open already when something leads to it. `opening`
 * counts how often that was.
 */
export function useVisit(params = none) {
  const [state, setState] = useState({ params, opening: 1, visit: visitOf(params) });
  if (state.params !== params) {
    setState({ params, opening: state.opening + 1, visit: visitOf(params) });
  }

  const change = (part: Partial<Visit>) =>
    setState((current) => ({ ...current, visit: { ...current.visit, ...part } }));

  return { visit: state.visit, opening: state.opening, change };
}
