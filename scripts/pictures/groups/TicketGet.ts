/*
 * Collects the drawings of one group for scripts/pictures/draw.ts, which renders each entry of the
 * table to a PNG named after its key. Larger pictures are constants of their own, and families
 * that differ in icon or colour come from small functions. Everything is SVG text put together on
 * import, and later shapes cover earlier ones.
 */
import { emptyPaper } from '../empty';
import { green, greenPale, orange, orangePale, red, redPale, white } from '../palette';
import { box, coin, disc, tile } from '../parts';
import { chevron, icon, label, mark, picture } from '../picture';
import { busSide, city } from '../scenery';

/** The ground of the balance card. */
const redGradient = picture(
  345,
  130,
  '<clipPath id="card"><rect width="345" height="130" rx="14"/></clipPath>',
  `<g clip-path="url(#card)">${box(0, 0, 345, 130, 0, red)}${disc(300, 20, 92, '#D01822')}${disc(70, 150, 62, '#BB0009')}</g>`,
);

/**
 * A corner radius of half the height makes a pill. The label's y is its baseline, so it lies about
 * 0.36 of the text size below the middle: 10 + 12 × 0.36 = 14.3.
 */
const orangeGradient = picture(
  60,
  20,
  box(0, 0, 60, 20, 10, '#FFD58A'),
  label('充值', 30, 14.3, { size: 12, colour: '#8A3B00' }),
);

const redHorse = picture(
  96,
  96,
  disc(48, 48, 44, '#D9404A'),
  mark('horse-toy', 48, 46, { size: 66, colour: '#FFE3B0', line: 3.2 }),
);

/**
 * Gives a fragment, not a picture, so the table wraps it in a field of its own.
 */
const ticketShape = (x: number, y: number, width: number, colour: string) =>
  mark('filled/ticket', x, y, { size: width, colour });

/** A day that has been signed. */
const allreadly = picture(
  32,
  32,
  disc(16, 16, 15, '#F0C4C6'),
  mark('check', 16, 16, { size: 20, colour: white, line: 2.6 }),
);

/**
 * The darker flap lies over the top 8 units of the body. The clasp runs from 27 to 42, 2 beyond
 * the body's right edge at 40.
 */
const wallet = picture(
  44,
  44,
  box(4, 10, 36, 27, 6, red),
  box(4, 10, 36, 8, 4, '#A30008'),
  box(27, 20, 15, 10, 5, '#FFD58A'),
  disc(32, 25, 2, '#C77A12'),
);

/**
 * The disc touches all four edges of the 48 field, and the corners outside it stay transparent.
 */
const round = (name: string, colour: string) =>
  picture(
    48,
    48,
    disc(24, 24, 24, colour),
    mark(name, 24, 24, { size: 28, colour: white, line: 2.2 }),
  );

/**
 * The two strokes at the left end at 26 and 24, short of the bus at 34, and read as its speed.
 */
const loading = picture(
  120,
  90,
  city({ x: 10, y: 66, width: 100 }, '#F6D9DB', '#F1C9CC', '#EAB3B7'),
  '<path d="M6 67h108" stroke="#EAB3B7" stroke-width="2" stroke-linecap="round"/>',
  busSide({ x: 34, y: 44, width: 52 }),
  '<path d="M14 54h12M8 61h16" stroke="#EAB3B7" stroke-width="2" stroke-linecap="round"/>',
);

/** The tall ground of the clock-in campaigns: the city above its harbour. */
const nybgc = picture(
  375,
  900,
  box(0, 0, 375, 900, 0, red),
  disc(300, 90, 34, '#FFD58A'),
  city({ x: 10, y: 278, width: 355 }, '#D3262F', '#DC4148', '#F0A9A0'),
  '<path d="M0 270c50 -7 90 -7 140 0s90 7 140 0s70 -5 95 -2V900H0z" fill="#F7CFC4"/>',
  '<path d="M0 292c50 -7 90 -7 140 0s90 7 140 0s70 -5 95 -2V900H0z" fill="#FCEBE4"/>',
);

/**
 * Half of the stroke of 2 falls outside the rectangle, so this is set in by 1: 1 + 74 + 1 = 76.
 * From 0 the edge would be cut to half its width.
 */
const cell = (ground: string, edge: string) =>
  picture(
    76,
    92,
    `<rect x="1" y="1" width="74" height="90" rx="10" fill="${ground}" stroke="${edge}" stroke-width="2"/>`,
  );

/**
 * `tickets` and `tickets2` are the same drawing under two names, so a change to one needs the
 * other as well. In `taskList` the pale sheet starts 8 lower than the yellow one, which leaves a
 * yellow rim at the top; 8 + 412 fills the height of 420.
 */
export const pictures = {
  share: icon('share-2', 18, red),
  redHorse,
  redGradient,
  orangeGradient,
  cakes: picture(32, 32, coin(20, 12, 9), coin(13, 20, 11)),
  tickets: picture(32, 32, ticketShape(16, 16, 32, red)),
  tickets2: picture(32, 32, ticketShape(16, 16, 32, red)),
  free: picture(32, 32, mark('filled/discount', 16, 16, { size: 32, colour: orange })),
  allreadly,
  firstlogin: tile('login-2', red, redPale),
  firstShare: tile('share-2', green, greenPale),
  firstSignin: tile('calendar-check', orange, orangePale),
  wallet,
  friends: round('message-circle', '#1FB35C'),
  wechat: round('photo-circle', '#2B78E4'),
  toRight: chevron('right', 16, white, 1.8),
  empty: emptyPaper('exclamation-mark'),
  loading,
  nybgc,
  taskList: picture(
    345,
    420,
    box(0, 0, 345, 420, 16, '#FFD58A'),
    box(0, 8, 345, 412, 14, '#FFF6EC'),
  ),
  redC: cell(redPale, '#E9858B'),
  orangeC: cell('#FFF1D9', '#F5C36B'),
  gift: icon('filled/gift', 32, red),
  ticket: picture(32, 32, ticketShape(16, 16, 32, orange)),
  line: picture(330, 6, box(0, 0, 330, 6, 3, '#F5C36B')),
};
