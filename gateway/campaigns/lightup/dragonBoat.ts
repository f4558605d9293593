/*
 * Sets up six places with pictures, half of them lit by the owner beforehand.
 */
import { themes } from '../../../src/pages/campaigns/lightup/themes';
import type { GroupData } from '../../missions/GroupData';
import type { Campaign } from '../Campaign';

import { litElsewhere, placeGroup } from './placeGroup';

const theme = themes.dragonBoat;

const group: GroupData = {
  ...placeGroup({
    groupCode: 26,
    theme,
    firstId: 88,
    places: [
      ['祈福广场', 'fountain'],
      ['艾草园', 'leaf'],
      ['民俗馆', 'building-pavilion'],
      ['鼓乐台', 'music'],
      ['龙舟渡', 'kayak'],
      ['阿帆', 'sailboat'],
    ],
    grandPrize: '端午香囊',
  }),
  settings: { title: '粽叶飘香，一路安康' },
  // Lights 88 to 90 as of yesterday; 91 to 93 are left for the owner to light before the lottery
  // opens.
  start: (visit) => litElsewhere(group, 3, visit),
};

export const dragonBoat: Campaign = {
  route: 'DragonBoatPage',
  theme,
  emblem: 'kayak',
  groups: [group],
};
