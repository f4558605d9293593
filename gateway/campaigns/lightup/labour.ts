/*
 * Sets up six places with ids 74 to 79, each with its opening times.
 */
import { themes } from '../../../src/pages/campaigns/lightup/themes';
import type { Campaign } from '../Campaign';

import { placeGroup } from './placeGroup';

const theme = themes.labour;
const daily = { actDay: '每日 9:00–17:00' };

/**
 * A row's own settings win over the generated ones: the last place replaces the directions in
 * `desc`, while the others keep them.
 */
const group = placeGroup({
  groupCode: 22,
  theme,
  firstId: 74,
  places: [
    ['市民广场', 'fountain', { actDay: '全天开放' }],
    ['市民公园', 'trees', daily],
    ['澈港博物馆', 'building-bank', daily],
    ['澈港大剧院', 'masks-theater', daily],
    ['澈港大学', 'school', { actDay: '周六、周日' }],
    ['阿帆', 'sailboat', { actDay: '全天开放', desc: '在微信小程序乘车，即可点亮阿帆。' }],
  ],
  grandPrize: '公交模型',
});

export const labour: Campaign = { route: 'LabourPage', theme, emblem: 'balloon', groups: [group] };
