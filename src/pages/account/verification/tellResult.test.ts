/*
 * Checks the input messages, and that each kind of server answer leads to the right return value,
 * toast and dialog.
 */
import { showDialog } from '@/components/overlay/dialog';
import { toastUtil } from '@/components/overlay/toast';

import { problemOf } from './Identity';
import { tellResult } from './tellResult';

jest.mock('@/components/overlay/dialog', () => ({ showDialog: jest.fn() }));

/**
 * Replaced, so that calls are counted and no real toast is shown.
 */
const success = jest.spyOn(toastUtil, 'success').mockReturnValue();

it.each([
  ['', '', '请输入您的姓名'],
  [' ', '1'.repeat(14), '请输入正确身份证号'],
  ['陈澈', '1'.repeat(15), undefined],
  ['陈澈', '1'.repeat(17), '请输入正确身份证号'],
  ['陈澈', 'x '.repeat(9), undefined],
  ['陈澈', '1'.repeat(19), '请输入正确身份证号'],
])('of %p with %p it says %p', (trueName, idCard, problem) => {
  expect(problemOf({ trueName, idCard })).toBe(problem);
});

// The last column counts dialogs: a mismatch opens one, while a failed call also gives false but
// opens none.
it.each([
  ['a match', { code: '9000', data: { result: 1 } }, true, 0],
  ['a match as text', { code: '9000', data: { result: '1' } }, false, 1],
  ['no word on it', { code: '9000' }, false, 1],
  ['another code', { code: '6006', data: { result: 1 } }, false, 0],
  ['a failed call', undefined, false, 0],
])('%s', (_, answer, verified, dialogs) => {
  // Clears the counts of earlier rows but keeps the stubbed behaviour.
  jest.clearAllMocks();
  expect(tellResult<{ result: unknown }>(answer, 'result')).toBe(verified);
  expect(success).toHaveBeenCalledTimes(verified ? 1 : 0);
  expect(showDialog).toHaveBeenCalledTimes(dialogs);
});
