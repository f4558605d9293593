/*
 * Draws the pictures for a line's details: faint grounds, a piece of map, vehicles seen from the
 * side and signs for actions and crowding. `streets` turns a path into a rounded stroke and serves
 * both the map and a small arrow. `vehicle` supplies body and wheels and takes the windows as a
 * ready fragment from `glass`, so single and double deckers share one outline. Layers are painted
 * in the order given, which puts stops over the route and the route over the streets.
 */
import { greenPale, grey, ink, orange, orangePale, red, redPale, white } from '../palette';
import { box, disc, floating, tag } from '../parts';
import { chevron, icon, picture } from '../picture';
import { city } from '../scenery';

/** Lies behind the name of a line or stop, so it stays faint. */
const mohu = picture(
  375,
  130,
  '<linearGradient id="glow" x1="0" x2="1" y1="0" y2="1"><stop stop-color="#FDEAEA"/><stop offset="0.7" stop-color="#FFFFFF"/></linearGradient>',
  '<path d="M0 16a16 16 0 0 1 16 -16h343a16 16 0 0 1 16 16v114H0z" fill="url(#glow)"/>',
);

/**
 * Only strokes the path, with round ends and joints, so crossing streets of one colour merge
 * without visible seams. Width and path are in the units of the picture that holds it.
 */
const streets = (colour: string, width: number, path: string) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** A piece of city map, light enough to be written on. */
const mapBg = picture(
  375,
  210,
  box(0, 0, 375, 210, 0, '#FBF6F5'),
  streets('#E9F1F8', 26, 'M-20 196C70 150 120 214 214 172S330 120 400 128'),
  streets(
    '#FFFFFF',
    7,
    'M-10 60H400M-10 120H190L260 74M70 -10V120M190 -10V120L236 220M310 -10V134',
  ),
  streets('#FFFFFF', 3.5, 'M-10 30H70M70 92H190M120 -10V60M250 60V-10M310 96H400M250 30H400'),
  streets('#F0BFC2', 4, 'M252 60H310V26H352'),
  disc(252, 60, 6, red),
  disc(252, 60, 2.6, white),
  disc(352, 26, 6, red),
  disc(352, 26, 2.6, white),
);

/**
 * The skyline stands at y 150, where the dark band begins. The band comes last and so covers
 * whatever of the skyline reaches below that line; moving one means moving the other.
 */
const headerbg = picture(
  375,
  200,
  box(0, 0, 375, 200, 0, red),
  city({ x: 150, y: 150, width: 235 }, '#CE1F28', '#D32F37', '#DB4E55'),
  '<rect y="150" width="375" height="50" fill="#BB0009"/>',
);

/** A bus from the side that stays readable when it is tiny or tinted. */
const bus = picture(
  20,
  10,
  `<path fill="${red}" fill-rule="evenodd" d="M2 0.4h13.6c1.5 0 2.3 .6 2.7 1.9l1 3.1c.2 .6 .3 1 .3 1.6v.6a1 1 0 0 1 -1 1H1.6a1 1 0 0 1 -1 -1V1.8A1.4 1.4 0 0 1 2 .4zM2.2 2v2.4h3.3V2zM6.7 2v2.4H10V2zM11.2 2v2.4h3.3V2zM15.7 2v2.4h2.2l-.6 -1.8a.8 .8 0 0 0 -.8 -.6z"/>`,
  disc(5.2, 8.3, 1.6, red),
  disc(15, 8.3, 1.6, red),
);

/** Vehicles on the strip of stops, where they are shown 30 × 11. */
const vehicle = (body: string, windows: string) =>
  picture(
    30,
    11,
    `<path d="M2 0.3h23.5c1.6 0 2.4 .7 2.8 2l1 3.4c.2 .6 .3 1.1 .3 1.7v1a1 1 0 0 1 -1 1H1.5a1 1 0 0 1 -1 -1V1.8A1.5 1.5 0 0 1 2 .3z" fill="${body}"/>`,
    windows,
    ...[7, 23].map((x) => disc(x, 9, 2, '#3A3F47') + disc(x, 9, 0.8, white)),
  );

