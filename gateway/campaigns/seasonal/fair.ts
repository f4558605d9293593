/*
 * Lists what a blind box may hold, one mission for each content, and supplies the page's
 * background and box pictures. The keys of `remote` are the part of a picture's path after
 * `/bus_act/`, by which `remotePicture` finds the drawing.
 */
import { medallion, scene } from '../../../scripts/pictures/campaign';
import { themes } from '../../../src/pages/campaigns/seasonal/themes';
import { RUNNING, type Campaign } from '../Campaign';

import { emblemOf, rules } from './parts';

const theme = themes.fair;
const box = () => medallion('gift', theme);

/**
 * The order of the keys sets the mission ids, 6301 for the first to 6305 for the last, so
 * inserting an entry in the middle renumbers those after it.
 */
const CONTENTS = {
  生态大米: 'wheat',
  高山绿茶: 'leaf',
  当季苹果: 'apple',
  有机蔬菜: 'carrot',
  农家鸡蛋: 'egg',
};

/** The box itself is sold by the mall: `mall/sections/fair.ts`. */
export const fair: Campaign = {
  route: 'AgriculturalFairPage',
  theme,
  emblem: 'wheat',
  groups: [
    {
      groupCode: 63,
      groupName: theme.title,
      days: RUNNING,
      groupRoleDesc: rules(
        '每个账号限购一个盲盒，售出不退。',
        '拆开盲盒后，凭二维码到农交会公交展台领取。',
      ),
      missions: Object.entries(CONTENTS).map(([missionName, icon], at) => ({
        missionId: 6301 + at,
        missionName,
        pictures: [emblemOf(icon, theme)],
      })),
    },
  ],
  remote: {
    'AgriculturalFair/all_bg.png': () => scene(theme),
    'AgriculturalFair/blind_box.png': box,
    'AgriculturalFair/blind_box2.png': box,
  },
};
