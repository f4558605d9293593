import type { CharterOrder } from '@/api/charterRecords';

import { failureOf, isRefusal, listOf } from './answers';
import { getDZOrderListApi } from './operations';
import { riderId } from './riderId';

/** All of the rider's orders. */
export async function loadOrders(): Promise<CharterOrder[]> {
  const answer = await getDZOrderListApi({ userid: await riderId() });
  if (isRefusal(answer)) throw failureOf(answer);
  return listOf(answer.data);
}
