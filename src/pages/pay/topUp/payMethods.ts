import type { ImageSourcePropType } from 'react-native';

import { imgs } from '@/assets/imgs';
import { OS } from '@/platform/os';
import type { PayApp, PayAppResult } from '@/platform/payApps';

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

const FAILED = '充值失败';

/** What the rider is told of a top-up that was not paid. A missing pay app has been told. */
export function whyUnpaid(app: PayApp, { outcome, answer }: PayAppResult, os = OS) {
  if (outcome === 'refused') return app === 'wechat' && os === 'ios' ? '支付失败' : FAILED;
  if (outcome !== 'failed') return undefined;
  const status = (answer as { resultStatus?: string } | undefined)?.resultStatus;
  return app === 'alipay' && status ? String(status) : FAILED;
}
