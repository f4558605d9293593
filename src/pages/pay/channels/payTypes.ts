import { getCardType } from '@/api/card';
import { rowsOf } from '@/api/endpoint';
import type { PayType } from '@/api/payRecords';
import { store } from '@/app/store';

/** The kinds of bus channel that the rider has or may open; nothing where the call failed. */
export async function askPayTypes(): Promise<PayType[] | undefined> {
  const rider = await store.get('userInfo');
  return rider ? rowsOf(getCardType({ phone: rider.loginName })) : undefined;
}
