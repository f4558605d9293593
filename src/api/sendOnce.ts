import { wasRefused } from './endpoint';

/**
 * For what must not reach the server twice. After a try without an answer, the next one with the same
 * content first asks whether it stands there. Make it outside of the screen, which may close meanwhile:
 * a `send` that then never ends leaves the question open.
 */
export function sendOnce<Done>() {
  let unclear: string | undefined;

  /** Rejects where either call fails. `find` gives nothing where it doesn't stand. */
  return async (
    content: unknown,
    send: () => Promise<Done>,
    find: () => Promise<Done | undefined>,
  ): Promise<Done> => {
    const text = JSON.stringify(content);
    let done = text === unclear ? await find() : undefined;
    unclear = text;
    try {
      done ??= await send();
    } catch (failure) {
      if (wasRefused(failure)) unclear = undefined;
      throw failure;
    }
    unclear = undefined;
    return done;
  };
}
