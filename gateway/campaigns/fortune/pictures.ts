/*
 * Draws the campaign's images and lists them by the path they are served under. `card` is the
 * shared piece: it makes the lit and the grey version of each kind, and `fivefold` sets the lit
 * ones in a row on the poster. The table holds functions, so a picture is drawn when its entry is
 * called.
 */
import { blend, medallion, scene } from '../../../scripts/pictures/campaign';
import { motifFigure } from '../../../scripts/pictures/motifs';
import { white } from '../../../scripts/pictures/palette';
import { box } from '../../../scripts/pictures/parts';
import { label, mark, picture, type Picture } from '../../../scripts/pictures/picture';
import { place } from '../../../scripts/pictures/scenery';
import { cardKinds } from '../../../src/pages/campaigns/fortune/cardKinds';
import { theme } from '../../../src/pages/campaigns/fortune/theme';
import { poster } from '../artwork';

/**
 * Matched to `cardKinds` by position: a kind added there needs a row here too, or `card` fails
 * when it unpacks the missing look.
 */
const looks = [
  ['wheel', '#C41E24'],
  ['building-pavilion', '#C8641B'],
  ['building-castle', '#8E2F6F'],
  ['building-arch', '#1E7A62'],
  ['building-bridge-2', '#21609E'],
] as const;

/** The sign for fortune on a square that stands on its tip. */
const fortuneSign = (x: number, y: number, side: number, ground: string, ink: string) =>
  `<g transform="translate(${x} ${y}) rotate(45)">${box(-side / 2, -side / 2, side, side, side / 12, ground)}</g>` +
  label('福', x, y + side * 0.25, { size: side * 0.7, colour: ink });

function card(at: number, isLit: boolean): Picture {
  const [landmark, colour] = looks[at]!;
  // A grey card swaps both colours, and since `fortuneSign` takes the same pair, its sign turns
  // grey along with the frame.
  const [ground, glow] = isLit ? [colour, theme.glow] : ['#B9BCC2', '#E9EAEC'];
  return picture(
    96,
    120,
    box(0, 0, 96, 120, 9, glow),
    box(3, 3, 90, 114, 7, ground),
    fortuneSign(48, 36, 36, glow, ground),
    mark(landmark, 48, 79, { size: 28, colour: white }),
    label(cardKinds[at]!.name, 48, 109, { size: 13 }),
  );
}

/**
 * The small cards are 53 wide and start 57 apart, which leaves gaps of 4. The fifth runs from 27 +
 * 4 × 57 = 255 to 308, inside the band that ends at 315.
 */
const fivefold = (): Picture =>
  picture(
    335,
    470,
    box(0, 0, 335, 470, 10, theme.glow),
    box(5, 5, 325, 460, 7, theme.sky),
    box(20, 322, 295, 92, 8, blend(theme.sky, white, 0.12)),
    ...[44, 291].map((x) => motifFigure('lanterns', x, 66, 46, theme.glow)),
    label('澈门福', 167, 78, { size: 38, colour: theme.glow }),
    fortuneSign(167, 208, 134, theme.glow, theme.sky),
    ...looks.map((_, at) => place({ x: 27 + at * 57, y: 335, width: 53 }, 96, card(at, true).svg)),
    label('五福临门 一路平安', 167, 446, { size: 18 }),
  );

const taskIcons = { cc_fs: 'bus', qd_fs: 'calendar-check', fx_fs: 'share', yq_fs: 'user-plus' };

/**
 * Keys become file names, so each must be unique: in `Object.fromEntries` a later duplicate would
 * replace the earlier one.
 */
const byKey: [string, () => Picture][] = [
  ['dbj', () => scene(theme)],
  ['wfhb', fivefold],
  ['share_bg', () => poster(theme, 440, ['乘公交 集五福', '合成海报 抽新春好礼'])],
  ...Object.entries(taskIcons).map(([key, icon]): [string, () => Picture] => [
    key,
    () => medallion(icon, theme),
  ]),
  ...cardKinds.flatMap(({ lit, grey }, at): [string, () => Picture][] => [
    [lit, () => card(at, true)],
    [grey, () => card(at, false)],
  ]),
];

export const pictures = Object.fromEntries(
  byKey.map(([key, draw]) => [`erliuYearAct/${key}.png`, draw]),
);
