/*
 * Sets up six places with pictures, of which the owner has already lit two.
 */
import { themes } from '../../../src/pages/campaigns/lightup/themes';
import type { GroupData } from '../../missions/GroupData';
import type { Campaign } from '../Campaign';

import { litElsewhere, placeGroup } from './placeGroup';

const theme = themes.clockIn520;

const group: GroupData = {
  ...placeGroup({
    groupCode: 24,
    theme,
    firstId: 81,
    places: [
      ['初见广场', 'hearts'],
      ['牵手公园', 'trees'],
      ['时光博物馆', 'hourglass'],
      ['告白剧院', 'masks-theater'],
      ['青春校园', 'school'],
      ['阿帆', 'sailboat'],
    ],
    grandPrize: '情侣公交卡',
  }),
  settings: { title: '坐上公交，去见想见的人' },
  // Lights 81 and 82 as of 24 hours ago, so today's one lighting without proof is still free. Four
  // places remain before the lottery opens.
  start: (visit) => litElsewhere(group, 2, visit),
};

export const clockIn520: Campaign = {
  route: 'ClockIn520Page',
  theme,
  emblem: 'hearts',
  groups: [group],
};
