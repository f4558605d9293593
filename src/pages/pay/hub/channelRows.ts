/*
 * Turns what is known about a payment channel into the row the hub draws: icon, label, a word for
 * its state and what a press does. The builders load nothing themselves. Navigation, toasts and
 * signing wait inside the press handlers, and the calls that some rows need are handed in.
 */
import type { ChannelKind } from '@/api/payRecords';
import { routerHelper, type Target } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { toastUtil } from '@/components/overlay/toast';
import type { DistrictChannel } from '@/platform/districtCard/DistrictCardSdk';
import type { MetroChannel } from '@/platform/metro/MetroSdk';

import type { AlipayCity } from '../channels/alipayCities';
import { alipayChannel, busChannelOf, isWallet } from '../channels/busChannels';
import { busIcon, signedWord, type Channel } from '../channels/ChannelRow';
import { isSdkChannelSigned, QIYUAN_CHANNEL } from '../channels/sdkChannels';

import type { HubCalls } from './hubCalls';

const { icon } = alipayChannel;
/**
 * Wraps the navigation in a handler, so that building a row does not already leave the page.
 */
const to = (target: Target) => () => routerHelper.navigate(target);
const state = (isOpened: boolean) => ({ isOpened, word: signedWord(isOpened) });

export function busRow(
  kind: ChannelKind,
  { openSaasType, topUp }: Pick<HubCalls, 'openSaasType' | 'topUp'>,
): Channel {
  const subType = kind.cardSbuTypeId;
  // Both flags must be the number 1; one of them alone counts as not opened.
  const isOpened = kind.aliAuth === 1 && kind.isCard === 1;
  // An unopened kind ignores whenOpened: its press starts the opening for its sub type.
  const row = (word: string | undefined, whenOpened: Channel['onPress']): Channel => ({
    icon: busIcon(subType),
    label: kind.cardSbuTypeName ?? '',
    word,
    isOpened,
    onPress: isOpened ? whenOpened : () => openSaasType(subType),
  });
  // The wallet is settled before the channel lookup and shows 去充值 in either state.
  if (isWallet(subType)) return row('去充值', topUp);
  const channel = busChannelOf(subType);
  // A sub type without a channel keeps its row but shows no word, and the toast comes only if it
  // counts as opened.
  if (!channel) return row(undefined, () => toastUtil.message('未知卡类型'));
  const params = { cardSbuType: channel.subType };
  return row(signedWord(isOpened), to({ name: 'PayManageSignPage', params }));
}

export const noMetro: Channel = { icon, label: '您未开通地铁业务' };

export function metroRow(channel: MetroChannel): Channel {
  const name = channel.payWayName ?? '';
  return {
    icon,
    label: `地铁-${name}`,
    ...state(isSdkChannelSigned(channel)),
    onPress: to({ name: 'PayManageSignDTPage', params: { title: `地铁 - ${name}`, isDT: true } }),
  };
}

export function districtRow(channel: DistrictChannel, sign: () => Promise<void>): Channel {
  const label = channel.payWayName ?? '';
  const isSigned = isSdkChannelSigned(channel);
  const manage = to({ name: 'PayManageSignXWPage', params: { title: `汐湾公交 - ${label}` } });
  // Unlike the metro row, which leads to its page in both states, an unsigned channel here is
  // signed straight from the hub.
  return { icon, label, ...state(isSigned), onPress: isSigned ? manage : sign };
}

export const qiyuanRow = (isSigned: boolean): Channel => ({
  icon: imgs.mine.wechatIcon,
  label: QIYUAN_CHANNEL,
  ...state(isSigned),
  onPress: to({ name: 'QYManage', params: { title: QIYUAN_CHANNEL } }),
});

export const alipayCityRow = ({ title, route }: AlipayCity, isSigned: boolean): Channel => ({
  icon,
  label: title,
  ...state(isSigned),
  onPress: to({ name: route, params: { title } }),
});
