import { pause } from '@/utils/pause';

import type { PayApp, PayAppOrder } from './PayApp';

let mockOS = 'android';
jest.mock('../os', () => ({ OS: mockOS }));

let mockReturn = () => {};
jest.mock('../appState', () => ({
  onAppActive(listener: () => void) {
    mockReturn = listener;
    return { remove: () => {} };
  },
}));

const orders: Record<PayApp, PayAppOrder> = {
  alipay: { app: 'alipay', order: 'order-1' },
  wechat: { app: 'wechat', order: { prepayId: 'order-1' } } as PayAppOrder,
  douyin: { app: 'douyin', order: { prepayid: 'order-1' } } as PayAppOrder,
};

type Job = 'pay' | 'sign';

/** The bridges choose their modules when they load. */
function phoneWith(os: string) {
  mockOS = os;
  jest.resetModules();
  const apps = jest.requireActual<typeof import('.')>('.');
  const { phone } = jest.requireActual<typeof import('../standIn/phone')>('../standIn/phone');
  jest
    .requireActual<typeof import('../WechatHelper')>('../WechatHelper')
    .WechatHelper.registerApp('');
  const { toastUtil } = jest.requireActual<typeof import('@/components/overlay/toast')>(
    '@/components/overlay/toast',
  );
  const toast = jest.spyOn(toastUtil, 'message').mockReturnValue();
  const screen = new AbortController();
  const start = (job: Job, app: PayApp, onTaken?: () => void) =>
    job === 'pay'
      ? apps.payInApp(orders[app], screen.signal, onTaken)
      : apps.signInApp({ app, request: 'agreement-1' }, screen.signal, onTaken);
  return { ...apps, phone, toast, screen, start };
}

describe('on Android', () => {
  const calls = {
    alipay: { pay: ['PayNativeMoudle', 'openPay'], sign: ['PayNativeMoudle', 'openAuthScheme'] },
    wechat: { pay: ['WechatMoudle', 'onPay'], sign: ['WechatMoudle', 'onSigned'] },
    douyin: { pay: ['DyPayMoudle', 'pay'], sign: ['DyPayMoudle', 'payLater'] },
  } as const;

  it.each<[Job, PayApp, unknown, string]>([
    ['pay', 'alipay', { resultStatus: 9000 }, 'done'],
    ['pay', 'alipay', { resultStatus: '6001' }, 'refused'],
    ['pay', 'alipay', { resultStatus: 8000 }, 'unclear'],
    ['pay', 'alipay', { resultStatus: '6004' }, 'unclear'],
    ['pay', 'alipay', undefined, 'unclear'],
    ['sign', 'alipay', { i: 9000 }, 'done'],
    ['sign', 'alipay', { i: 6001 }, 'refused'],
    ['sign', 'alipay', { i: '9000' }, 'unclear'],
    ['pay', 'wechat', { errCode: '0' }, 'done'],
    ['pay', 'wechat', { errCode: -2 }, 'refused'],
    ['pay', 'wechat', { errCode: null }, 'unclear'],
    ['pay', 'wechat', null, 'unclear'],
    ['pay', 'wechat', new Error('busy'), 'unclear'],
    ['sign', 'wechat', { code: '9000' }, 'done'],
    ['pay', 'douyin', { result: '{"resultCode":"0"}' }, 'done'],
    ['pay', 'douyin', { result: '{"resultCode":-1}' }, 'refused'],
    ['pay', 'douyin', { result: '{"resultCode":""}' }, 'unclear'],
    ['sign', 'douyin', { result: '{"resultCode":0}' }, 'done'],
    ['sign', 'douyin', {}, 'unclear'],
  ])('%s by %s, answered %j, is %s', async (job, app, answer, outcome) => {
    const { phone, start } = phoneWith('android');
    const [module, operation] = calls[app][job];
    phone.answer(module, operation, answer);
    expect(await start(job, app)).toEqual({ outcome, answer });
  });

  it.each<[PayApp, string, string, unknown, string]>([
    ['wechat', 'WechatMoudle', 'isSupported', false, '找不到微信应用，请安装最新版微信'],
    ['douyin', 'DyPayMoudle', 'isDypayAppUsable', {}, '您还没有安装抖音App'],
  ])('says once that %s is missing', async (app, module, operation, answer, text) => {
    const { phone, start, toast } = phoneWith('android');
    phone.answer(module, operation, answer);
    const onTaken = jest.fn();
    expect(await start('pay', app, onTaken)).toEqual({ outcome: 'missing' });
    expect(toast.mock.calls).toEqual([[text]]);
    expect(onTaken).toHaveBeenCalledTimes(1);
    expect(phone.calls.at(-1)?.operation).toBe(operation);
  });

  it('keeps no button waiting for a rider who comes back by hand, and still takes a late answer', async () => {
    const { phone, start } = phoneWith('android');
    let answer: (paid: object) => void = () => {};
    phone.answer('PayNativeMoudle', 'openPay', () => new Promise((resolve) => (answer = resolve)));
    const onTaken = jest.fn();
    const result = start('pay', 'alipay', onTaken);
    await pause(30);
    expect(onTaken).not.toHaveBeenCalled();
    mockReturn();
    await pause(1030);
    expect(onTaken).toHaveBeenCalledTimes(1);
    answer({ resultStatus: '9000' });
    expect((await result).outcome).toBe('done');
  });

  it('opens no pay app for a screen that has closed', async () => {
    const { phone, start, screen } = phoneWith('android');
    const early = start('pay', 'douyin');
    screen.abort();
    expect(await early).toEqual({ outcome: 'dropped' });
    expect(await start('pay', 'alipay')).toEqual({ outcome: 'dropped' });
    await pause(30);
    expect(phone.calls.map((call) => call.operation)).toEqual(['registerApp', 'isDypayAppUsable']);
  });
});

