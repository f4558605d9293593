export { isEmptyPayload, isUnderWay, whyUnclear } from './alipayCounter';
export { agreementOf, douyinOrder, payAppOrder, wechatOrder } from './orders';
export { hasFailed } from './PayApp';
export type { Agreement, PayApp, PayAppOrder, PayAppResult, PayApps } from './PayApp';
export { payApps, payInApp, signInApp } from './payInApp';
export type { DouyinPayOrder } from '../douyin/DouyinSdk';
export type { WechatPayOrder } from '../wechat/WechatSdk';
