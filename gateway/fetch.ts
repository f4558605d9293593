/*
 * Lets code written for `fetch` talk to a gateway in process: the arguments become a `Request`,
 * the handler answers it, and the answer is wrapped in a `Response`.
 */
import { readAddress, type Answer, type Request } from './exchange';

/**
 * A body that is not a string reaches the handler as an empty one.
 */
const toRequest = (address: string, { method = 'GET', headers, body }: RequestInit): Request => ({
  ...readAddress(address),
  method,
  headers: Object.fromEntries(new Headers(headers)),
  body: typeof body === 'string' ? body : '',
});

/** Rejects once the caller gives up. */
const givenUp = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => {
    const abort = () => reject(new DOMException('Aborted', 'AbortError'));
    if (signal.aborted) abort();
    signal.addEventListener('abort', abort);
  });

/** A `fetch` that a gateway answers without a socket. */
export const fetchFrom =
  (handle: (request: Request) => Promise<Answer>) =>
  async (address: RequestInfo | URL, init: RequestInit = {}): Promise<Response> => {
    // The handler has started before the race, so giving up rejects the caller's promise but does
    // not stop the handler's work.
    const answering = handle(toRequest(String(address), init));
    const { status, type, body } = await (init.signal
      ? Promise.race([answering, givenUp(init.signal)])
      : answering);
    return new Response(body, { status, headers: { 'Content-Type': type } });
  };
