/*
 * Sets up nine places to light, with ids 65 to 73 given by position; the lottery for the grand
 * prize opens after all nine.
 */
import { themes } from '../../../src/pages/campaigns/lightup/themes';
import type { Campaign } from '../Campaign';

import { placeGroup } from './placeGroup';

const theme = themes.begonia;
const names = [
  '海棠广场',
  '市民公园',
  '听雨亭',
  '蝶恋园',
  '学府花径',
  '绿荫步道',
  '新芽苗圃',
  '风车花田',
  '阿帆',
];

const group = placeGroup({
  groupCode: 21,
  theme,
  firstId: 65,
  places: names.map((name) => [name]),
  grandPrize: '海棠丝巾',
});

export const begonia: Campaign = { route: 'BegoniaPage', theme, emblem: 'flower', groups: [group] };
