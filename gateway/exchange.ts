/** What a server is asked, whether it came through a socket or not. */
export interface Request {
  method: string;
  /** As sent: doubled slashes are part of some addresses. */
  path: string;
  query: URLSearchParams;
  /** By lower-case name. */
  headers: Record<string, string>;
  body: string;
  /** The body as it came through a socket, for files. */
  bytes?: Buffer;
}

/** The parts of an address that a server reads. */
export function readAddress(address: string): Pick<Request, 'path' | 'query'> {
  const [, path = '/', query] = /^(?:https?:\/\/[^/]+)?([^?]*)\??(.*)$/.exec(address) ?? [];
  return { path, query: new URLSearchParams(query) };
}

/** What a plain server is told: the fields of the query and of a form-encoded body. */
export function plainFields({ query, headers, body }: Request): Record<string, string> {
  const isEncoded = headers['content-type']?.startsWith('application/x-www-form-urlencoded');
  return Object.fromEntries([...query, ...new URLSearchParams(isEncoded ? body : '')]);
}

export interface Answer {
  status: number;
  type: string;
  body: string | Uint8Array<ArrayBuffer>;
}

/** Thrown where a connection breaks before an answer has come. */
export class Dropped extends Error {}

export const json = (
  value: unknown,
  replacer?: (key: string, value: unknown) => unknown,
): Answer => ({
  status: 200,
  type: 'application/json;charset=UTF-8',
  body: JSON.stringify(value, replacer),
});

export const text = (body: string, type = 'text/html;charset=UTF-8'): Answer => ({
  status: 200,
  type,
  body,
});
