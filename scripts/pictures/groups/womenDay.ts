/*
 * Pairs a theme's scene with a heart in its sky colour.
 */
import { themes } from '../../../src/pages/campaigns/seasonal/themes';
import { scene } from '../campaign';
import { icon } from '../picture';

export const pictures = {
  dbj: scene(themes.charm),
  charm_icon: icon('filled/heart', 16, themes.charm.sky),
};
