/*
 * Draws pictures as SVG text in place of image files. Helpers such as `banner`, `story` and
 * `chapter` assemble a size and a list of parts, `drawings` keeps the results by name from the
 * moment the module loads, and `couponPicture` picks one by the file name in the request. Advert
 * banners are generated from the activities, so a new advert gets its picture without an entry of
 * its own.
 */
import { blue, green, orange, red, redPale, white } from '../../scripts/pictures/palette';
import { box, disc } from '../../scripts/pictures/parts';
import { label } from '../../scripts/pictures/picture';
import { busSide, city, doubleDecker } from '../../scripts/pictures/scenery';
import type { Answer, Request } from '../exchange';
import { svg } from '../plain/pictures';

import { couponAdvert, listedAdverts } from './activities';

/**
 * The parts are joined in order and later ones cover earlier ones, so backgrounds come first.
 */
type Drawing = [width: number, height: number, ...parts: string[]];

const veil = (opacity: number) => `rgba(255,255,255,${opacity})`;
const skyline = (y: number, width: number) =>
  city({ x: 0, y, width }, veil(0.12), veil(0.16), veil(0.3));
const whiteBus = (glass: string) => ({ body: white, shade: '#E9ECF0', glass });

/**
 * `as const` keeps the spread a pair of numbers. As a plain array it would not fit the start of a
 * `Drawing`. The bus takes the ground's colour as its glass, so its windows seem see-through.
 */
const banner = (width: number, height: number, title: string, ground: string): Drawing => [
  ...([width, height] as const),
  box(0, 0, width, height, 0, ground),
  skyline(height, width),
  busSide({ x: width - 140, y: height - 58, width: 120 }, whiteBus(ground)),
  label(title, 24, height / 2, { size: 26, anchor: 'start' }),
];

/**
 * The path draws the road with rounded lower corners: 170 + 27 + 12 is the full height of 209, and
 * the radius of 12 matches that of the sky behind it.
 */
const story = (year: string, sky: string, body: string): Drawing => [
  315,
  209,
  box(0, 0, 315, 209, 12, sky),
  city({ x: 0, y: 170, width: 315 }, veil(0.45), veil(0.6), veil(0.9)),
  '<path d="M0 170h315v27a12 12 0 0 1 -12 12H12a12 12 0 0 1 -12 -12z" fill="#6B7079"/>',
  doubleDecker({ x: 70, y: 86, width: 176 }, { body, shade: '#00000033', glass: '#F6EFE6' }),
  label(year, 16, 36, { size: 24, colour: '#4A3426', anchor: 'start' }),
];

/**
 * Centres lie at 65, 172 and 279, which spreads three steps evenly over a width of 345. A fourth
 * would fall outside.
 */
const step = (text: string, at: number) =>
  disc(65 + at * 107, 62, 24, red) +
  label(String(at + 1), 65 + at * 107, 70, { size: 22 }) +
  label(text, 65 + at * 107, 114, { size: 14, colour: '#333333' });

const introduction = [
  '每天一张免费乘车券',
  '领券后出示二维码',
  '一人一座 快速直达',
  '用完次日再领',
];

/**
 * Chapters are 350 apart and their boxes 320 high, leaving 30 between them. Four fill 1400, the
 * height of `Introduction`, and there are four colours, so another chapter needs both extended.
 */
const chapter = (text: string, at: number) =>
  `<g transform="translate(0 ${at * 350})">${box(20, 20, 335, 320, 14, [red, orange, green, blue][at]!)}` +
  `${skyline(300, 375)}${busSide({ x: 98, y: 226, width: 180 }, whiteBus('#8C939D'))}` +
  `${label(text, 187, 110, { size: 26 })}</g>`;

/**
 * Colours for the advert banners go by position, not by `advId`: the first is red and the fourth,
 * `couponAdvert`, is blue. A fifth advert needs a fifth colour.
 */
const drawings: Record<string, Drawing> = {
  actBG: [375, 420, box(0, 0, 375, 420, 0, red), disc(320, 70, 90, '#CE1720'), skyline(230, 375)],
  qd_bj: [
    375,
    667,
    box(0, 0, 375, 667, 0, '#A8121A'),
    disc(320, 90, 110, '#B31C24'),
    label('双层巴士的故事', 187, 150, { size: 34 }),
    label('从第一班到今天', 187, 188, { size: 16, colour: '#FFD58A', bold: false }),
  ],
  qd_t1: story('1992', '#E8D5B5', '#8C5A3C'),
  qd_t2: story('1998', '#F1DDB0', '#B5651D'),
  qd_t3: story('2005', '#CFE3D4', green),
  qd_t4: story('2012', '#D5D3DE', '#7A7F8C'),
  qd_t5: story('2019', '#C9DDF5', blue),
  qd_t6: story('今天', '#FFD9B8', red),

  banner: banner(375, 180, '澈港专线', '#E8646A'),
  coupon: [
    44,
    44,
    box(2, 9, 40, 26, 5, red),
    disc(2, 22, 4, redPale) + disc(42, 22, 4, redPale),
    label('免', 22, 28, { size: 16 }),
  ],
  switch: [
    44,
    44,
    `<circle cx="22" cy="22" r="21" fill="${white}" stroke="#DDDDDD"/>`,
    `<path d="M13 18h18l-5 -5M31 26H13l5 5" fill="none" stroke="${red}" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round"/>`,
  ],
  Introduction: [375, 1400.5, box(0, 0, 375, 1401, 0, white), ...introduction.map(chapter)],

  steps: [345, 150, box(0, 0, 345, 150, 0, redPale), ...['领取', '到店出示', '立享优惠'].map(step)],
  ...Object.fromEntries(
    [...listedAdverts, couponAdvert].map(({ advId, advName }, at) => [
      `banner${advId}`,
      banner(345, 175, advName ?? '', [red, green, orange, blue][at]!),
    ]),
  ),
};

/** The hosted pictures of the double-decker, the special lines and the coupon activities. */
export function couponPicture({ path }: Request): Answer {
  // Takes the last part of the path without its extension: "/images/activities/banner2.png" gives
  // "banner2". A path without an extension gives an empty name.
  const name = /(\w+)\.\w+$/.exec(path)?.[1] ?? '';
  // A name missing from the table still gets a picture, a red banner with that name as its title,
  // instead of an error.
  const [width, height, ...parts] = drawings[name] ?? banner(345, 175, name, red);
  return svg(width, height, `<g font-family="sans-serif">${parts.join('')}</g>`);
}
