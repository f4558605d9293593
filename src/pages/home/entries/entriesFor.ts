/*
 * Builds the list of functions for the home tab's grid, each with its label, icon, gate and the
 * action that opens it. `entriesFor` sets the order and leaves out what does not apply to the
 * rider, while `screen` and `page` make the actions for screens and web pages. Building the list
 * opens nothing; the grid passes `open` to the gate on a press. Labels serve as React keys there,
 * so no two may be the same.
 */
import type { ImageSourcePropType } from 'react-native';

import { startVoiceMode } from '@/app/broadcast/startVoiceMode';
import { CulturalTourismUrl, myConfig } from '@/app/config';
import type { gates } from '@/app/gates/gates';
import { routerHelper, type BareName } from '@/app/navigation/routerHelper';
import { settings } from '@/app/settings/settings';
import { store } from '@/app/store';
import { imgs } from '@/assets/imgs';
import { showDialog } from '@/components/overlay/dialog';
import { toastUtil } from '@/components/overlay/toast';
import { openOwnPage } from '@/missions/prizeAddress';
import { WechatHelper } from '@/platform/WechatHelper';

export interface HomeEntry {
  label: string;
  icon: ImageSourcePropType;
  isNew?: boolean;
  /**
   * Typed by the keys of `gates`, so an entry that names an unknown gate does not compile.
   */
  gate: keyof typeof gates;
  open: () => void | Promise<void>;
}

export interface EntryRider {
  isDriver: boolean;
  /** Address of the questionnaire that the rider is asked to fill in, if any. */
  questionnaire?: string;
}

/**
 * Returns a function instead of navigating at once, as `open` must wait for the press.
 */
const screen = (name: BareName) => () => routerHelper.navigate(name);

/** An entry that opens a page of the operator's under its own name. */
const page = (
  label: string,
  icon: HomeEntry['icon'],
  gate: HomeEntry['gate'],
  uri: string,
): HomeEntry => ({
  label,
  icon,
  gate,
  open: () => openOwnPage(uri, label),
});

async function openShop(): Promise<void> {
  // Neither read needs the other, so they run together. A missing value becomes an empty string
  // below, which keeps the word "undefined" out of the address.
  const [user, userId] = await Promise.all([store.get('userInfo'), store.get('userId')]);
  const rider = `phoneNumber=${user?.loginName ?? ''}&userId=${userId ?? ''}`;
  const params = { uri: `${myConfig.request.shop}?${rider}`, title: '公交市集' };
  routerHelper.navigate({ name: 'WebViewStorePage', params });
}

const { miniProgramId, channelCode } = settings.rideHailing;
/**
 * Put together once, when the module loads, from the channel code in the settings.
 */
const START = `/pages/index/index?p=wyc-carpool-minibus&dchn=${channelCode}`;

/** Rides on call are the partner's: the rider has to agree before its mini program opens. */
function offerRideHailing(): void {
  showDialog({
    title: '关联应用启动授权',
    content: '澈港公交APP将关联启动[滴滴出行小程序]，为您提供更多出行服务。是否同意此次关联启动?',
    buttons: [
      { text: '不同意' },
      {
        text: '同意',
        primary: true,
        // The mini program starts only from here; the other button carries no action.
        onPress: () => WechatHelper.toWXMiniProgram(miniProgramId, START),
      },
    ],
  });
}

/** The home tab's function grid, in its order. */
export function entriesFor({ isDriver, questionnaire }: EntryRider): HomeEntry[] {
  const { home, specialLine } = imgs;
  const { request } = myConfig;
  // An entry that does not apply stands as `false` in its place, which keeps the order readable as
  // one list. There are 16 places; without a questionnaire and for a rider who is no driver, 14
  // entries remain, which makes three rows of five instead of four. `!!` turns a missing or empty
  // address into `false`, as the filter below would let `undefined` or '' through.
  const entries: (HomeEntry | false)[] = [
    page('定制公交', home.dingzhigongjiaoNew, 'identity', request.customMadeBusOnLine),
    { label: '网约公交', icon: home.wygj, isNew: true, gate: 'none', open: offerRideHailing },
    { label: '公交市集', icon: home.shopIcon, gate: 'identity', open: openShop },
    {
      label: '特价包车',
      icon: home.contractCar,
      gate: 'none',
      open: () => toastUtil.message('敬请期待'),
    },
    { label: '语音站牌', icon: home.voiceIcon2New, gate: 'none', open: startVoiceMode },
    !!questionnaire && page('问卷收集', home.wenjuan, 'login', questionnaire),
    page('畅游澈港', home.CulturalTourism, 'login', CulturalTourismUrl),
    page('失物招领', home.lostAny, 'identity', request.lostUrl),
    page('公交众筹', home.gjzc, 'identity', request.crowdFundUrl),
    { label: '数字典藏馆', icon: home.szdcg, gate: 'none', open: screen('CollectionHallPage') },
    { label: '退休计算', icon: home.fdnljs, gate: 'none', open: screen('RetAgeCalcPage') },
    {
      label: '智驾专线',
      icon: home.intelligentDriving,
      isNew: true,
      gate: 'none',
      open: screen('AiBusStartPage'),
    },
    page('称谓计算', home.cwjs, 'none', request.chjsUrl),
    { ...page('公务租车', home.gwzc, 'login', request.gwzcUrl), isNew: true },
    isDriver && {
      label: '司机签到',
      icon: home.sjqdm,
      gate: 'none',
      open: screen('DriverCodePage'),
    },
    {
      label: '24路专线',
      icon: { uri: specialLine.homeIcon },
      gate: 'none',
      open: screen('SpecialLinePage'),
    },
  ];
  // Leaving out `false` also narrows the element type to `HomeEntry`, which the return type asks
  // for.
  return entries.filter((entry) => entry !== false);
}
