/*
 * Combines two dark signs with a scene and nine medallions, the latter all drawn from one theme.
 */
import { themes } from '../../../src/pages/campaigns/lightup/themes';
import { medallions, scene } from '../campaign';
import { ink } from '../palette';
import { icon } from '../picture';

/**
 * The medallions are spread in last, so a key of theirs equal to one above would replace it.
 */
export const pictures = {
  refresh_icon: icon('refresh', 18, ink),
  history_icon: icon('history', 18, ink),
  dbj: scene(themes.newYear),
  ...medallions(themes.newYear, 23, [
    'fountain',
    'trees',
    'building-bank',
    'masks-theater',
    'school',
    'building-skyscraper',
    'building-stadium',
    'building-store',
    'building-lighthouse',
  ]),
};
