/*
 * Exports the scene drawn from the lightup theme `dragonBoat` as `dbj`.
 */
import { themes } from '../../../src/pages/campaigns/lightup/themes';
import { scene } from '../campaign';

export const pictures = { dbj: scene(themes.dragonBoat) };
