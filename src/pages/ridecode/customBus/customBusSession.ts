import { dataOr } from '@/api/endpoint';
import { RequestFailure, SESSION_ENDED, type ResponseEnvelope } from '@/api/envelope';
import { sameCode } from '@/api/numeric';
import type { custoAuthCheck } from '@/api/services';
import { store } from '@/app/store';
import { AppSystemId } from '@/utils/enums';

/**
 * Makes sure of a token for the custom-bus service, which has sessions of its own. `logIn` is asked
 * for one where none is stored; it is not kept when it comes too late to count.
 */
export async function openCustomBusSession(
  logIn: typeof custoAuthCheck,
  counts: () => boolean,
): Promise<boolean> {
  if (await store.get('custoToken')) return true;
  const rider = await store.get('userInfo');
  const login = { loginName: rider?.loginName ?? '', systemId: AppSystemId.定制公交 };
  const session = await dataOr(logIn(login), null);
  if (!session?.token || !counts()) return false;
  await store.save('custoToken', session.token);
  return true;
}

/**
 * A call that carries the custom-bus service's own token. One that the service refuses is deleted, so
 * that the next visit asks for a fresh one.
 */
export async function inCustomBusSession<Data>(
  call: () => Promise<ResponseEnvelope<Data>>,
): Promise<ResponseEnvelope<Data>> {
  const sent = await store.get('custoToken');
  const look = async (code: string) => {
    if (!sent || !SESSION_ENDED.some((refusal) => sameCode(refusal, code))) return;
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
