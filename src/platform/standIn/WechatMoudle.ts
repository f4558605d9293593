import type { WechatMoudle as Module } from '../wechat/wechatAndroid';
import type { WechatPayOrder } from '../wechat/WechatSdk';

import type { StandIn } from './modules';
import { payOrder } from './payOrder';
import { vendorPage } from './vendorPage';

export const WechatMoudle: StandIn<Module> = {
  isSupported: () => true,

  onPay: ({ prepayId }: WechatPayOrder) =>
    payOrder('微信支付', prepayId, {
      paid: { errCode: 0 },
      cancelled: { errCode: -2 },
      failed: { errCode: -1 },
    }),

  onSigned: () =>
    vendorPage('微信支付', '开通免密支付', {
      签约成功: { code: '9000' },
      取消: { code: '-2', errStr: '用户取消' },
      失败: { code: '-1', errStr: '签约失败' },
    }),
};
