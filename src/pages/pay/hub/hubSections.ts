/*
 * Turns a snapshot of the hub's view into titled lists of rows, without loading anything. The city
 * decides: the home city gets three sections, 岐原 or a city with an Alipay entry gets one section
 * with one row, and any other city, or none yet, gets an empty list. Presses go to a page or call
 * the actions handed in, and a changed state appears once this is called with a newer view.
 */
import type { PayType } from '@/api/payRecords';
import { routerHelper, type Target } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { homeCity, qiyuan } from '@/codes/cities';
import { toastUtil } from '@/components/overlay/toast';
import type { DistrictChannel } from '@/platform/districtCard/DistrictCardSdk';
import type { MetroChannel } from '@/platform/metro/MetroSdk';

import { alipayCityOf } from '../channels/alipayCities';
import { alipayChannel, busChannelOf, isWallet } from '../channels/busChannels';
import { busIcon, type Channel } from '../channels/ChannelRow';
import { isSdkChannelSigned, QIYUAN_CHANNEL } from '../channels/sdkChannels';
import { signedWord } from '../channels/signedWord';

import type { HubSteps, HubView } from './hubSteps';

export interface Section {
  title: string;
  rows: Channel[];
}

/**
 * Just the calls that rows trigger; loading stays with whoever holds the HubSteps.
 */
type Actions = Pick<HubSteps, 'openSaasType' | 'topUp' | 'signDistrict'>;

const { icon } = alipayChannel;
const to = (target: Target) => () => routerHelper.navigate(target);
const state = (isOpened: boolean) => ({ isOpened, word: signedWord(isOpened) });

function busRow(type: PayType, { openSaasType, topUp }: Actions): Channel {
  const subType = type.cardSbuTypeId;
  // It takes both: aliAuth 1 with isCard 0 is still unopened, and the press then goes to
  // openSaasType.
  const isOpened = type.aliAuth === 1 && type.isCard === 1;
  // Holds the parts that all bus rows share. It drops whenOpened for an unopened type, so the
  // returns below need not check isOpened for the press.
  const row = (word: string | undefined, whenOpened: Channel['onPress']): Channel => ({
    icon: busIcon(subType),
    label: type.cardSbuTypeName ?? '',
    word,
    isOpened,
    onPress: isOpened ? whenOpened : () => openSaasType(subType),
  });
  if (isWallet(subType)) return row('去充值', topUp);
  const channel = busChannelOf(subType);
  // Without a channel there is no sub type to hand to the sign page, so an opened row can only
  // answer with a toast.
  if (!channel) return row(undefined, () => toastUtil.message('未知卡类型'));
  const params = { cardSbuType: channel.subType };
  return row(signedWord(isOpened), to({ name: 'PayManageSignPage', params }));
}

function metroRow(channel: MetroChannel): Channel {
  const name = channel.payWayName ?? '';
  return {
    icon,
    label: `地铁-${name}`,
    ...state(isSdkChannelSigned(channel)),
    onPress: to({ name: 'PayManageSignDTPage', params: { title: `地铁 - ${name}`, isDT: true } }),
  };
}

function districtRow(channel: DistrictChannel, { signDistrict }: Actions): Channel {
  const label = channel.payWayName ?? '';
  const isSigned = isSdkChannelSigned(channel);
  const manage = to({ name: 'PayManageSignXWPage', params: { title: `汐湾公交 - ${label}` } });
  return { icon, label, ...state(isSigned), onPress: isSigned ? manage : signDistrict };
}

/**
 * The titles stand from the first draw: bus and district simply have no rows while their lists are
 * empty, as in nothingYet.
 */
const homeSections = ({ bus, metro, district }: HubView, actions: Actions): Section[] => [
  { title: '澈港公交乘车码', rows: bus.map((type) => busRow(type, actions)) },
  {
    title: '澈港地铁乘车码',
    rows: metro.length > 0 ? metro.map(metroRow) : [{ icon, label: '您未开通地铁业务' }],
  },
  { title: '澈港汐湾公交乘车码', rows: district.map((one) => districtRow(one, actions)) },
];

/** What the hub lists for the city on view. */
export function hubSections(view: HubView, actions: Actions): Section[] {
  const { city } = view;
  if (city === homeCity) return homeSections(view, actions);
  if (city === qiyuan) {
    const label = QIYUAN_CHANNEL;
    const onPress = to({ name: 'QYManage', params: { title: label } });
    // The view keeps the signed state under the city's code. A key that has not been loaded is
    // undefined, which !! turns into false.
    const row = { icon: imgs.mine.wechatIcon, label, ...state(!!view[city.code]), onPress };
    return [{ title: '岐原公交乘车码', rows: [row] }];
  }
  const partner = alipayCityOf(city);
  // The check on city also narrows its type, which the lines below need to read its code and name.
  if (!city || !partner) return [];
  const onPress = to({ name: partner.route, params: { title: partner.title } });
  const row = { icon, label: partner.title, ...state(!!view[city.code]), onPress };
  return [{ title: city.codeName, rows: [row] }];
}
