import type { Payments } from '../Payments';

import type { Customer } from './Customer';

/** One request, with the state of the server. */
export interface CharterCall {
  fields: Record<string, string | undefined>;
  /** The one whose id the request carries. Reading it refuses a request without one. */
  readonly customer: Customer;
  everyone: Customer[];
  payments: Payments;
  now: number;
  newId: () => number;
}

/** Each gives the answer's `data` and `msg`, or throws a Refusal. */
export type Operations = Record<string, (call: CharterCall) => { data?: unknown; msg?: string }>;
