/*
 * Takes both the scene and eight medallions from one theme, so they share its look.
 */
import { themes } from '../../../src/pages/campaigns/lightup/themes';
import { medallions, scene } from '../campaign';

export const pictures = {
  dbj: scene(themes.janHalf),
  ...medallions(themes.janHalf, 37, [
    'moon-stars',
    'soup',
    'fish',
    'flower',
    'puzzle',
    'confetti',
    'feather',
    'crown',
  ]),
};
