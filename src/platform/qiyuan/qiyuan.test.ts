import { ERROR_FIRST } from '../standIn/deliver';
import { phone } from '../standIn/phone';
import { standInModule } from '../standIn/standInModule';

import { qiyuanAndroid, type QiyuanMoudle } from './qiyuanAndroid';
import { qiyuanIos, type QyQrSdkManager } from './qiyuanIos';

/**
 * A test gives only the operations it uses. The cast hides the absent ones, and calling one of
 * those would throw.
 */
const onAndroid = (operations: Partial<QiyuanMoudle>) => qiyuanAndroid(operations as QiyuanMoudle);
const onIos = (operations: Partial<QyQrSdkManager>) => qiyuanIos(operations as QyQrSdkManager);

it('hands the rider over in the way of each module', () => {
  const rider = ['13800000001', 'Q1', '92834609', 'q-1'] as const;
  const initSDK = jest.fn();
  onAndroid({ initSDK }).initSDK(...rider);
  expect(initSDK).toHaveBeenCalledWith(false, ...rider);

  const told: string[] = [];
  const tell = (text: string) => told.push(text);
  onIos({ setDebugMode: tell, setUserInfo: tell }).initSDK(...rider);
  expect(told).toEqual([
    'true',
    '{"token":"q-1","phone":"13800000001","userId":"Q1","merchantId":"92834609"}',
  ]);
});

it('releases the channel, unless the SDK says otherwise', async () => {
  const android = (error: string | null) =>
    onAndroid({ payRelease: (done) => done(error, null) }).payRelease();
  // The module answers null here, so the word can only come from the adapter.
  expect(await android(null)).toBe('解约成功');
  await expect(android('有未支付订单')).rejects.toThrow('有未支付订单');

  const ios = (answer: string) =>
    onIos({ payChannelReleseWithChannelId: (_, done) => done(answer) }).payRelease();
  expect(await ios('sucess')).toBe('解约成功');
  // Another word is passed on as it is and does not reject.
  expect(await ios('fail')).toBe('fail');
});

// The last column is the order in which each module gets the same three arguments: iOS takes the
// type last.
it.each([
  ['Android', qiyuanAndroid(standInModule('QiyuanMoudle', ERROR_FIRST)), ['01', 'I1', 'P1']],
  ['iOS', qiyuanIos(standInModule('QyQrSdkManager')), ['I1', 'P1', '01']],
])('opens the codes and gives one on %s', async (_, sdk, args) => {
  expect(await sdk.openQrCode('01', 'I1', 'P1')).toEqual({ cardNo: 'Q1' });
  expect(phone.calls.at(-1)?.args).toEqual(args);
  expect(await sdk.getSelfOnlineQrCode('I1', 'P1')).toEqual({ onlineQrData: expect.any(String) });
  expect(phone.calls.at(-1)?.args).toEqual(['I1', 'P1']);
});
