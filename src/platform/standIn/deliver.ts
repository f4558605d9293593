/** What a module hands over on a failure, where that is not the plain message. */
export type FailureAnswer = (message: string) => unknown;

type Callback = (value: unknown) => void;

const isCallback = (arg: unknown): arg is Callback => typeof arg === 'function';

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/**
 * Hands a result over the way the operation was called: to a success and a failure callback, to a
 * single callback, or as a promise.
 */
export function deliver(
  args: unknown[],
  result: Promise<unknown>,
  failureAnswer?: FailureAnswer,
): Promise<unknown> {
  const [onSuccess, onFailure = onSuccess] = args.filter(isCallback);
  if (onSuccess) {
    return result.then(onSuccess, (error: unknown) => {
      const message = messageOf(error);
      onFailure?.(failureAnswer ? failureAnswer(message) : message);
    });
  }
  const promise = result.catch((error: unknown) => {
    throw failureAnswer ? failureAnswer(messageOf(error)) : error;
  });
  // Callers that only fire an operation off never look at its result.
  promise.catch(() => {});
  return promise;
}
