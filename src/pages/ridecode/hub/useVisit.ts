import { useState } from 'react';

import { visitOf, type RideCodeParams, type Visit } from './visit';

const none: RideCodeParams = {};

/** Starts anew with new params: the page may be open already when something leads to it. */
export function useVisit(params = none) {
  const [state, setState] = useState({ params, visit: visitOf(params) });
  if (state.params !== params) setState({ params, visit: visitOf(params) });

  const change = (part: Partial<Visit>) =>
    setState((current) => ({ ...current, visit: { ...current.visit, ...part } }));

  return { visit: state.visit, change };
}
