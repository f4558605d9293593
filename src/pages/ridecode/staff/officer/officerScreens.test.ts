/*
 * Drives the two officer codes, `punchCode` and `signInCode`, through a scripted gateway on fake
 * time. The first group follows the three-second round of count and code, the second the single
 * code with its polled sign-in. Each test closes what it opened before real timers return.
 */
import { store } from '@/app/store';

import type { ScriptedAnswer } from '../../../../../gateway/Script';
import { visitForTest } from '../visitForTest';

import { nothingYet as noPunch, punchCode } from './punchCode';
import { nothingYet as noSignIn, signInCode } from './signInCode';

const RIDER = '/auth/auth/user/getUser';
const CODE = '/ewm-ticket/safetyCard/getSafetyCardQrcode';
const TODAY = '/ewm-ticket/safetyCard/getSafetyRightData';
const LATEST = '/ewm-ticket/safetyCard/getSafetyRecentData';

const settle = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
/**
 * The entries are undefined, which is enough because `punchCode` reads only the length of the
 * list.
 */
const records = (count: number) => ({ data: { records: Array.from({ length: count }) } });

beforeEach(async () => {
  jest.useFakeTimers();
  await store.save('token', 't-1003-1');
  await store.save('userId', 1003);
});
afterEach(() => jest.useRealTimers());

describe('the punch code', () => {
  test('the count comes before each new code', async () => {
    const { gateway, code, view, asked } = visitForTest(punchCode, noPunch);
    // The second count is asked for at 3 s and takes 1 s. At 3 s the old code therefore still
    // shows, and the new one is fetched only once the count of 4 has come, at 4 s.
    gateway.next(TODAY, records(3), { ...records(4), delay: 1000 });
    code.open();
    await settle();
    const { qrCode } = view();
    expect(view()).toMatchObject({ todayPunchCount: 3, iserr: false });
    expect(asked(CODE)).toEqual([{ cardNo: 'A900008', userNo: 1003 }]);
    await settle(3000);
    expect(view().qrCode).toBe(qrCode);
    await settle(1000);
    expect(view().todayPunchCount).toBe(4);
    expect(view().qrCode).not.toBe(qrCode);
    code.close();
  });

  test('a failure takes the code away, and changes no count', async () => {
    const { gateway, code, view } = visitForTest(punchCode, noPunch);
    code.open();
    await settle();
    const { todayPunchCount } = view();
    gateway.always(TODAY, { code: '500' });
    gateway.always(CODE, { code: '500' });
    // The failed count does not stop the round: the code is still asked for, and its failure
    // clears the old one.
    await settle(3000);
    expect(view()).toEqual({ todayPunchCount, qrCode: undefined, iserr: true });
    code.close();
  });

  test('codes show although each answer takes longer than the next request', async () => {
    const { gateway, code, view } = visitForTest(punchCode, noPunch);
    // Codes are asked for every 3 s and take 4 s, so each answer arrives after a newer request has
    // gone out. It must be shown all the same.
    gateway.always(CODE, { delay: 4000 });
    code.open();
    await settle(20_000);
    expect(view().qrCode).toBeTruthy();
    code.close();
    await settle(10_000);
    expect(jest.getTimerCount()).toBe(0);
  });

  // The number is how often the rider is asked for within 10 s. A dropped answer is followed by a
  // second question at 3 s, answered at 7 s; the round at 6 s must not ask a third time. A refusal
  // or a rider who is no officer settles the matter, so no code follows.
  test.each<[string, ScriptedAnswer, number]>([
    ['without an answer', { dropped: true }, 2],
    ['refused', { code: '500' }, 1],
    ['about no officer', { data: { tblUsers: { id: 1003 } } }, 1],
  ])('a question who the rider is, %s', async (_, answer, questions) => {
    const { gateway, code, view, asked } = visitForTest(punchCode, noPunch);
    gateway.next(RIDER, answer, { delay: 4000 });
    code.open();
    await settle(10_000);
    expect(asked(RIDER)).toHaveLength(questions);
    expect(!!view().qrCode).toBe(questions === 2);
    code.close();
  });
});

describe('the sign-in code', () => {
  test('one code until the officer wants another, and the latest sign-in', async () => {
    const { gateway, code, view, asked } = visitForTest(signInCode, noSignIn);
    code.open();
    // Nothing has been drawn yet: this is the initial view, which starts as failed.
    expect(view().iserr).toBe(true);
    await settle();
    expect(view()).toMatchObject({ iserr: false, safetyRecentData: { lineName: '12路' } });
    // An empty answer at the next poll, at 15 s, takes the shown sign-in away.
    gateway.next(LATEST, { data: null });
    await settle(15_000);
    expect(view().safetyRecentData).toBeUndefined();
    expect(asked(CODE)).toHaveLength(1);
    code.refresh();
    expect(view()).toMatchObject({ qrCode: undefined, iserr: false });
    await settle();
    expect(view().qrCode).toBeTruthy();
    code.close();
  });

  test('a refresh identifies the officer where that has failed', async () => {
    const { gateway, code, view } = visitForTest(signInCode, noSignIn);
    gateway.next(RIDER, { code: '500' });
    code.open();
    await settle(30_000);
    // A refused identification draws nothing and starts no polling, so the view remains the
    // initial one.
    expect(view()).toEqual({ ...noSignIn });
    code.refresh();
    await settle();
    expect(view().qrCode).toBeTruthy();
    code.close();
  });
});
