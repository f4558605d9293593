import { showDialog } from '@/components/overlay/dialog';
import { toastUtil } from '@/components/overlay/toast';

import { connectGateway, type Gateway } from '../../../../gateway/createGateway';
import { AccountForm } from '../fields/AccountForm';

import { register } from './register';

jest.mock('@/components/overlay/dialog', () => ({ showDialog: jest.fn() }));

const message = jest.spyOn(toastUtil, 'message').mockReturnValue();
// Failures are sent on to the message spy, so a refusal by the server and a fault in the form can
// be checked in the same way.
jest
  .spyOn(toastUtil, 'reason')
  .mockImplementation((failure) => void toastUtil.message((failure as Error).message));
/**
 * Passes every check of the form; each test overrides only the fields it is about.
 */
const complete = { phone: '13800000009', idecode: '123456', password: 'ab_123' };
const onDone = jest.fn();

let gateway: Gateway;

const submit = (typed: Partial<AccountForm>, agreed = true) =>
  register(Object.assign(new AccountForm(), complete, typed), agreed, onDone);

const paths = () => gateway.requests.map(({ path }) => path);

beforeEach(() => {
  // This forgets the recorded calls but keeps the replacements above, which are set up only once.
  jest.clearAllMocks();
  gateway = connectGateway();
});

// The order of the checks shows in the second row: with code and password both empty, only the
// code is mentioned. 'abc12' has five characters, one short of the minimum of six. The last row
// passes the form's checks, and its message comes from the gateway.
test.each([
  [{ phone: '1380000000' }, '请输入正确的手机号码'],
  [{ idecode: '', password: '' }, '请输入验证码'],
  [{ password: '' }, '请输入密码'],
  [{ password: 'abc12' }, '请输6位数以上的密码'],
  [{ password: 'abcdef' }, '密码至少包含字母和数字'],
  [{ password: '123456' }, '密码至少包含字母和数字'],
  [{ idecode: '000000' }, '验证码错误'],
])('someone new who typed %j hears "%s"', async (typed, problem) => {
  await submit(typed);
  expect(message).toHaveBeenCalledWith(problem);
  expect(onDone).not.toHaveBeenCalled();
});

test('without consent the server is not asked', async () => {
  await submit({}, false);
  expect(message).toHaveBeenCalledTimes(1);
  expect(paths()).toEqual([]);
});

test('an account that the app is closed to is let in', async () => {
  gateway.next('/auth/auth/checkUserCanLogin', { data: false });
  await submit({});
  // Only the last two requests matter here; the account check and the sign-up come before them.
  expect(paths().slice(-2)).toEqual([
    '/auth/auth/checkUserCanLogin',
    '/auth/auth/user/addUserLoginSystem',
  ]);
  expect(onDone).toHaveBeenCalledTimes(1);
});

test('says so when it can not be let in', async () => {
  gateway.next('/auth/auth/checkUserCanLogin', { data: false });
  gateway.next('/auth/auth/user/addUserLoginSystem', { data: false });
  await submit({});
  expect(message).toHaveBeenCalledWith('注册失败');
  expect(onDone).not.toHaveBeenCalled();
});

test('whoever has an account is offered it, with nothing else typed', async () => {
  // The phone is looked up before code and password are checked, so their absence raises no
  // message.
  await submit({ phone: '13800000001', idecode: '', password: '' });
  expect(showDialog).toHaveBeenCalledWith(expect.objectContaining({ title: '温馨提示' }));
  expect(message).not.toHaveBeenCalled();
});
