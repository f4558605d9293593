/*
 * Runs the iOS adapter on fake native operations that either succeed or fail at once. The tests
 * check that plain values and failure texts turn into answers with a code, as the shared interface
 * wants them, and where iOS goes its own way.
 */
import { toastUtil } from '@/components/overlay/toast';

import { metroIos, type CGMetroManager } from './metroIos';

const toast = jest.spyOn(toastUtil, 'message').mockReturnValue();
const done = jest.fn();

type Callback = (value: unknown) => void;

/**
 * The module takes its success callback second to last and its failure callback last, hence -2
 * here and -1 in the helper below.
 */
const succeeding = (value?: unknown) =>
  jest.fn((...args: unknown[]) => (args.at(-2) as Callback)(value));
const failing = (message: string) =>
  jest.fn((...args: unknown[]) => (args.at(-1) as Callback)(message));

/**
 * A test gives only the operations that it needs; a call to another one would throw, since it is
 * undefined.
 */
const bridge = (operations: Partial<CGMetroManager>) => metroIos(operations as CGMetroManager);

beforeEach(() => jest.clearAllMocks());

it('makes Alipay the default, whatever channel is asked for', () => {
  const setDefaultPayWay = succeeding();
  bridge({ setDefaultPayWay }).setDefaultPayChannel('999', done);
  // The first argument is what reached the module: '102', although '999' was asked for.
  expect(setDefaultPayWay.mock.lastCall?.[0]).toBe('102');
  expect(done).toHaveBeenCalledWith({ code: '9000' });
});

it.each([
  [1, true],
  [0, false],
])('reads the status %s', (state, IsOpened) => {
  bridge({ queryQrCodeStatus: succeeding(state) }).queryQrCodeStatus(done);
  expect(done).toHaveBeenCalledWith({ code: '9000', IsOpened });
});

it('counts a failed status as a closed service and leaves the session', () => {
  const clearUserInfo = jest.fn();
  bridge({ queryQrCodeStatus: failing('未登录'), clearUserInfo }).queryQrCodeStatus(done);
  // The caller hears of the failure as an ordinary answer whose code is not the success code.
  expect(done).toHaveBeenCalledWith({ code: '90001', IsOpened: false });
  expect(toast).toHaveBeenCalledWith('未登录');
  expect(clearUserInfo).toHaveBeenCalledTimes(1);
});

it.each([
  [[{ id: 1 }, { id: 2 }], [{ id: 1 }]],
  [null, []],
])('gives the first channel of %j only', (channels, data) => {
  // Of two channels the first is kept, and null, which the module may give in place of a list,
  // becomes an empty list.
  const getAllPayChannelListWithSuccessCallBack = succeeding(channels);
  bridge({ getAllPayChannelListWithSuccessCallBack }).getAllPayChannelList(done);
  expect(done).toHaveBeenCalledWith({ code: '9000', data });
});

it('tells the caller alone when there is no code', () => {
  bridge({ getQrCodeWithlogoImage: failing('有未支付订单') }).getQrCode(done);
  expect(done).toHaveBeenCalledWith({ code: '0107' });
  // Here the failure's text is dropped, unlike that of a failed status, so showing something is
  // left to the caller.
  expect(toast).not.toHaveBeenCalled();
});
