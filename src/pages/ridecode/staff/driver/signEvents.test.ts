/*
 * Checks that event kinds and exception codes match whether they come as numbers or strings, that
 * an unknown kind has no text, and that a missing exception code counts as abnormal.
 */
import { enumText, isAbnormal, statusArr } from './signEvents';

const event = { signInMode: 1, signInType: 1, signInTime: 0 };

it('knows an event by its mode and type, in whichever form they come', () => {
  expect(enumText('2', 3)).toBe('收车签退成功');
  expect(enumText(3, 1)).toBe('');
  expect(statusArr.at(-1)).toEqual({ value: 6, label: '收车签退' });
});

it('takes 9000 for normal, in whichever form it comes', () => {
  const codes = [9000, '9000', 9001, undefined];
  const abnormal = codes.map((exceptionCode) => isAbnormal({ ...event, exceptionCode }));
  expect(abnormal).toEqual([false, false, true, true]);
});
