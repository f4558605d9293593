/*
 * On an iPhone, a plain text is the code, while the refusal text and an `Error` both give
 * `undefined`.
 */
import { alipayAuthCode } from './alipayAuthCode';
import { phone } from './standIn/phone';

jest.mock('./os', () => ({ OS: 'ios' }));

test.each([
  ['a1b2', 'a1b2'],
  ['6001授权失败', undefined],
  [new Error('当前版本不支持此功能'), undefined],
])('on an iPhone the answer %p gives the code %p', async (answer, code) => {
  phone.answer('alipayManager', 'demoAuth', answer);
  expect(await alipayAuthCode()).toBe(code);
});
