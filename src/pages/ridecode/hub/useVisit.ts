import { useState } from 'react';

import type { Numeric } from '@/api/numeric';
import type { CustomBusOrder } from '@/api/services';

/** An order whose code the custom-bus pages ask for. */
export type HandedOrder = Pick<CustomBusOrder, 'orderNo'> & Partial<CustomBusOrder>;

export interface RideCodeParams {
  /** 0 to 4; it rules out the next two. */
  activeTab?: number;
  tabActiveIndex?: number;
  /** The ticket account to use, with `tabActiveIndex` 3. */
  cardNo?: string;
  orderData?: HandedOrder;
  /** Leads on to this city's codes once the rider has authorised the app. */
  defaultCity?: Numeric;
}

/** The tabs in the order in which the params count them. */
const names = ['bus', 'metro', 'customBus', 'tickets', 'district'] as const;

export type TabName = (typeof names)[number];

/** What the rider looks at, and what the opener of the page wanted and has not got yet. */
export interface Visit {
  tab: TabName;
  cardNo?: string;
  order?: HandedOrder;
}

export function visitOf({ activeTab, tabActiveIndex, cardNo, orderData }: RideCodeParams): Visit {
  return {
    tab: names[activeTab || tabActiveIndex || 0] ?? 'bus',
    cardNo: !activeTab && tabActiveIndex ? cardNo : undefined,
    order: orderData?.orderNo ? orderData : undefined,
  };
}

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
