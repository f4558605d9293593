import type { CharterAnswer } from '@/api/charterRecords';
import { RequestFailure } from '@/api/envelope';
import { sameCode } from '@/api/numeric';
import { toastUtil } from '@/components/overlay/toast';

import { CHARTER_FAILURE } from './client';

export const isRefusal = ({ code }: CharterAnswer): boolean => sameCode(code, 500);

/** For an answer that doesn't hold what was asked for. */
export const failureOf = ({ msg }: CharterAnswer): RequestFailure =>
  new RequestFailure(String(msg || CHARTER_FAILURE));

export const listOf = <Item>(list: Item[] | null | undefined): Item[] =>
  Array.isArray(list) ? list.filter(Boolean) : [];

export const tellFailure = (failure: unknown): void =>
  toastUtil.message(failure instanceof RequestFailure ? failure.message : CHARTER_FAILURE);

/** The server's own word on a change, whether it was made or not. */
export function tellMessage({ msg }: CharterAnswer): void {
  if (msg) toastUtil.message(String(msg));
}
