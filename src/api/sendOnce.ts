import { store } from '@/app/store';

import { wasRefused } from './answers';

/** So often the server may fail to say whether it stands, before the rider gets through all the same. */
const MOST_SILENCES = 2;

/**
 * For what should not reach the server twice. After a try without an answer, the rider's next one with
 * the same content first asks whether it stands there. Make it outside of the screen, which may close
 * meanwhile: a `send` that then never ends leaves the question open.
 *
 * It forgets with the app, and gives in to a server that can't say. What costs money goes through
 * `payOnce`.
 */
export function sendOnce<Done>() {
  /** What may stand on the server, and how often that has been asked in vain. */
  const unclear = new Map<string, number>();

  async function earlier(key: string, find: () => Promise<Done | undefined>) {
    const silences = unclear.get(key);
    if (silences === undefined) return undefined;
    try {
      return await find();
    } catch (failure) {
      if (silences >= MOST_SILENCES) return undefined;
      unclear.set(key, silences + 1);
      throw failure;
    }
  }

  /**
   * Rejects where either call fails. `find` gives nothing where it doesn't stand. `isAgain`: the last
   * try had no answer, and may still be on its way.
   */
  return async (
    content: unknown,
    send: (isAgain: boolean) => Promise<Done>,
    find: () => Promise<Done | undefined>,
  ): Promise<Done> => {
    const key = JSON.stringify([await store.get('userId'), content]);
    let done = await earlier(key, find);
    if (done === undefined) {
      const isAgain = unclear.has(key);
      unclear.set(key, 0);
      try {
        done = await send(isAgain);
      } catch (failure) {
        if (wasRefused(failure)) unclear.delete(key);
        throw failure;
      }
    }
    unclear.delete(key);
    return done;
  };
}
