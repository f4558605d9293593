/*
 * Checks startOneKeyLogin when the carrier's preparation fails and when the rider has left
 * meanwhile. The phone's answer to prefetch steers each case; the recorded operations and dialog
 * texts are the result.
 */
import { showDialog } from '@/components/overlay/dialog';
import { phone } from '@/platform/standIn/phone';

import { startOneKeyLogin } from './startOneKeyLogin';

jest.mock('@/components/overlay/dialog', () => ({ showDialog: jest.fn() }));
jest.mock('@/platform/os', () => ({ OS: 'android' }));

const operations = () => phone.calls.map(({ operation }) => operation);
const told = () => jest.mocked(showDialog).mock.calls.map(([{ content }]) => content);

beforeEach(() => {
  jest.clearAllMocks();
  phone.calls.length = 0;
});

const UNAVAILABLE = '无法使用手机号码快捷登录功能';

// Readable JSON adds a second dialog with the reason; "timeout" is no JSON, so only the general
// message appears. The carrier's page is told to quit in each case.
test.each([
  ['{"msg":"未检测到SIM卡"}', [UNAVAILABLE, '未检测到SIM卡']],
  ['', [UNAVAILABLE, '']],
  ['timeout', [UNAVAILABLE]],
])('a carrier that fails with "%s"', async (reason, expected) => {
  phone.answer('OneKeyLoginModule', 'prefetch', new Error(reason));
  await startOneKeyLogin(() => true);
  expect(told()).toEqual(expected);
  expect(operations().at(-1)).toBe('quitLoginPage');
});

// With isWanted false, neither success nor failure may open the page or show a dialog.
test.each([
  ['ready', 'CMCC'],
  ['refused', new Error('{}')],
])('disturbs nobody who has left before it is %s', async (_, answer) => {
  phone.answer('OneKeyLoginModule', 'prefetch', answer);
  await startOneKeyLogin(() => false);
  expect(operations()).not.toContain('onePass');
  expect(told()).toEqual([]);
});
