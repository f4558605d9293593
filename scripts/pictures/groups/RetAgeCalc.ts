/*
 * Draws the pictures of one group, which draw.ts writes out under their keys. The headings and the
 * calculator are built from shared parts.
 */
import { red, redPale, white } from '../palette';
import { box, disc } from '../parts';
import { icon, label, picture } from '../picture';

/**
 * Two lines from the left edge. Eight full-width characters at size 25 take 8 × 25 = 200, the
 * whole width, so a longer line would be cut off.
 */
const title = (first: string, second: string) =>
  picture(
    200,
    64,
    label(first, 0, 26, { size: 25, colour: red, anchor: 'start' }),
    label(second, 0, 58, { size: 25, colour: '#5C1A1D', anchor: 'start' }),
  );

/**
 * Two rows of three, 16 apart: key 5 lies at x 27 + 2 × 16 = 59, y 44 + 16 = 60. It ends at 71,
 * flush with the display above.
 */
const keys = [0, 1, 2, 3, 4, 5].map((at) =>
  box(27 + (at % 3) * 16, 44 + Math.floor(at / 3) * 16, 12, 12, 4, at === 5 ? '#FFC94D' : redPale),
);

/**
 * `pixels` must follow the spread to win over a value from it; at 1 the ground is 375 pixels wide
 * instead of 1125.
 */
export const pictures = {
  bg: {
    ...picture(
      375,
      200,
      '<linearGradient id="ground" x2="0" y2="1"><stop stop-color="#F9D3D4"/><stop offset="1" stop-color="#FDF1F1"/></linearGradient>',
      box(0, 0, 375, 200, 0, 'url(#ground)'),
      disc(330, 150, 84, '#FFFFFF66'),
      disc(20, 10, 60, '#FFFFFF40'),
    ),
    pixels: 1,
  },
  title: title('法定退休年龄', '计算器'),
  title2: title('延迟法定退休年龄', '对照表'),
  calc_icon: picture(
    96,
    88,
    `<g transform="rotate(8 48 44)">${[
      box(19, 6, 60, 76, 12, red),
      box(27, 15, 44, 21, 5, white),
      label('60+', 66, 31, { size: 14, colour: red, anchor: 'end' }),
      ...keys,
    ].join('')}</g>`,
  ),
  date_icon: icon('calendar-month', 18, '#666666', 1.4),
};
