/*
 * Takes the identity gate through its ways out: login, pass, failed load, the three buttons of its
 * dialog, and a screen that closes too early. The account API and the dialog are mocked and the
 * native Alipay call is answered by `phone`, while the store and the event bus are real, so the
 * tests can also check what the gate leaves in them. Each test sets the server's record first,
 * runs the gate, and presses a dialog button itself where one is needed.
 */
import { getUserInfo, userInfoAuth } from '@/api/account';
import type { UserRecord } from '@/api/userRecord';
import { showDialog } from '@/components/overlay/dialog';
import { toastUtil } from '@/components/overlay/toast';
import { phone } from '@/platform/standIn/phone';

import { eventBus } from '../eventBus';
import { routerHelper } from '../navigation/routerHelper';
import { ScreenLife } from '../ScreenLife';
import { store } from '../store';

import { RealNameCheck } from './RealNameCheck';

jest.mock('@/api/account', () => ({ getUserInfo: jest.fn(), userInfoAuth: jest.fn() }));
jest.mock('@/components/overlay/dialog', () => ({ showDialog: jest.fn() }));
jest.mock('@/platform/os', () => ({ OS: 'android' }));

const open = jest.spyOn(routerHelper, 'navigate').mockReturnValue();
/**
 * The gate opens the login through this one and the manual verification through `navigate`, so the
 * two are watched apart.
 */
const openAtOnce = jest.spyOn(routerHelper, 'navigateForAPI').mockReturnValue();
const toast = jest.spyOn(toastUtil, 'message').mockReturnValue();
const onOk = jest.fn();
const onCancel = jest.fn();

const rider = (isTrue: string): UserRecord => ({ id: 1001, loginName: '13800000001', isTrue });
const serverKnows = (isTrue: string) =>
  jest.mocked(getUserInfo).mockResolvedValue({
    code: '9000',
    data: { tblUsers: rider(isTrue), cardType: 1 },
  });

/**
 * The gate resolves once the question is put, not once it is answered, so the button is pressed
 * here by hand. Awaiting `onPress` covers the verification and the second run of the gate that
 * follows a success.
 */
async function checkAndChoose(choice: string) {
  await RealNameCheck({}, onOk, onCancel);
  const { buttons } = jest.mocked(showDialog).mock.lastCall![0];
  await buttons.find(({ text }) => text === choice)!.onPress!();
}

beforeEach(async () => {
  // Forgets the calls but keeps the implementations, so the router and toast spies stay silent
  // throughout.
  jest.clearAllMocks();
  await store.save('token', 't-1');
  await store.save('userInfo', rider('0'));
});

it('sends a rider who is not logged in to the login', async () => {
  await store.delete('token');
  await RealNameCheck({}, onOk, onCancel);
  expect(openAtOnce).toHaveBeenCalledWith('LoginPage');
  expect(onCancel).not.toHaveBeenCalled();
});

it('lets a verified rider through with the fresh record', async () => {
  serverKnows('1');
  const onUpdate = jest.fn();
  eventBus.addListener('myinfoUpdata', onUpdate);
  // The caller's copy says '0' and the server says '1': only the fresh record may decide, and it
  // is the one handed on.
  await RealNameCheck(rider('0'), onOk);
  expect(onOk).toHaveBeenCalledWith(rider('1'));
  expect(onUpdate).toHaveBeenCalledTimes(1);
  expect(await store.get('userInfo')).toEqual(rider('1'));
  expect(await store.get('cardType')).toBe(1);
});

it('says so when the record can not be loaded, and keeps the old one', async () => {
  jest.mocked(getUserInfo).mockRejectedValue(new Error('offline'));
  await RealNameCheck({}, onOk);
  expect(toast).toHaveBeenCalledWith('未查到您的用户信息');
  expect(onOk).not.toHaveBeenCalled();
  expect(await store.get('userInfo')).toEqual(rider('0'));
});

it('passes a rider whom Alipay has verified', async () => {
  serverKnows('0');
  // The record turns to '1' only when the code is handed in, so the first load leads to the dialog
  // and the second one passes the rider.
  jest.mocked(userInfoAuth).mockImplementation(async () => {
    serverKnows('1');
    return { code: '9000', data: undefined };
  });
  // The code arrives percent-encoded among other fields: `a%2Bb` has to reach the server as `a+b`.
  const granted = { resultStatus: '9000', result: 'success=true&auth_code=a%2Bb&user_id=2' };
  phone.answer('PayNativeMoudle', 'authV2', granted);
  await checkAndChoose('支付宝快速认证');
  expect(userInfoAuth).toHaveBeenCalledWith({ authChannel: '1', authCode: 'a+b' });
  expect(onOk).toHaveBeenCalledWith(rider('1'));
});

it.each([
  ['refused', { resultStatus: '6001', result: 'auth_code=x' }],
  ['failed', new Error('4000')],
])('ends quietly when the authorisation is %s', async (_, answer) => {
  // The refused case carries an `auth_code` all the same, so the status has to be looked at before
  // the code is used.
  serverKnows('0');
  phone.answer('PayNativeMoudle', 'authV2', answer);
  await checkAndChoose('支付宝快速认证');
  expect(userInfoAuth).not.toHaveBeenCalled();
  expect(showDialog).toHaveBeenCalledTimes(1);
  expect(toast).not.toHaveBeenCalled();
});

it('leaves the feature closed for a rider who verifies by hand or not at all', async () => {
  serverKnows('0');
  await checkAndChoose('手动认证');
  expect(open).toHaveBeenCalledWith('RealNameAuthenticationPage');
  expect(onCancel).not.toHaveBeenCalled();
  // The manual choice did not count as a cancel, so the single call expected next comes from this
  // button.
  await checkAndChoose('再想想');
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(onOk).not.toHaveBeenCalled();
});

it('asks nobody once the screen that it belongs to has closed', async () => {
  serverKnows('0');
  const screen = new ScreenLife();
  // Not awaited, since the screen has to close while the check is still under way.
  void RealNameCheck({}, onOk, onCancel, screen);
  screen.close();
  await new Promise(setImmediate);
  // Shows that the check got as far as the server, so the missing dialog is not due to an earlier
  // stop.
  expect(getUserInfo).toHaveBeenCalled();
  expect(showDialog).not.toHaveBeenCalled();
});
