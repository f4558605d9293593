/*
 * Runs the Android adapter on a fake native module that gives one fixed answer to whatever is
 * called. The tests check who hears of a failure, the caller, the rider or both, and how JSON
 * texts become lists.
 */
import { toastUtil } from '@/components/overlay/toast';

import { metroAndroid, type CGDTMoudle } from './metroAndroid';
import type { MetroAnswer, MetroSdk } from './MetroSdk';

const toast = jest.spyOn(toastUtil, 'message').mockReturnValue();
const cleanUserInfo = jest.fn();
const done = jest.fn();

/** A module whose every operation gives this answer to its callback. */
function answering(answer: MetroAnswer): MetroSdk {
  // The callback is the last argument of each operation, so one function can play them all. It
  // answers at once, which lets a test look at the outcome right after the call.
  const operation = (...args: unknown[]) => (args.at(-1) as typeof done)(answer);
  const sdk = new Proxy(
    {},
    { get: (_, name) => (name === 'cleanUserInfo' ? cleanUserInfo : operation) },
  );
  return metroAndroid(sdk as CGDTMoudle);
}

beforeEach(() => jest.clearAllMocks());

const refusal = { code: '0001', s: 7, s1: '系统繁忙' };

it('shows a failure, which ends most operations', () => {
  const sdk = answering(refusal);
  sdk.signPayChannel('102', done);
  sdk.getAllPayChannelList(done);
  expect(done).not.toHaveBeenCalled();
  expect(toast.mock.calls).toEqual([['系统繁忙'], ['系统繁忙']]);
});

it('tells the caller too when the status or the trips fail, and leaves a session without status', () => {
  const sdk = answering(refusal);
  sdk.getTripRecordList(1, 10, done);
  // A failed trip list must leave the session alone; only the failed status below ends it.
  expect(cleanUserInfo).not.toHaveBeenCalled();
  sdk.queryQrCodeStatus(done);
  expect(cleanUserInfo).toHaveBeenCalledTimes(1);
  // The refusal has no data, so the trips come with an empty list added, while the status is
  // passed on as it came.
  expect(done.mock.calls).toEqual([[{ ...refusal, data: [] }], [refusal]]);
  expect(toast).toHaveBeenCalledTimes(2);
});

it('asks for a newer app where the SDK no longer knows this one', () => {
  // The refusal's own text is still in s1, but the number 10006 takes precedence over it.
  answering({ ...refusal, s: 10006 }).getTripRecordDetail('M1', done);
  expect(toast).toHaveBeenCalledWith('请更新app');
});

it.each([
  ['[{"id":1}]', [{ id: 1 }]],
  ['[{"id":', []],
  [undefined, []],
])('reads the list %s', (data, rows) => {
  answering({ code: '9000', data }).getAllPayChannelList(done);
  expect(done).toHaveBeenCalledWith({ code: '9000', data: rows });
});
