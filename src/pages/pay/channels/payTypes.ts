import { getCardType } from '@/api/card';
import { answerOf } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import type { PayType } from '@/api/payRecords';
import { store } from '@/app/store';

/** The kinds of bus channel that the rider has or may open; nothing where the call failed. */
export async function askPayTypes(): Promise<PayType[] | undefined> {
  const rider = await store.get('userInfo');
  const answer = rider && (await answerOf(getCardType({ phone: rider.loginName })));
  if (!answer) return undefined;
  return (answer.code === SUCCESS && answer.data) || [];
}
