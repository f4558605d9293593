/*
 * Gives the chosen outcome back to the caller and emits no event. Payments carry a number in
 * `errCode`, contracts a text in `code`, with `errStr` beside it where no contract came about.
 */
import type { WechatMoudle as Module } from '../wechat/wechatAndroid';
import type { WechatPayOrder } from '../wechat/WechatSdk';

import type { StandIn } from './modules';
import { payOrder, signAgreement } from './payOrder';

export const WechatMoudle: StandIn<Module> = {
  isSupported: () => true,

  onPay: ({ prepayId }: WechatPayOrder) =>
    payOrder('微信支付', prepayId, {
      paid: { errCode: 0 },
      cancelled: { errCode: -2 },
      failed: { errCode: -1 },
    }),

  onSigned: (agreement: string) =>
    signAgreement('微信支付', agreement, {
      signed: { code: '9000' },
      cancelled: { code: '-2', errStr: '用户取消' },
      failed: { code: '-1', errStr: '签约失败' },
    }),
};
