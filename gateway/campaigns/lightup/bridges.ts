/*
 * Sets up nine places with ids 45 to 53, directly before the 54 at which the shared invitation
 * steps begin, and adds those invitations as a second group.
 */
import { themes } from '../../../src/pages/campaigns/lightup/themes';
import type { Campaign } from '../Campaign';

import { invitations } from './invitations';
import { placeGroup } from './placeGroup';

const theme = themes.bridges;
const names = [
  '澈港大桥',
  '环湖桥',
  '文昌桥',
  '月洞桥',
  '状元桥',
  '彩虹桥',
  '风雨桥',
  '渔人桥',
  '阿帆',
];

const group = placeGroup({
  groupCode: 9,
  theme,
  firstId: 45,
  places: names.map((name) => [name]),
  grandPrize: '八桥纪念册',
});

export const bridges: Campaign = {
  route: 'EightBridge',
  theme,
  emblem: 'building-bridge-2',
  groups: [group, invitations],
};
