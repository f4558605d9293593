/*
 * Links two groups: lighting one of the six places also completes the next mission in `prizes`.
 * The owner starts with every place earned but unlit, so the lightings can be tried one after
 * another.
 */
import { themes } from '../../../src/pages/campaigns/lightup/themes';
import type { GroupData } from '../../missions/GroupData';
import { PRIZE } from '../../missions/Ledger';
import { placePictures } from '../artwork';
import { RUNNING, type Campaign } from '../Campaign';

import { completesNextOf, earnedAll, placeGroup, placePrize } from './placeGroup';

const theme = themes.clockRazode;
const emblem = 'award';

const card = {
  prizeId: 103_150,
  prizeType: PRIZE.picture,
  prizeName: '公交典藏卡',
  imgUrl: placePictures('prize-card', emblem, theme)[1],
};

/**
 * Mission ids follow the position in the joined list, prize ids the number given to `placePrize`:
 * mission 111 has prize 103100, and 114 has 103104, the gift that has run out. With five missions
 * for six places, the last lighting finds nothing left to complete.
 */
const prizes: GroupData = {
  groupCode: 31,
  days: RUNNING,
  missions: [card, ...[0, 1, 2, 4].map((at) => placePrize(31, at))].map((prize, at) => ({
    missionId: 110 + at,
    missionName: `点亮${at + 1}站`,
    prizes: [prize],
  })),
};

const places: GroupData = {
  ...placeGroup({
    groupCode: 29,
    theme,
    firstId: 104,
    places: [
      ['市民广场', 'fountain'],
      ['湖滨公园', 'trees'],
      ['文化宫', 'palette'],
      ['图书馆', 'books'],
      ['澈港大学', 'school'],
      ['科技园', 'building-skyscraper'],
    ],
  }),
  start: (visit) => earnedAll(places, visit),
  onDone: completesNextOf(prizes),
};

export const clockRazode: Campaign = {
  route: 'ClockRazodePage',
  theme,
  emblem,
  groups: [places, prizes],
};
