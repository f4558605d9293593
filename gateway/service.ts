import type { Payments } from './Payments';
import type { Rider, Riders } from './Riders';
import type { Uploads } from './Uploads';

/** A call's own body. Numbers often come as texts. */
export type Fields = Readonly<Record<string, unknown>>;

/** One call of an endpoint, with the state of its gateway. */
export interface Call {
  data: Fields;
  headers: Readonly<Record<string, string>>;
  /** Whose session the call carries. Reading it refuses a call without one. */
  readonly rider: Rider;
  riders: Riders;
  payments: Payments;
  uploads: Uploads;
  /** Milliseconds since 1970. */
  now: number;
}

/** The state of a gateway, for servers that are not asked in its envelope. */
export type World = Pick<Call, 'riders' | 'payments' | 'uploads' | 'now'>;

/** Gives the answer's data, or throws a Refusal. */
export type Endpoint = (call: Call) => unknown;

/** The endpoints of one back-end service by their path below its address. */
export type Service = Record<string, Endpoint>;

/** For endpoints that accept what they are told and answer nothing. */
export const accept: Endpoint = () => undefined;
