/*
 * Declares a campaign with one group of ten places to light up, laid out by `placeGroup`, and
 * exports it with its route, theme and emblem.
 */
import { themes } from '../../../src/pages/campaigns/lightup/themes';
import type { GroupData } from '../../missions/GroupData';
import type { Campaign } from '../Campaign';

import { earnedAll, placeGroup } from './placeGroup';

const theme = themes.razodeCar;

const group: GroupData = {
  ...placeGroup({
    groupCode: 28,
    theme,
    firstId: 94,
    places: [
      ['经典公交', 'bus'],
      ['有轨电车', 'train'],
      ['纯电巴士', 'bolt'],
      ['夜班巴士', 'moon-stars'],
      ['校园巴士', 'school'],
      ['观光巴士', 'camera'],
      ['机场快线', 'plane'],
      ['社区巴士', 'home'],
      ['水上巴士', 'ferry'],
      ['智驾巴士', 'steering-wheel'],
    ],
    grandPrize: '公交模型',
  }),

  // Refers to `group` from inside its own initialiser, which works because the body runs after the
  // assignment is done.
  start: (visit) => earnedAll(group, visit),
};

export const razodeCar: Campaign = {
  route: 'RazodeCarPage',
  theme,
  emblem: 'bus',
  groups: [group],
};
