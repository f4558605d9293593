import type { Numeric } from '@/api/numeric';
import type { PayOrder } from '@/api/payRecords';
import { parseRecord } from '@/utils/parseRecord';

import type { DouyinPayOrder } from '../douyin/DouyinSdk';
import type { WechatPayOrder } from '../wechat/WechatSdk';

import type { Agreement, PayApp, PayAppOrder } from './PayApp';

type Placed = PayOrder | null | undefined;

const text = (field: Numeric | null | undefined) => String(field ?? '');

/** WeChat's request from the gateway's fields; nothing without a prepay id. */
export function wechatOrder(placed: Placed): WechatPayOrder | undefined {
  if (!placed?.wxPrepayId) return undefined;
  return {
    appId: text(placed.wxAppId),
    partnerId: text(placed.wxMchId),
    prepayId: text(placed.wxPrepayId),
    package: 'Sign=WXPay',
    nonceStr: text(placed.wxNonceStr),
    timeStamp: text(placed.wxTimeStamp),
    sign: placed.wxSign ?? '',
  };
}

/** Douyin's request from the gateway's fields; nothing without a prepay id. */
export function douyinOrder(placed: Placed): DouyinPayOrder | undefined {
  if (!placed?.ttPrepayId) return undefined;
  return {
    appid: text(placed.ttAppid),
    partnerid: text(placed.ttPartnerid),
    prepayid: text(placed.ttPrepayId),
    package: text(placed.ttPackage),
    noncestr: text(placed.ttNonceStr),
    timestamp: text(placed.ttTimeStamp),
    sign: placed.ttSign ?? '',
  };
}

/** What `app` is to be handed for an order that the gateway has placed, if the answer holds it. */
export function payAppOrder(app: PayApp, placed: Placed): PayAppOrder | undefined {
  if (app === 'alipay') return placed?.aliPrepayId ? { app, order: placed.aliPrepayId } : undefined;
  if (app === 'wechat') {
    const order = wechatOrder(placed);
    return order && { app, order };
  }
  const order = douyinOrder(placed);
  return order && { app, order };
}

/** What `app` is to sign; nothing where the server's request is missing or unreadable. */
export function agreementOf(app: PayApp, signParams: unknown): Agreement | undefined {
  if (!signParams) return undefined;
  if (app !== 'douyin') return { app, request: signParams };
  const request = parseRecord(String(signParams));
  return Object.keys(request).length > 0 ? { app, request } : undefined;
}
