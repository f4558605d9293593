import type { WXPayManager as Module } from '../wechat/wechatIos';

import type { StandIn } from './modules';
import { payOrder } from './payOrder';
import { phone } from './phone';
import { vendorPage } from './vendorPage';

export const WXPayManager: StandIn<Module> = {
  async sendWechatPayReq(_partnerId: string, prepayId: string) {
    const outcomes = { paid: '1', cancelled: '-2', failed: '-1' };
    const result = await payOrder('微信支付', prepayId, outcomes);
    phone.emit('WXPayManager', 'returnpayinfo', result);
    return result;
  },

  async sendWechatReq() {
    const outcomes = { 签约成功: '9000', 取消: '-2', 失败: '-1' };
    const result = await vendorPage('微信支付', '开通免密支付', outcomes);
    phone.emit('WXPayManager', 'returnRNData', result);
  },
};
