/*
 * Checks how `deliver` hands over a result: to callbacks, failure first, or as a promise. `told`
 * records what each listener heard, so an expectation shows who was called and also who wasn't.
 */
import { deliver, ERROR_FIRST, type FailureAnswer } from './deliver';

/**
 * A function, so that each use gets a fresh rejection and none waits unhandled.
 */
const failed = () => Promise.reject(new Error('40003'));
const asRecord: FailureAnswer = (message) => ({ code: message });

/** What reaches the success and the failure callback. */
async function told(result: Promise<unknown>, callbacks: 1 | 2, form?: FailureAnswer) {
  // There are two lists even for one callback; the second then stays empty.
  const heard: unknown[][] = [[], []];
  const listeners = heard
    .slice(0, callbacks)
    .map((values) => (value: unknown) => values.push(value));
  // The argument in front has to be passed over: callbacks are found by their type, not their
  // place.
  await deliver(['argument', ...listeners], result, form);
  return heard;
}

it('hands a success to the first callback', async () => {
  expect(await told(Promise.resolve(5), 1)).toEqual([[5], []]);
  expect(await told(Promise.resolve(5), 2)).toEqual([[5], []]);
});

it('hands a failure to the last callback, in the form that the module has for it', async () => {
  expect(await told(failed(), 2)).toEqual([[], ['40003']]);
  expect(await told(failed(), 2, asRecord)).toEqual([[], [{ code: '40003' }]]);
  // A single callback is the first and the last at once, so it hears the failure too.
  expect(await told(failed(), 1, asRecord)).toEqual([[{ code: '40003' }], []]);
});

it('puts the failure before the answer for modules that do', async () => {
  const callback = jest.fn();
  await deliver([callback], Promise.resolve(5), ERROR_FIRST);
  await deliver([callback], failed(), ERROR_FIRST);
  expect(callback.mock.calls).toEqual([[null, 5], ['40003']]);
});

it('is a promise for callers without a callback', async () => {
  await expect(deliver([], Promise.resolve(5))).resolves.toBe(5);
  await expect(deliver([], failed())).rejects.toThrow('40003');
  // With a form the promise rejects with the bare record, not with an `Error`.
  await expect(deliver([], failed(), asRecord)).rejects.toEqual({ code: '40003' });
});
