import { imgs } from '@/assets/imgs';

import type { CodeTab } from '../shared/CodeTabs';

import type { TabName } from './useVisit';

interface HubTab extends CodeTab<TabName> {
  /** Told to a rider who taps it before authorising the app. Without it the tab is always open. */
  refusal?: string;
}

/** From left to right. */
export const hubTabs: HubTab[] = [
  {
    name: 'customBus',
    label: '定制公交',
    icon: imgs.home.dingzhigongjiao2,
    refusal: '请先完善公交信息',
  },
  { name: 'bus', label: '公交', icon: imgs.ridecode.gongjiao },
  { name: 'metro', label: '地铁', icon: imgs.ridecode.ditie, refusal: '请先授权app' },
  { name: 'district', label: '汐湾公交', icon: imgs.ridecode.xwgj, refusal: '请先授权app' },
  { name: 'tickets', label: '票夹', icon: imgs.ridecode.Tickets, refusal: '请先授权' },
];
