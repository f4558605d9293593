import type { ResponseEnvelope } from './envelope';
import { RequestFailure, SUCCESS } from './envelope';
import { apiRequest, type CallOptions } from './request';

export type Endpoint<Body, Data> = (body: Body) => Promise<ResponseEnvelope<Data>>;

type Send = typeof apiRequest.post;

/** Declares the endpoints of one back-end service. Without a body an endpoint sends an empty record. */
export const service =
  (base: string, send: Send = apiRequest.post) =>
  <Body = void, Data = unknown>(path: string, options?: CallOptions): Endpoint<Body, Data> =>
  (body) =>
    send<Data>(base + path, body ?? {}, options);

/** The answer's data on success; on a refusal, a failure or an answer without data, `otherwise`. */
export async function dataOr<Data>(
  answer: Promise<ResponseEnvelope<Data>>,
  otherwise: Data,
): Promise<Data> {
  try {
    const { code, data } = await answer;
    return code === SUCCESS ? (data ?? otherwise) : otherwise;
  } catch {
    return otherwise;
  }
}

/**
 * Whether the server said no, so that nothing has happened there. After a time-out, a broken
 * connection or a page in the answer's place, what was ordered or paid may stand all the same.
 */
export const wasRefused = (failure: unknown): boolean =>
  failure instanceof RequestFailure && !!failure.code;

/** Why a call has brought nothing, for a rider: a missing network, the server's own reason, or none. */
export const whyFailed = (failure: unknown): string =>
  (failure instanceof RequestFailure && failure.message) || '加载失败';

/** A server's list, without empty rows. What is no list counts as an empty one. */
export const listIn = <Row>(rows: Row[] | null | undefined): Row[] =>
  Array.isArray(rows) ? rows.filter((row) => row != null) : [];

/** The rows of an answer: none where it holds no list, nothing where the call failed. */
export async function rowsOf<Row>(
  answer: Promise<ResponseEnvelope<Row[]>>,
): Promise<Row[] | undefined> {
  const success = await successOf(answer);
  return success && listIn(success.data);
}

/** What a call gives, or nothing where it failed: the request layer has told the rider why. */
export const answerOf = <Answer>(call: Promise<Answer>): Promise<Answer | undefined> =>
  call.catch(() => undefined);

/** The answer, if it says that the server has done it. Not every answer that arrives does. */
export async function successOf<Data>(call: Promise<ResponseEnvelope<Data>>) {
  const answer = await answerOf(call);
  return answer?.code === SUCCESS ? answer : undefined;
}
