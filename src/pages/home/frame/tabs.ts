/*
 * Describes a tab and builds the list for either mode. The list's order gives each tab the index
 * by which the bar and the switch know it, and its page name picks what is drawn behind it.
 */
import type { ImageSourcePropType } from 'react-native';

import { imgs } from '@/assets/imgs';

export type TabPage = 'home' | 'voiceHome' | 'route' | 'wallet' | 'mine';

export interface Tab {
  title: string;
  page: TabPage;
  icon: ImageSourcePropType;
  activeIcon: ImageSourcePropType;
}

const { maintab } = imgs;

/**
 * Lacks a page, because both modes share this title and these icons; tabsOf adds the page.
 */
const home = { title: '首页', icon: maintab.home, activeIcon: maintab.home_active };

const mine: Tab = {
  title: '我的',
  page: 'mine',
  icon: maintab.mine,
  activeIcon: maintab.mine_active,
};

const route: Tab = {
  title: '路线',
  page: 'route',
  icon: maintab.luxian,
  activeIcon: maintab.luxian_active,
};

const wallet: Tab = {
  title: 'vuv',
  page: 'wallet',
  icon: maintab.TravelDis,
  activeIcon: maintab.TravelActivity,
};

/** The tabs in their order; the ride-code button stands in their middle. */
export const tabsOf = (voiceMode: boolean): Tab[] =>
  voiceMode
    ? [{ ...home, page: 'voiceHome' }, mine]
    : [{ ...home, page: 'home' }, route, wallet, mine];
