/*
 * Exports the begonia theme's scene as `dbj`, together with medallions made from nine sign names.
 */
import { themes } from '../../../src/pages/campaigns/lightup/themes';
import { medallions, scene } from '../campaign';

export const pictures = {
  dbj: scene(themes.begonia),
  ...medallions(themes.begonia, 65, [
    'flower',
    'trees',
    'building-pavilion',
    'butterfly',
    'plant',
    'leaf',
    'seedling',
    'windmill',
    'sailboat',
  ]),
};
