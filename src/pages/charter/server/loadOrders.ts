import type { CharterOrder } from '@/api/charterRecords';

import { rowsIn } from './answers';
import { getDZOrderListApi } from './operations';
import { riderId } from './riderId';

/** All of the rider's orders. */
export const loadOrders = async (): Promise<CharterOrder[]> =>
  rowsIn(await getDZOrderListApi({ userid: await riderId() }));