/**
 * Makes one row of panes, each given as its left edge and width. For example, `[[2.5, 17], [21,
 * 6.5]]` yields panes from 2.5 to 19.5 and from 21 to 27.5. The type does not enforce pairs, so a
 * missing number would still compile and end up in the drawing as undefined.
 */
const glass = (y: number, height: number, widths: number[][]) =>
  widths.map(([x, width]) => box(x!, y, width!, height, 0.5, '#FDF1F0')).join('');

/** A short bus with a round nose, 24 × 16. */
const razode_car = picture(
  24,
  16,
  `<path d="M4 1.5h11c4.5 0 7.5 4 7.5 8.5v2.5a1.5 1.5 0 0 1 -1.5 1.5H3a1.5 1.5 0 0 1 -1.5 -1.5V4A2.5 2.5 0 0 1 4 1.5z" fill="${orange}"/>`,
  box(3.6, 3.8, 4.6, 4.2, 0.9, '#FFF6EC'),
  box(9.4, 3.8, 4.6, 4.2, 0.9, '#FFF6EC'),
  '<path d="M15.2 4.7a.9 .9 0 0 1 .9 -.9c2 .2 3.6 1.7 4.2 4.2h-4.2a.9 .9 0 0 1 -.9 -.9z" fill="#FFF6EC"/>',
  ...[6.5, 17.5].map((x) => disc(x, 13.3, 2.3, '#3A3F47') + disc(x, 13.3, 0.9, white)),
);

/**
 * Keeps the signs of the page's actions alike in size, colour and line.
 */
const action = (name: string) => icon(name, 24, ink, 1.7);

/**
 * `double_car` stacks two rows of glass: the upper spans 1.3 to 3.2 and the lower 4.4 to 6.3,
 * which leaves 1.2 of the body between the decks. `bus_car` has one row of five panes. The three
 * crowding tags share one size, so a change of level does not shift the text beside them. Pairs
 * such as `zoulu` and `zoulu2` differ in colour alone.
 */
export const pictures = {
  mohu,
  erweima: icon('qrcode', 22, red),
  huanwei: action('arrows-exchange'),
  shoucang: action('star'),
  shoucang2: icon('filled/star', 24, red),
  zhandian: icon('station', 18, red),
  zhi: picture(24, 8, streets(grey, 1.3, 'M1 4H22M19 1L22.5 4L19 7')),
  auotAddress: floating('current-location'),
  daohang: icon('navigation', 20, red),
  zoulu: icon('walk', 18, grey),
  zoulu2: icon('walk', 18, red),
  huanwei_Row: icon('arrows-sort', 24, red),
  headerbg,
  bus,
  ditie: icon('filled/metro', 18, red),
  full_screen: floating('maximize'),
  window: floating('minimize'),
  tip: action('bell'),
  word: icon('file-text', 14, red, 1.2),
  mapBg,
  bus2: icon('filled/bus-front', 18, red),
  gpsIcon: picture(8, 8, disc(4, 4, 4, '#F3B6B9'), disc(4, 4, 2.2, red)),
  crowding_1: tag('舒适', 31.2, 15.6, greenPale, '#137A50'),
  crowding_2: tag('适中', 31.2, 15.6, orangePale, '#D9640A'),
  crowding_3: tag('拥挤', 31.2, 15.6, redPale, red),
  goRight: chevron('right', 12, grey),
  goRight2: chevron('right', 12, red),
  time3: icon('clock', 16, grey, 1.4),
  ticketIcon: icon('ticket', 18, grey),
  ringIcon: icon('repeat', 20, red),
  ringIcon2: icon('repeat', 20, grey),
  downIcon: chevron('down', 14, red),
  bus_car: vehicle(
    red,
    glass(2, 3, [
      [2.5, 4],
      [7.5, 4],
      [12.5, 4],
      [17.5, 4],
      [22.7, 3.8],
    ]),
  ),
  razode_car,
  double_car: vehicle(
    '#8E1B6B',
    glass(1.3, 1.9, [[2.5, 23]]) +
      glass(4.4, 1.9, [
        [2.5, 17],
        [21, 6.5],
      ]),
  ),
};
