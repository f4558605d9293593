/*
 * Draws the family cards, the signs for relatives and stops, and small ornaments that come in
 * mirrored pairs from one builder.
 */
import { blue, bluePale, green, greenPale, grey, red, redPale, white } from '../palette';
import { box, disc, tile } from '../parts';
import { chevron, icon, mark, picture } from '../picture';
import { city } from '../scenery';

/**
 * One shade for all three parts of the skyline makes it a flat silhouette. It ends at the right
 * edge, 170 + 181 = 351, and stands on the lower one.
 */
const face = (ground: string, shade: string) =>
  picture(
    351,
    120,
    box(0, 0, 351, 120, 0, ground),
    city({ x: 170, y: 120, width: 181 }, shade, shade, shade),
  );

/**
 * The line runs from 3 to 33, so `dotAt` 33 or 3 puts the dot on one end; with its radius of 2.5
 * it stays half a unit inside the picture.
 */
const rule = (dotAt: number) =>
  picture(36, 6, box(3, 2.5, 30, 1, 0, '#E5ABAE'), disc(dotAt, 3, 2.5, red));

/**
 * The paths keep 3 from the edges because half the stroke, 2, spreads around them.
 */
const hint = (path: string) =>
  picture(
    36,
    12,
    `<path d="${path}" fill="none" stroke="${grey}" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>`,
  );

/**
 * In `position_sel` the tick sits at 12.5, 12.5, inside the filled lower right triangle.
 */
export const pictures = {
  lnk_card: face('#D5E8FA', '#C3DCF4'),
  hx_card: face('#E4F2CF', '#D5E9B7'),
  head: picture(
    52,
    52,
    disc(26, 26, 26, white),
    mark('filled/user', 26, 26, { size: 32, colour: grey }),
  ),
  father_icon: tile('man', blue, bluePale),
  mom_icon: tile('woman', red, redPale),
  son_icon: tile('mood-kid', green, greenPale),
  right: chevron('right', 16, grey),
  left_line: rule(33),
  right_line: rule(3),
  up: hint('M3 9L18 3L33 9'),
  down: hint('M3 3L18 9L33 3'),
  position_icon: icon('filled/map-pin', 14, red),
  triangle_icon: icon('filled/caret-down', 10, grey),
  station_icon: icon('bus-stop', 20, red),
  position_sel: picture(
    18,
    18,
    `<path d="M18 0V18H0z" fill="${red}"/>`,
    mark('check', 12.5, 12.5, { size: 9, colour: white, line: 1.4 }),
  ),
};
