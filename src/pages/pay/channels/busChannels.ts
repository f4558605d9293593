import type { ImageSourcePropType } from 'react-native';

import { answerOf, dataOf, rowsOf } from '@/api/answers';
import { getCardType, signApply, signQuery } from '@/api/card';
import { sameCode, type Numeric } from '@/api/numeric';
import type { ChannelKind } from '@/api/payRecords';
import { store } from '@/app/store';
import { imgs } from '@/assets/imgs';
import { agreementOf, type Agreement, type PayApp } from '@/platform/payApps';

/** A password-free way to pay for the home city's buses. */
export interface BusChannel {
  subType: number;
  app: PayApp;
  name: string;
  /** Its numbers at the agreement service. */
  payType: 1 | 2 | 3;
  signChannel: '1' | '2' | '3';
  icon: ImageSourcePropType;
  logo: ImageSourcePropType;
}

export const alipayChannel: BusChannel = {
  subType: 12,
  app: 'alipay',
  name: '支付宝',
  payType: 1,
  signChannel: '1',
  icon: imgs.mine.zfb_icon,
  logo: imgs.mine.zhifubao,
};

const busChannels: BusChannel[] = [
  alipayChannel,
  {
    subType: 15,
    app: 'wechat',
    name: '微信',
    payType: 2,
    signChannel: '2',
    icon: imgs.mine.icon64_appwx_logo,
    logo: imgs.mine.WePayLogo,
  },
  {
    subType: 23,
    app: 'douyin',
    name: '抖音',
    payType: 3,
    signChannel: '3',
    icon: imgs.mine.douyin_icon,
    logo: imgs.mine.douyin_icon,
  },
];

export const busChannelOf = (subType: Numeric): BusChannel | undefined =>
  busChannels.find((channel) => sameCode(channel.subType, subType));

/** The one sub-type that is topped up instead of signed. */
export const isWallet = (subType: Numeric): boolean => sameCode(subType, 11);

/** The kinds of channel that the rider has or may open; nothing where the call failed. */
export async function askChannelKinds(): Promise<ChannelKind[] | undefined> {
  const rider = await store.get('userInfo');
  return rider ? rowsOf(getCardType({ phone: rider.loginName })) : undefined;
}

/** Nothing where the server did not say. */
export const askIsSigned = ({ payType }: BusChannel): Promise<boolean | undefined> =>
  answerOf(dataOf(signQuery({ payType })).then((data) => data?.signStatus === '1'));

/** What the channel's pay app is to sign; nothing where the server gave none. */
export const applyToSign = ({ app, signChannel }: BusChannel): Promise<Agreement | undefined> =>
  answerOf(dataOf(signApply({ signChannel })).then((data) => agreementOf(app, data?.signParams)));
