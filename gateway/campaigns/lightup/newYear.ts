/*
 * Links nine places to nine tasks, so that progress depends on how many places are lit and not on
 * which.
 */
import { themes } from '../../../src/pages/campaigns/lightup/themes';
import type { GroupData } from '../../missions/GroupData';
import { RUNNING, type Campaign } from '../Campaign';

import { completesNextOf, placeGroup, placePrize } from './placeGroup';

const theme = themes.newYear;

/** The ninth is the entry to the draw. */
const tasks: GroupData = {
  groupCode: 6,
  days: RUNNING,
  missions: Array.from({ length: 9 }, (_, at) => ({
    missionId: 14 + at,
    missionName: `打卡${at + 1}处`,
    prizes: at < 8 ? [placePrize(6, at)] : [],
  })),
};

const places = placeGroup({
  groupCode: 7,
  theme,
  firstId: 23,
  places: [
    ['市民广场'],
    ['市民公园'],
    ['澈港博物馆'],
    ['澈港大剧院'],
    ['澈港大学'],
    ['科技园'],
    ['体育中心'],
    ['湖滨夜市'],
    ['澈港灯塔', undefined, { special: true }],
  ],
});

/**
 * Whichever place is lit first completes task 14, the second 15, and the ninth 22, which has no
 * prize of its own. `tasks` must therefore have as many missions as there are places.
 */
export const newYear: Campaign = {
  route: 'NewYearPage',
  theme,
  emblem: 'confetti',
  groups: [tasks, { ...places, onDone: completesNextOf(tasks) }],
};
