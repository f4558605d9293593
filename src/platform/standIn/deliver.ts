/** What a module hands over on a failure, where that is not the plain message. */
export type FailureAnswer = (message: string) => unknown;

/** For a module whose one callback takes the failure first, and the answer after it. */
export const ERROR_FIRST = 'errorFirst';

export type FailureForm = FailureAnswer | typeof ERROR_FIRST;

type Callback = (...values: unknown[]) => void;

const isCallback = (arg: unknown): arg is Callback => typeof arg === 'function';

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

const deliverErrorFirst = (result: Promise<unknown>, done: Callback = () => {}) =>
  result.then(
    (answer) => done(null, answer),
    (error: unknown) => done(messageOf(error)),
  );

/**
 * Hands a result over the way the operation was called: to a success and a failure callback, to a
 * single callback, or as a promise.
 */
export function deliver(
  args: unknown[],
  result: Promise<unknown>,
  form?: FailureForm,
): Promise<unknown> {
  const [onSuccess, onFailure = onSuccess] = args.filter(isCallback);
  if (form === ERROR_FIRST) return deliverErrorFirst(result, onSuccess);
  if (onSuccess) {
    return result.then(onSuccess, (error: unknown) => {
      const message = messageOf(error);
      onFailure?.(form ? form(message) : message);
    });
  }
  const promise = result.catch((error: unknown) => {
    throw form ? form(messageOf(error)) : error;
  });
  // Callers that only fire an operation off never look at its result.
  promise.catch(() => {});
  return promise;
}
