/** How a module tells a failure to an operation that takes a single callback. */
export type FailureAnswer = (message: string) => unknown;

type Callback = (value: unknown) => void;

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/**
 * Hands a result over the way the operation was called: to a success and a failure callback, to a
 * single callback, or as the promise itself.
 */
export function deliver(
  args: unknown[],
  result: Promise<unknown>,
  failureAnswer: FailureAnswer = (message) => message,
): Promise<unknown> {
  const [onSuccess, onFailure] = args.filter((arg) => typeof arg === 'function') as Callback[];
  if (!onSuccess) {
    // Callers that only fire an operation off never look at its result.
    result.catch(() => {});
    return result;
  }
  return result.then(onSuccess, (error: unknown) =>
    onFailure ? onFailure(messageOf(error)) : onSuccess(failureAnswer(messageOf(error))),
  );
}
