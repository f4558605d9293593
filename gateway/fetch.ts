import type { Answer, Request } from './exchange';

function toRequest(address: string, { method = 'GET', headers, body }: RequestInit): Request {
  const [, path = '/', query] = /^(?:https?:\/\/[^/]+)?([^?]*)\??(.*)$/.exec(address) ?? [];
  return {
    method,
    path,
    query: new URLSearchParams(query),
    headers: Object.fromEntries(new Headers(headers)),
    body: typeof body === 'string' ? body : '',
  };
}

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
    const answering = handle(toRequest(String(address), init));
    const { status, type, body } = await (init.signal
      ? Promise.race([answering, givenUp(init.signal)])
      : answering);
    return new Response(body, { status, headers: { 'Content-Type': type } });
  };
