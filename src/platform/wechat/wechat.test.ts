/*
 * Runs both WeChat bridges against small handmade modules. On Android a payment may start only
 * where isSupported gives true; otherwise the rider sees a toast and the caller gets undefined. On
 * iOS one result has to reach the caller's callback and two events of the bus.
 */
import { eventBus } from '@/app/eventBus';
import { toastUtil } from '@/components/overlay/toast';

import { phone } from '../standIn/phone';

import { wechatAndroid, type WechatMoudle } from './wechatAndroid';
import { wechatIos, type WXPayManager } from './wechatIos';
import type { WechatPayOrder } from './WechatSdk';

const order = { partnerId: 'P', prepayId: 'order-17', package: 'Sign=WXPay' } as WechatPayOrder;

describe('on Android', () => {
  const onPay = jest.fn(async () => ({ errCode: 0 }));
  const bridge = (isSupported: () => Promise<boolean>) =>
    wechatAndroid({ isSupported, onPay } as Partial<WechatMoudle> as WechatMoudle);

  it('pays', async () => {
    expect(await bridge(async () => true).onPay(order)).toEqual({ errCode: 0 });
  });

  // A rejected question counts the same as the answer false.
  it.each([
    ['is missing', async () => false],
    ['can not be asked', () => Promise.reject(new Error('x'))],
  ])('says so when WeChat %s, and starts nothing', async (_, isSupported) => {
    const toast = jest.spyOn(toastUtil, 'message').mockReturnValue();
    // The mock is shared within this block, so calls from earlier tests would spoil the check that
    // nothing started.
    onPay.mockClear();
    expect(await bridge(isSupported).onPay(order)).toBeUndefined();
    expect(toast).toHaveBeenCalledWith('找不到微信应用，请安装最新版微信');
    expect(onPay).not.toHaveBeenCalled();
  });
});

it('on iOS tells a payment to the caller, the wallet and the web pages', async () => {
  const heard: string[] = [];
  // The seventh argument is the native request's callback; it's called at once with "1".
  const sendWechatPayReq: WXPayManager['sendWechatPayReq'] = (...args) => args[6]('1');
  const bridge = wechatIos({
    registerApp: () => {},
    sendWechatPayReq,
  } as Partial<WXPayManager> as WXPayManager);
  eventBus.addListener('onWeiXinPayOver', (result) => heard.push(`wallet ${result}`));
  eventBus.addListener('customizedBus', (result) => heard.push(`page ${result}`));

  bridge.registerApp('wx0');
  await bridge.onPay(order, (result) => heard.push(`caller ${String(result)}`));
  // The native event brings the same "1" as the callback did, yet each listener must hear it just
  // once.
  phone.emit('WXPayManager', 'returnpayinfo', '1');
  expect(heard).toEqual(['caller 1', 'wallet 1', 'page 1']);
});
