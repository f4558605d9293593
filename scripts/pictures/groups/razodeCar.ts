/*
 * Pairs a themed scene with the picture for an empty list.
 */
import { themes } from '../../../src/pages/campaigns/lightup/themes';
import { scene } from '../campaign';
import { emptyPaper } from '../empty';

export const pictures = {
  dbj: scene(themes.razodeCar),
  no_data: emptyPaper('gift'),
};
