/** An endpoint throws this to answer with a code other than success. */
export class Refusal extends Error {
  constructor(
    readonly code: string,
    message: string,
    readonly data?: unknown,
  ) {
    super(message);
  }
}

/** A fault of the app, not of the rider: the envelope is wrong, or the address unknown. */
export class Fault extends Refusal {}

export const MALFORMED = '4400';
export const UNKNOWN_PATH = '4404';
export const NOT_LOGGED_IN = '1000';
export const UNKNOWN_SESSION = '1003';
