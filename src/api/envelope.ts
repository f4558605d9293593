/** The gateway's answer. "9000" is success, which may come without data too. */
export interface ResponseEnvelope<Data = unknown> {
  code: string;
  message?: string | null;
  data?: Data | null;
}

export const SUCCESS = '9000';

/** The account still lacks a phone number. Callers get this answer as they get a success. */
export const PHONE_NOT_BOUND = '6006';

/** The session has ended: the login page opens by itself then. */
export const SESSION_ENDED = ['1000', '1003', '1005'];

/** Why a call failed: the gateway's refusal, or no answer at all (then without a code). */
export class RequestFailure extends Error {
  constructor(
    message: string,
    readonly code = '',
    readonly data?: unknown,
  ) {
    super(message);
    this.name = 'RequestFailure';
  }
}
