/*
 * Draws the shared pictures: small icons in ink, grey, red or white, the start picture, an
 * animated signal, tags, and the pieces of the hotline dialog. Larger drawings are built once as
 * constants or by a helper and then listed under their export names. The grey display mode takes
 * `feedback` from here, so a change to it shows there as well.
 */
import { emptyPaper } from '../empty';
import { grey, ink, orange, red, white } from '../palette';
import { box, disc, floating, raised, tag } from '../parts';
import { chevron, icon, label, mark, picture, type Picture } from '../picture';
import { appMark, busSide, city } from '../scenery';

/** The start picture. The mark lies where the phone's own splash screen shows it. */
const qdy = picture(
  375,
  667,
  `<rect width="375" height="667" fill="#f0eced"/>`,
  appMark(187.5, 333.5, 84),
  label('澈港行', 187.5, 412, { size: 28, colour: ink }),
  label('下一站更精彩', 187.5, 438, { size: 14, colour: grey, bold: false }),
  city({ x: 24, y: 586, width: 327 }, '#e6dfe0', '#ddd3d5', '#cfc2c5'),
  `<path d="M24 588h327" stroke="#cfc2c5" stroke-width="3" stroke-linecap="round"/>`,
  busSide({ x: 196, y: 558, width: 64 }),
  `<path d="M70 606h60M146 606h22M214 606h90M112 618h36M176 618h70" stroke="#ddd3d5" stroke-width="2.5" stroke-linecap="round"/>`,
);

/**
 * The path is stroked and never filled, so the bend stays open. A stroke of 1.8 reaches 0.9 past
 * the path: the tip at x 1.2 is painted from 0.3 on, just inside the picture. A thicker line needs
 * a path drawn further in.
 */
const arrow = (width: number, height: number, path: string, colour: string, line = 1.8) =>
  picture(
    width,
    height,
    `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${line}" stroke-linecap="round" stroke-linejoin="round"/>`,
  );

/**
 * Heights of the bars, whose number also sets the number of frames. `signal` stacks the frames
 * downwards, 6 units each, so four bars make a picture 24 high. In frame 1 the bars 0 and 1 are
 * red and the others pale; bar 2 stands at x 3.33 and starts at 12 - 4.67 = 7.33. A bar above 6
 * would reach into the frame before, and a fifth one would start at x 6.67, outside the width of
 * 6.
 */
const BARS = [2, 10 / 3, 14 / 3, 6];

/** Marks a time as live: the bars fill one by one. */
const signal: Picture = {
  ...picture(
    6,
    6 * BARS.length,
    box(0, 0, 6, 6 * BARS.length, 0, white),
    ...BARS.flatMap((_, frame) =>
      BARS.map((height, at) =>
        box((at * 5) / 3, 6 * (frame + 1) - height, 1, height, 0, at <= frame ? red : '#F1BFC2'),
      ),
    ),
  ),
  frames: BARS.length,
  frameTime: 40,
};

/** A button at the right edge of the screen that opens a hotline dialog. */
const hotline = (title: string) =>
  picture(
    71,
    82,
    raised(box(9, 6, 80, 68, 18, white)),
    disc(41, 30, 16, red),
    mark('headset', 41, 30, { size: 21, colour: white, line: 1.8 }),
    label(title, 41, 63, { size: 11.5, colour: red }),
  );

/**
 * The red head repeats the box's corner radius of 16, so no white shows at its upper corners. Its
 * lower edge curves from y 78 at the sides to 98 in the middle.
 */
const kftips_bg = picture(
  339,
  442,
  box(0, 0, 339, 442, 16, white),
  `<path d="M0 16a16 16 0 0 1 16 -16h307a16 16 0 0 1 16 16v62c-60 16 -110 20 -169.5 20S60 94 0 78z" fill="${red}"/>`,
  disc(300, 22, 46, '#D3262F'),
  disc(248, 74, 9, '#D3262F'),
  mark('headset', 292, 42, { size: 42, colour: white, line: 2.4 }),
);

/** The harbour bridge on a summer's day. */
const sight = picture(
  335,
  200,
  `<rect width="335" height="200" fill="#BFE0F2"/>`,
  disc(270, 44, 18, '#FFE9A8'),
  city({ x: 4, y: 140, width: 327 }, '#A6CBDD', '#86B2C8', '#5E93AD'),
  `<path d="M0 143h335v57H0z" fill="#6FA9C4"/>`,
  `<path d="M30 160h70M150 152h46M240 168h62M90 180h90" stroke="#A9D2E3" stroke-width="3" stroke-linecap="round"/>`,
);

/**
 * The box in `hotline` runs from x 9 to 89 in a picture 71 wide, so its right corners fall outside
 * and the button seems to grow out of the screen's edge.
 */
export const pictures = {
  arrow_left: arrow(8, 16, 'M7 1.5L1.2 8L7 14.5', ink),
  arrow_left2: arrow(8, 16, 'M7 1.5L1.2 8L7 14.5', white),
  arrow_right2: chevron('right', 14, grey),
  search: icon('search', 18, grey),
  sousuo: icon('search', 18, grey),
  luxianicon: icon('route', 20, red, 1.7),
  feedback: floating('message-dots'),
  signal,
  voice_gc: tag('公测', 28, 15, orange),
  xlb_icon: icon('speakerphone', 18, red),
  xclose: icon('x', 18, grey),
  accessibility: icon('wheelchair', 16, '#007eff'),
  gc: tag('公测', 28, 15),
  qdy,
  search_down: icon('chevrons-down', 16, grey),
  bus_ic: icon('bus-front', 24, red),
  station_ic: icon('station', 24, red),
  address_ic: icon('map-pin', 24, red),
  go_ic: icon('navigation', 22, red),
  cuo_ic: icon('x', 16, grey),
  is_coll: icon('filled/star', 22, red),
  no_coll: icon('star', 22, grey),
  search_ic: icon('edit', 18, grey),
  null_ic: emptyPaper('search'),
  sight,
  s_close: icon('filled/circle-x', 18, '#C4C7CC'),
  kftips_bg,
  kfrx_tips: hotline('客服热线'),
  hdrx_tips: hotline('活动热线'),
  tips_close: icon('circle-x', 30, white),
};
