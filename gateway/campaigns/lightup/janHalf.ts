/*
 * Sets up eight badges with ids 37 to 44, the last marked as special, and a lottery that opens
 * after all eight.
 */
import { themes } from '../../../src/pages/campaigns/lightup/themes';
import type { Campaign } from '../Campaign';

import { placeGroup, type PlaceRow } from './placeGroup';

const theme = themes.janHalf;
const names = ['赏月徽章', '汤圆徽章', '鱼灯徽章', '花灯徽章', '灯谜徽章', '烟火徽章', '凤羽徽章'];

/**
 * The `undefined` holds the place of the icon, so no pictures are made; the settings after it are
 * laid over those that `placeGroup` works out.
 */
const badges = placeGroup({
  groupCode: 8,
  theme,
  firstId: 37,
  places: [
    ...names.map((name): PlaceRow => [name, undefined, { btnDesc: '去点亮' }]),
    ['灯王徽章', undefined, { btnDesc: '乘车点亮', special: true }],
  ],
  grandPrize: '元宵大礼',
});

const settings = {
  prizeDesc: '集齐八枚徽章，抽元宵大礼',
  endTakeDesc: '奖品请在活动结束后七日内领取',
};

export const janHalf: Campaign = {
  route: 'JanHalf',
  theme,
  emblem: 'moon-stars',
  groups: [{ ...badges, settings }],
};
