/*
 * Draws a themed scene and a cake medallion in the same theme.
 */
import { themes } from '../../../src/pages/campaigns/seasonal/themes';
import { medallion, scene } from '../campaign';

/**
 * `pixels` follows the spread, so 6 replaces any value the medallion brings.
 */
export const pictures = {
  dbj: scene(themes.musicDay),
  start_bj1: { ...medallion('cake', themes.musicDay), pixels: 6 },
};
