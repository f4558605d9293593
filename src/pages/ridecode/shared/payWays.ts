import type { ImageSourcePropType } from 'react-native';

import type { PayChannel } from '@/api/payRecords';
import { imgs } from '@/assets/imgs';

/** How the rider's money finds its way to the bus, as a rider sees it. */
export interface PayWay {
  label: string;
  icon: ImageSourcePropType;
  /** A reason to pay this way. */
  extra?: string;
}

export const wallet: PayWay = {
  label: '公交钱包',
  icon: imgs.ridecode.wallet,
  extra: '85折乘车',
};
export const alipay: PayWay = { label: '支付宝免密支付', icon: imgs.mine.Alipay_Icon };
export const wechat: PayWay = { label: '微信免密支付', icon: imgs.mine.icon64_appwx_logo };
const douyin: PayWay = { label: '抖音免密支付', icon: imgs.mine.douyin_icon };

const byKind: Record<string, PayWay> = { 11: wallet, 12: alipay, 15: wechat, 23: douyin };

/** Nothing for a kind that the app does not know. */
export const payWayOf = ({ cardSubType }: PayChannel): PayWay | undefined => byKind[cardSubType];

/** What a blind rider hears of it. */
export const spoken = ({ label, extra }: PayWay): string => (extra ? `${label}，${extra}` : label);
