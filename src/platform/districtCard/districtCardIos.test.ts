/*
 * Drives the iOS adapter with hand-made native operations and checks which failures reach `done`
 * as a status and which are shown as a toast. The session test uses the real store calls, because
 * the adapter reads the rider's id from there.
 */
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';

import { districtCardIos, type XiwanBusManager } from './districtCardIos';

const message = jest.spyOn(toastUtil, 'message').mockReturnValue();
const fail = jest.spyOn(toastUtil, 'fail').mockReturnValue();
const done = jest.fn();

const bridge = (operations: Partial<XiwanBusManager>) =>
  districtCardIos(operations as XiwanBusManager);

// Clears the recorded calls but keeps the toast spies' empty implementations, so no test shows a
// toast.
beforeEach(() => jest.clearAllMocks());

// Only 40008 changes, to status "1"; the other two keep their number.
it.each([
  ['40008', { status: '1' }],
  ['40003', { status: '40003' }],
  ['9877', { status: '9877' }],
])('answers the refusal %s of a code', (errorCode, answer) => {
  bridge({ getQrCode: (_, failure) => failure({ errorCode }) }).getQRBitmap(done);
  expect(done).toHaveBeenCalledWith(answer);
  expect(message).not.toHaveBeenCalled();
});

// The module reports a failed code through its success callback, as `myString`. The refusal 9877
// is a status for `getQRBitmap`, but `tripPay` knows only 40003, so there its text is shown.
it('shows what callers can do nothing about', () => {
  const failure = { errorCode: '9877', errorText: '系统繁忙' };
  bridge({ getQrCode: (success) => success('myString') }).getQRBitmap(done);
  expect(fail).toHaveBeenCalledWith('获取二维码失败，请刷新重新获取');
  bridge({ tripPay: (_id, _, onFailure) => onFailure(failure) }).tripPay('D1', done);
  expect(message).toHaveBeenCalledWith('系统繁忙');
  expect(done).not.toHaveBeenCalled();
});

it('gives lists as texts, as on Android', () => {
  bridge({ getSignPayInfo: (success) => success([{ id: 1 }]) }).getSignPayInfo(done);
  expect(done).toHaveBeenCalledWith({ status: '0', list: '[{"id":1}]' });
});

it('hands the stored rider over, and nobody after a logout', async () => {
  const setUserInfo = jest.fn<void, Parameters<XiwanBusManager['setUserInfo']>>(
    (_id, _token, answer) => answer(''),
  );
  const sdk = bridge({ setUserInfo });
  await store.save('xiwanTkInfo', { token: 'd-1', xiwanUserId: 'X9' });
  await new Promise((resolve) => sdk.setUserInfo('d-1', resolve));
  expect(setUserInfo.mock.lastCall?.slice(0, 2)).toEqual(['X9', 'd-1']);

  await store.delete('xiwanTkInfo');
  sdk.setUserInfo('d-1', done);
  // Lets the store's promise settle first; otherwise the count below would hold even if the call
  // came late.
  await new Promise(setImmediate);
  expect(setUserInfo).toHaveBeenCalledTimes(1);
});
