import { RequestFailure } from '@/api/envelope';
import type { Numeric } from '@/api/numeric';
import { store } from '@/app/store';

import { isEmpty } from './isEmpty';

/** For what anyone may ask. The server trusts this id, so it is never taken from a route's params. */
export async function riderIdIfAny(): Promise<Numeric | undefined> {
  const id = await store.get('userId');
  return id === null || isEmpty(id) ? undefined : id;
}

/** For what is the rider's own: without a session the request is never made. */
export async function riderId(): Promise<Numeric> {
  const id = await riderIdIfAny();
  if (id === undefined) throw new RequestFailure('请先登录');
  return id;
}
