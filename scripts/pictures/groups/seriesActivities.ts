/*
 * Draws a scene and signs for eggs and a calendar, with two colours taken from the same theme.
 */
import { themes } from '../../../src/pages/campaigns/seasonal/themes';
import { scene } from '../campaign';
import { icon } from '../picture';

/**
 * A change to the theme recolours these signs too.
 */
const { accent, glow } = themes.egg;

export const pictures = {
  dbj: scene(themes.egg),
  egg: icon('filled/egg', 22, '#F0A024'),
  ydk: icon('filled/egg', 30, glow),
  wdk: icon('egg', 30, '#B2B2B2'),
  bk: icon('calendar-plus', 30, accent, 2),
};
