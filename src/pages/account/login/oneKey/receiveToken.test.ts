import { store } from '@/app/store';
import { phone } from '@/platform/standIn/phone';

import { connectGateway, type Gateway } from '../../../../../gateway/createGateway';

import { receiveToken } from './receiveToken';

jest.mock('@/platform/os', () => ({ OS: 'android' }));

let gateway: Gateway;

/** What the carrier's page was told to do. */
const told = () =>
  phone.calls.flatMap(({ module, operation }) => (module === 'OneKeyLoginModule' ? operation : []));

beforeEach(async () => {
  gateway = connectGateway();
  // The list is shared by all tests, so it is emptied in place.
  phone.calls.length = 0;
  await store.delete('token');
});

test('the page closes before the session starts, whatever the inviter gets', async () => {
  jest.spyOn(console, 'warn').mockReturnValue();
  // The inviter's reward fails on purpose; the login has to go on regardless.
  gateway.next('/market/market/bUserLogin', { status: 502 });
  const start = jest.fn(async () => {
    // Checked inside the callback, because only there does it show that the page was closed and
    // the token stored beforehand.
    expect(told().at(-1)).toBe('quitLoginPage');
    expect(await store.get('token')).toMatch(/^t-1001/);
  });
  await receiveToken({ code: '600000', token: 'carrier' }, start);
  expect(start).toHaveBeenCalledTimes(1);
  expect(gateway.requests.slice(0, 3)).toMatchObject([
    { path: '/auth/moblieLogin/appMoblieLogin', data: { moblieToken: 'carrier' } },
    { path: '/market/market/bUserLogin', data: { InvUserPhone: '13800000001' } },
    { path: '/universal/user/agreementread/readAgreementConfirm' },
  ]);
});

test('a refused rider stays on the page and can try again', async () => {
  gateway.next('/auth/moblieLogin/appMoblieLogin', { code: '2008', message: '号码认证失败' });
  // The code is a number here and text in the test above; receiveToken converts both with Number.
  await receiveToken({ code: 600000, token: 'carrier' }, () => fail('logged in'));
  expect(told()).toEqual(['hideLoginLoading']);
  expect(await store.get('token')).toBeNull();
});

// 600001 and 700010 only report progress, so the page isn't touched. The other two end the
// attempt: the loading sign goes, but the page stays open.
test.each([
  [600001, []],
  ['700010', []],
  [700000, ['hideLoginLoading']],
  [700005, ['hideLoginLoading']],
])('code %s without a token', async (code, expected) => {
  await receiveToken({ code }, () => fail('logged in'));
  expect(told()).toEqual(expected);
  expect(gateway.requests).toEqual([]);
});
