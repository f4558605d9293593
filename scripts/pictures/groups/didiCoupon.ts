/*
 * Exports the scene drawn from the seasonal `coupon` theme as `dbj`.
 */
import { themes } from '../../../src/pages/campaigns/seasonal/themes';
import { scene } from '../campaign';

export const pictures = { dbj: scene(themes.coupon) };
