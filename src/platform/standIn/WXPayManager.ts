/*
 * Emits the outcome that the tester chose for a payment or a contract. A payment also resolves
 * with its result, but a contract resolves with nothing, so its event is the only news of it.
 */
import type { WXPayManager as Module } from '../wechat/wechatIos';

import type { StandIn } from './modules';
import { payOrder, signAgreement } from './payOrder';
import { phone } from './phone';

/**
 * Success is `1` for a payment, but `9000` for a contract.
 */
export const WXPayManager: StandIn<Module> = {
  async sendWechatPayReq(_partnerId: string, prepayId: string) {
    const outcomes = { paid: '1', cancelled: '-2', failed: '-1' };
    const result = await payOrder('微信支付', prepayId, outcomes);
    phone.emit('WXPayManager', 'returnpayinfo', result);
    return result;
  },

  async sendWechatReq(agreement: string) {
    const outcomes = { signed: '9000', cancelled: '-2', failed: '-1' };
    const result = await signAgreement('微信支付', agreement, outcomes);
    phone.emit('WXPayManager', 'returnRNData', result);
  },
};
