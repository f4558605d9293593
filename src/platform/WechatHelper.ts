import { nativeModule } from './nativeModule';
import { OS } from './os';
import { wechatAndroid } from './wechat/wechatAndroid';
import { wechatIos } from './wechat/wechatIos';

/** Payments, agreements, mini programs and sharing through WeChat. */
export const WechatHelper =
  OS === 'ios'
    ? wechatIos(nativeModule('WXPayManager'))
    : wechatAndroid(nativeModule('WechatMoudle'));
