import { s } from '@/utils/scaleSize';

/** From one station to the next. */
export const STEP = s(55);
/** Free space at both ends. */
export const END_SPACE = s(30);
/** The middle of a station's node, from the left of its column and from the top of the strip. */
export const NODE = { x: s(26), y: s(50) };
/** Of the road that joins the nodes. */
export const BAR_HEIGHT = s(6);

/** How far the strip is scrolled to show a station: the first ones need no scrolling. */
export const offsetOf = (index: number): number => (index > 3 ? index * STEP - s(145) : 0);