describe('on iOS', () => {
  /** Its modules answer their callbacks with success at once, which must count for nothing. */
  function iPhone() {
    const made = phoneWith('ios');
    made.phone.answer('alipayManager', 'alipay', undefined);
    made.phone.answer('WXPayManager', 'sendWechatPayReq', '1');
    made.phone.answer('WXPayManager', 'sendWechatReq', undefined);
    made.phone.answer('DypayManager', 'onPay', 0);
    made.phone.answer('DypayManager', 'payLater', 0);
    const handOver = async (job: Job, app: PayApp) => {
      let result!: ReturnType<typeof made.start>;
      await new Promise<void>((taken) => {
        result = made.start(job, app, taken);
      });
      await pause(30);
      return { result };
    };
    return { ...made, handOver };
  }

  const answered = (code: string) => JSON.stringify({ alipay_trade_app_pay_response: { code } });
  const paid = answered('10000');

  it.each<[Job, PayApp, string, string, unknown, string]>([
    ['pay', 'alipay', 'alipayManager', 'alipayEvent', paid, 'done'],
    ['pay', 'alipay', 'alipayManager', 'alipayEvent', answered('6001'), 'refused'],
    ['pay', 'alipay', 'alipayManager', 'alipayEvent', 'null', 'refused'],
    ['pay', 'alipay', 'alipayManager', 'alipayEvent', answered('8000'), 'unclear'],
    ['pay', 'alipay', 'alipayManager', 'alipayEvent', '<oops>', 'unclear'],
    ['pay', 'wechat', 'WXPayManager', 'returnpayinfo', 1, 'done'],
    ['pay', 'wechat', 'WXPayManager', 'returnpayinfo', '-2', 'refused'],
    ['sign', 'wechat', 'WXPayManager', 'returnRNData', '9000', 'done'],
    ['pay', 'douyin', 'DypayManager', 'returnDyData', '0', 'done'],
    ['sign', 'douyin', 'DypayManager', 'returnDyData', null, 'unclear'],
  ])('%s by %s goes by %s.%s: %j is %s', async (job, app, source, event, answer, outcome) => {
    const { phone, handOver } = iPhone();
    const { result } = await handOver(job, app);
    phone.emit(source, event, answer);
    expect(await result).toEqual({ outcome, answer });
  });

  it('gives an event to the newest hand-over that waits for it, and leaves the others waiting', async () => {
    const { phone, handOver } = iPhone();
    const signing = await handOver('sign', 'douyin');
    const alipay = await handOver('pay', 'alipay');
    const payment = await handOver('pay', 'douyin');
    phone.emit('DypayManager', 'returnDyData', 0);
    phone.emit('alipayManager', 'alipayEvent', paid);
    const results = await Promise.all([signing.result, alipay.result, payment.result]);
    expect(results.map(({ outcome }) => outcome)).toEqual(['dropped', 'done', 'done']);
  });

  it('says of an answer that it may be due to an earlier hand-over, which has had none', async () => {
    const { phone, handOver } = iPhone();
    const answers = [];
    await handOver('pay', 'alipay');
    for (let payment = 0; payment < 2; payment++) {
      const { result } = await handOver('pay', 'alipay');
      phone.emit('alipayManager', 'alipayEvent', paid);
      answers.push(await result);
    }
    expect(answers).toEqual([
      { outcome: 'done', answer: paid, mayBeEarlier: true },
      { outcome: 'done', answer: paid },
    ]);
  });
});

it('makes no request of an answer that lacks what the pay app needs', () => {
  const { payAppOrder, agreementOf } = phoneWith('android');
  expect(payAppOrder('wechat', { aliPrepayId: 'order-1', wxAppId: 'wx' })).toBeUndefined();
  expect(payAppOrder('douyin', null)).toBeUndefined();
  expect(payAppOrder('wechat', { wxPrepayId: 'p', wxMchId: 17 })?.order).toMatchObject({
    partnerId: '17',
    nonceStr: '',
  });
  expect(agreementOf('douyin', 'not JSON')).toBeUndefined();
  expect(agreementOf('douyin', '{"id":1}')).toEqual({ app: 'douyin', request: { id: 1 } });
});
