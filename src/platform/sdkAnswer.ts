/** A call of the metro or district bridge as a promise: nothing where the bridge told a failure. */
export const sdkAnswer = <Answer>(
  call: (done: (answer: Answer) => void, failed: () => void) => void,
): Promise<Answer | undefined> => new Promise((resolve) => call(resolve, () => resolve(undefined)));
