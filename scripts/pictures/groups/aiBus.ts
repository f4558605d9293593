/*
 * Draws the pictures for a blue shuttle bus: two tall posters, entry tiles, round map buttons,
 * notices for empty lists and many small icons. The helpers fix size and layout, and the exported
 * table supplies signs, texts and colours. A picture whose name ends in `Off` repeats the call of
 * its partner with greys. Later parts are painted over earlier ones, so the order of arguments
 * decides what stays visible.
 */
import { grey, white } from '../palette';
import { box, disc, raised } from '../parts';
import { chevron, icon, label, mark, picture, type Picture } from '../picture';
import { city } from '../scenery';
import { shuttle, shuttleBlue as blue } from '../shuttle';

/**
 * Ends the two gradients that start from `blue`, and paints the shuttle of `busIconNew`. The
 * gradient with the id `sky` inside `poster` is separate and doesn't use this colour.
 */
const sky = '#28A9FF';
const pale = '#E8EDFE';
const night = '#12327F';

/** The paint "url(#id)", from top to bottom or from left to right. */
const fade = (id: string, from: string, to: string, across = false) =>
  `<linearGradient id="${id}" x2="${across ? 1 : 0}" y2="${across ? 0 : 1}"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/** The bus on a road before the city, whose houses stand on `y`. */
const poster = (height: number, y: number, ...more: string[]): Picture => ({
  ...picture(
    375,
    height,
    fade('sky', '#B5D5FF', '#F1F7FF'),
    box(0, 0, 375, y, 0, 'url(#sky)'),
    disc(312, y - 112, 26, '#FFFFFF99'),
    city({ x: 0, y, width: 375 }, '#CFE1FC', '#B4CFF8', '#9BBDF0'),
    box(0, y, 375, height - y, 0, '#E6EFFD'),
    box(0, y, 375, 58, 0, '#C5D8F7'),
    `<path d="M0 ${y + 46}h375" stroke="${white}" stroke-width="2.5" stroke-dasharray="26 18"/>`,
    shuttle({ x: 88, y: y - 104, width: 200 }),
    ...more,
  ),
  pixels: 2,
});

/**
 * The disc covers y 16 to 68, which leaves the strip below it for the text at 94. `colour` changes
 * the sign alone; the text keeps `night` and the disc keeps `pale`.
 */
const entryTile = (name: string, text: string, colour = blue) =>
  picture(
    105,
    112,
    box(0, 0, 105, 112, 16, white),
    disc(52.5, 42, 26, pale),
    mark(name, 52.5, 42, { size: 30, colour, line: 2 }),
    label(text, 52.5, 94, { size: 15, colour: night }),
  );

/**
 * The disc leaves 3.5 units free at the sides, 3 above and 4 below, so what `raised` adds has
 * little room before the picture's edge.
 */
const mapButton = (name: string, colour: string) =>
  picture(41, 41, raised(disc(20.5, 20, 17, white), 1), mark(name, 20.5, 20, { size: 20, colour }));

const softIcon = (name: string, colour: string, ground: string) =>
  picture(40, 40, box(0, 0, 40, 40, 13, ground), mark(name, 20, 20, { size: 24, colour, line: 2 }));

/**
 * The white disc of radius 21 lies under the blue one of 18, and the 3 units that still show form
 * a rim which parts the sign from the paper. Drawn the other way round, the white disc would hide
 * the blue one.
 */
const empty = (name: string) =>
  picture(
    140,
    110,
    '<ellipse cx="70" cy="100" rx="54" ry="7" fill="#E3E9F5"/>',
    box(30, 14, 72, 80, 10, '#DCE6FB'),
    '<path d="M44 34h28M44 49h44M44 64h30" stroke="#FFFFFF" stroke-width="6" stroke-linecap="round"/>',
    disc(100, 76, 21, white),
    disc(100, 76, 18, blue),
    mark(name, 100, 76, { size: 21, colour: white, line: 2 }),
  );

/**
 * The dashes run from y 19 to 49 while the discs end at 16 and begin at 52, so 3 units stay free
 * at both ends. The small white discs come last and turn the coloured ones into rings.
 */
const ends = (start: string, end: string) =>
  picture(
    14,
    68,
    '<path d="M7 19v30" stroke="#C9CED6" stroke-width="1.5" stroke-dasharray="3 3"/>',
    disc(7, 9, 7, start),
    disc(7, 9, 3, white),
    disc(7, 59, 7, end),
    disc(7, 59, 3, white),
  );

/**
 * In `poster` everything hangs on `y`: with 340 the road covers 340 to 398, its dashes lie at 386
 * and the shuttle starts at 236. The extra parts of `bj` are painted last, over the road. Its rows
 * start at 366, 428 and 490, each with its sign 25 below the row's top, half of the row's 50.
 * Texts and signs are paired by position, so a fourth text needs a fourth sign; the `!` keeps the
 * compiler quiet about a gap. In `ccxz` the blue box reaches 45 units beneath the white one, so
 * blue shows behind its rounded upper corners.
 */
export const pictures = {
  start_bj: poster(812, 340),
  yytylc: picture(300, 44, label('智能驾驶 预约体验', 150, 34, { size: 32, colour: night })),
  xgdt: picture(
    220,
    28,
    box(0, 0, 220, 28, 14, '#FFFFFFB3'),
    label('澈港公交 · 驶向未来出行', 110, 19, { size: 14, colour: blue }),
  ),
  cgsx: entryTile('route', '澈港首线'),
  znxc: entryTile('bus-front', '智能小车'),
  yjty: entryTile('sparkles', '敬请期待'),
  dj_btn: picture(
    280,
    52,
    fade('button', blue, sky, true),
    box(0, 0, 280, 52, 26, 'url(#button)'),
    label('点击进入', 140, 33, { size: 19 }),
  ),
  bj: poster(
    720,
    280,
    label('会看路的公交车', 187.5, 96, { size: 28, colour: night }),
    ...['雷达与摄像头，看清四周', '车路协同，提前知道红绿灯', '安全员随车，全程守护'].map(
      (text, at) =>
        box(40, 366 + at * 62, 295, 50, 14, white) +
        mark(['radar-2', 'traffic-lights', 'shield-check'][at]!, 72, 391 + at * 62, {
          size: 24,
          colour: blue,
        }) +
        label(text, 98, 397 + at * 62, { size: 16, colour: night, anchor: 'start' }),
    ),
  ),
  rl: picture(110, 84, disc(62, 42, 42, pale), shuttle({ x: 4, y: 6, width: 100 })),
  ljyy: icon('calendar-check', 18, white),
  yyjl: softIcon('clipboard-list', blue, pale),
  jqqd: softIcon('sparkles', '#F07B1A', '#FEF0E3'),
  nodata: empty('clock'),
  no_address_available: empty('bus-front'),
  noPo: empty('user-plus'),
  notice: icon('filled/bell', 14, blue),
  sound: icon('volume', 14, blue, 1.3),
  delete: icon('trash', 20, grey),
  list_icon: mapButton('list', blue),
  list_iconOff: mapButton('list', grey),
  station_icon: mapButton('route', blue),
  station_iconOff: mapButton('route', grey),
  myLocation: mapButton('current-location', blue),
  myLocationOff: mapButton('current-location', grey),
  busIcon: picture(147, 131, shuttle({ x: 14, y: 6, width: 120 })),
  busIconNew: picture(131, 118, shuttle({ x: 4, y: 30, width: 120 }, sky)),
  busIconNewOff: picture(131, 118, shuttle({ x: 4, y: 30, width: 120 }, '#BFC3C9', '#BFC3C9')),
  change: icon('arrows-exchange', 14, '#2256CB', 1.4),
  startEnd: ends(blue, '#F07B1A'),
  startEndOff: ends(grey, grey),
  up_icon: chevron('up', 20, grey, 2),
  down_icon: chevron('down', 20, grey, 2),
  code_yhx: picture(
    140,
    140,
    disc(70, 70, 70, pale),
    mark('filled/circle-check', 70, 70, { size: 96, colour: blue }),
  ),
  sx: icon('refresh', 16, blue),
  ticked: icon('filled/circle-check', 24, blue),
  unticked: icon('circle', 24, '#B2B2B2'),
  ccxz: {
    ...picture(
      375,
      623,
      fade('head', blue, sky, true),
      box(25, 70, 325, 120, 20, 'url(#head)'),
      box(25, 145, 325, 460, 20, white),
      label('乘车须知', 48, 118, { size: 26, anchor: 'start' }),
      shuttle({ x: 205, y: 44, width: 128 }, night, white),
    ),
    pixels: 2,
  },
  line_bus: picture(26, 15, shuttle({ x: 0, y: -3.4, width: 26 })),
};
