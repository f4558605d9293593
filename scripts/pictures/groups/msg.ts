/*
 * Offers one picture, a small grey chevron that points right.
 */
import { grey } from '../palette';
import { chevron } from '../picture';

export const pictures = { arrow_right: chevron('right', 14, grey) };
