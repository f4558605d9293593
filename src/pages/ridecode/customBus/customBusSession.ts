import { dataOf, dataOr } from '@/api/answers';
import { RequestFailure, SESSION_ENDED, type ResponseEnvelope } from '@/api/envelope';
import { sameCode } from '@/api/numeric';
import type { custoAuthCheck } from '@/api/services';
import { store } from '@/app/store';
import { AppSystemId } from '@/utils/enums';

const isRefusedSession = (failure: unknown) =>
  failure instanceof RequestFailure && SESSION_ENDED.some((code) => sameCode(code, failure.code));

/**
 * Asks the custom-bus service, which has sessions of its own. `logIn` gets a token where none is
 * stored, and once more where the service no longer accepts it. One that comes too late to count is
 * not kept.
 */
export function customBusSession(logIn: typeof custoAuthCheck, isCurrent: () => boolean) {
  async function open(): Promise<void> {
    if (await store.get('custoToken')) return;
    const rider = await store.get('userInfo');
    const login = { loginName: rider?.loginName ?? '', systemId: AppSystemId.定制公交 };
    const session = await dataOr(logIn(login), null);
    if (!session?.token || !isCurrent()) throw new RequestFailure('');
    await store.save('custoToken', session.token);
  }

  /** Another screen may have renewed it meanwhile. */
  async function drop(token: string | null): Promise<void> {
    if ((await store.get('custoToken')) === token) await store.delete('custoToken');
  }

  return async function ask<Data>(
    call: () => Promise<ResponseEnvelope<Data>>,
    mayRenew = true,
  ): Promise<Data | null | undefined> {
    await open();
    const token = await store.get('custoToken');
    try {
      return await dataOf(call());
    } catch (failure) {
      if (!isRefusedSession(failure)) throw failure;
      await drop(token);
      if (!mayRenew || !isCurrent()) throw failure;
      return ask(call, false);
    }
  };
}
