import { RequestFailure, SUCCESS, type ResponseEnvelope } from './envelope';
import type { Page, Paging } from './page';

// What a call gives

/** What it gives, or nothing where it failed: the request layer has told the rider why. */
export const answerOf = <Answer>(call: Promise<Answer>): Promise<Answer | undefined> =>
  call.catch(() => undefined);

/** Its data. Anything but a success counts as a failure. */
export async function dataOf<Data>(
  call: Promise<ResponseEnvelope<Data>>,
): Promise<Data | null | undefined> {
  const { code, message, data } = await call;
  if (code !== SUCCESS) throw new RequestFailure(message ?? '', code, data);
  return data;
}

/** Its data on success; on a refusal, a failure or an answer without data, `otherwise`. */
export async function dataOr<Data>(
  call: Promise<ResponseEnvelope<Data>>,
  otherwise: Data,
): Promise<Data> {
  try {
    const { code, data } = await call;
    return code === SUCCESS ? (data ?? otherwise) : otherwise;
  } catch {
    return otherwise;
  }
}

/** A server's list, without empty rows. What is no list counts as an empty one. */
export const listIn = <Row>(rows: Row[] | null | undefined): Row[] =>
  Array.isArray(rows) ? rows.filter((row) => row != null) : [];

/** Its rows: none where the answer holds no list, nothing where the call failed. */
export async function rowsOf<Row>(
  call: Promise<ResponseEnvelope<Row[]>>,
): Promise<Row[] | undefined> {
  const success = await successOf(call);
  return success && listIn(success.data);
}

/**
 * The rows of one page; nothing where the call failed. Past the last page the server may repeat
 * rows: there are none by its own `total`.
 */
export async function pageRows<Row>(
  call: Promise<ResponseEnvelope<Page<Row>>>,
  { page, pageSize }: Paging,
): Promise<Row[] | undefined> {
  const data = await dataOr<Page<Row> | undefined>(call, undefined);
  if (!data) return undefined;
  const records = listIn(data.records);
  return Math.ceil((data.total ?? records.length) / pageSize) >= page ? records : [];
}

// Whether it was done

/** The answer, if it says that the server has done it. Not every answer that arrives does. */
export async function successOf<Data>(call: Promise<ResponseEnvelope<Data>>) {
  const answer = await answerOf(call);
  return answer?.code === SUCCESS ? answer : undefined;
}

/**
 * Whether the server said no, so that nothing has happened there. After a time-out, a broken
 * connection or a page in the answer's place, what was ordered or paid may stand all the same.
 */
export const wasRefused = (failure: unknown): boolean =>
  failure instanceof RequestFailure && !!failure.code;

/**
 * How a change on the server has gone.
 *
 * - `refused`: nothing has happened, and the request layer has told why.
 * - `untold`: the same, but telling is left to the caller.
 * - `unclear`: no answer, or a page in its place. The change may have been made.
 */
export type ChangeState = 'made' | 'refused' | 'untold' | 'unclear';

interface Change<Data> {
  state: ChangeState;
  answer?: ResponseEnvelope<Data>;
}

export const changeOf = <Data>(call: Promise<ResponseEnvelope<Data>>): Promise<Change<Data>> =>
  call.then(
    (answer) => {
      if (answer.code === SUCCESS) return { state: 'made', answer };
      return { state: answer.code ? 'untold' : 'unclear', answer };
    },
    (failure: unknown) => ({ state: wasRefused(failure) ? 'refused' : 'unclear' }),
  );

// Why not

/** For a rider: a missing network, the server's own reason, or no more than that it failed. */
export const whyFailed = (failure: unknown): string =>
  (failure instanceof RequestFailure && failure.message) || '加载失败';
