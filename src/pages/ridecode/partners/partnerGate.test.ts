/*
 * Tests `partnerGate` with checks that the test answers by hand, in whatever order it likes.
 * `scripted` opens the gate at once, which makes that check number 1, and `seen` gathers the
 * states that are drawn. The 'loading' in which a gate starts is not drawn, so `seen` begins with
 * the first change.
 */
import { store } from '@/app/store';

import { partnerGate, type GateCalls, type GateState } from './partnerGate';

type Answer = 'open' | 'unsigned' | undefined;

const settle = () => new Promise(setImmediate);

/** A gate whose checks are answered by number, in any order. */
function scripted(calls: Omit<GateCalls, 'check'> = {}) {
  const checks: { answer: (answer: Answer) => void; fail: () => void }[] = [];
  const seen: GateState[] = [];
  const check = () =>
    new Promise<Answer>((answer, reject) => {
      checks.push({ answer, fail: () => reject(new Error('系统繁忙')) });
    });
  const gate = partnerGate({ check, ...calls }, ({ state }) => seen.push(state));
  gate.open();
  return {
    gate,
    checks,
    seen,
    // Numbers count from 1, so `answer(2, 'open')` settles `checks[1]`. The `settle` after it lets
    // the gate take its pending steps before the test goes on.
    answer: (number: number, answer: Answer) => (checks[number - 1]!.answer(answer), settle()),
    fail: (number: number) => (checks[number - 1]!.fail(), settle()),
  };
}

beforeEach(() => store.save('token', 't-1'));

test('an older check never overrules a newer one, and none counts after the end', async () => {
  const { gate, seen, answer } = scripted();
  await gate.comeBack();
  await answer(2, 'open');
  // Check 2 is the current one by now, so this 'unsigned' is dropped.
  await answer(1, 'unsigned');
  await gate.comeBack();
  gate.close();
  await answer(3, 'unsigned');
  expect(seen).toEqual(['open']);
});

test('a failed check is told and can be tried again, and takes nothing away', async () => {
  const tell = jest.fn();
  const { gate, seen, answer, fail } = scripted({ tell });
  await fail(1);
  gate.retry();
  await answer(2, 'open');
  await gate.comeBack();
  // The state is 'open' here, so the failure is told but not drawn: only 'loading' turns into
  // 'failed'.
  await fail(3);
  expect(seen).toEqual(['failed', 'loading', 'open']);
  expect(tell).toHaveBeenCalledTimes(2);
});

test('the waiting also ends where the failure or the refusal has been told already', async () => {
  const { gate, seen, answer, fail } = scripted();
  await fail(1);
  gate.retry();
  await answer(2, undefined);
  expect(seen).toEqual(['failed', 'loading', 'failed']);
});

test('a return asks again only a rider who may have signed', async () => {
  // The first return gets false and starts no check; the second gets true and starts check 2.
  const mayHaveSigned = jest.fn().mockResolvedValueOnce(false).mockResolvedValue(true);
  const { gate, checks, fail } = scripted({ mayHaveSigned });
  await fail(1);
  await gate.comeBack();
  expect(checks).toHaveLength(1);
  await gate.comeBack();
  expect(checks).toHaveLength(2);
});
