import { RequestFailure, type ResponseEnvelope } from '@/api/envelope';
import { store } from '@/app/store';

const REFUSED = ['1000', '1003', '1005'];

/**
 * A call that carries the custom-bus service's own token. One that the service refuses is deleted, so
 * that the next visit asks for a fresh one.
 */
export async function inCustoSession<Data>(
  call: () => Promise<ResponseEnvelope<Data>>,
): Promise<ResponseEnvelope<Data>> {
  const sent = await store.get('custoToken');
  const look = async (code: string) => {
    if (!sent || !REFUSED.includes(String(Number(code)))) return;
    if ((await store.get('custoToken')) === sent) await store.delete('custoToken');
  };
  try {
    const answer = await call();
    await look(answer.code);
    return answer;
  } catch (failure) {
    if (failure instanceof RequestFailure) await look(failure.code);
    throw failure;
  }
}
