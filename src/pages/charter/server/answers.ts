import { listIn } from '@/api/answers';
import type { CharterAnswer } from '@/api/charterRecords';
import { RequestFailure } from '@/api/envelope';
import { sameCode } from '@/api/numeric';
import { toastUtil } from '@/components/overlay/toast';

import { CHARTER_FAILURE } from './client';

const REFUSED = '500';

export const isRefusal = ({ code }: CharterAnswer): boolean => sameCode(code, REFUSED);

/** For an answer that doesn't hold what was asked for. Only a refusal says that nothing was done. */
export const failureOf = (answer: CharterAnswer): RequestFailure =>
  new RequestFailure(String(answer.msg || CHARTER_FAILURE), isRefusal(answer) ? REFUSED : '');

/** The answer's data, without which there is nothing to show. */
export function needed<Data>(answer: CharterAnswer<Data>): Data {
  if (isRefusal(answer) || answer.data == null) throw failureOf(answer);
  return answer.data;
}

/** The rows of an answer: a refusal is no empty list. */
export function rowsIn<Row>(answer: CharterAnswer<Row[]>): Row[] {
  if (isRefusal(answer)) throw failureOf(answer);
  return listIn(answer.data);
}

/** This server's failures are told by whoever asked. */
export const tellFailure = (failure: unknown): undefined =>
  toastUtil.reason(
    failure instanceof RequestFailure ? failure : new RequestFailure(CHARTER_FAILURE),
  );

/** The server's own word on a change, whether it was made or not. */
export function tellMessage({ msg }: CharterAnswer): void {
  if (msg) toastUtil.done(String(msg));
}
