import type { ImageSourcePropType } from 'react-native';

import { imgs } from '@/assets/imgs';
import { OS } from '@/platform/os';
import { whyUnclear, type PayApp, type PayAppResult } from '@/platform/payApps';

interface PayMethod {
  label: string;
  icon: ImageSourcePropType;
  regType: 1 | 2 | 5;
}

export const payMethods: Record<PayApp, PayMethod> = {
  douyin: { label: '抖音支付', icon: imgs.mine.douyin_icon, regType: 5 },
  alipay: { label: '支付宝', icon: imgs.mine.Alipay_Icon, regType: 1 },
  wechat: { label: '微信', icon: imgs.mine.icon64_appwx_logo, regType: 2 },
};

export const UNDER_WAY = '支付处理中';

/** What the rider is told of a top-up that has not been paid, or may not have been. */
export function whyUnpaid(app: PayApp, result: PayAppResult, os = OS): string | undefined {
  const { outcome, mayBeEarlier } = result;
  // A missing pay app has been told.
  if (outcome === 'done' || outcome === 'missing' || outcome === 'dropped') return undefined;
  const failed = app === 'wechat' && os === 'ios' ? '支付失败' : '充值失败';
  return whyUnclear(result) ?? (mayBeEarlier ? UNDER_WAY : failed);
}
