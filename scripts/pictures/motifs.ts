/*
 * Builds SVG strings for festive drawings. A name is looked up among the figures here first, and
 * one that isn't found goes to `mark` as an icon. Figures and the dragon boat are drawn around
 * their own origin, then moved and scaled by one shared helper, so their inner coordinates don't
 * depend on where they land.
 */
import { white } from './palette';
import { box, disc } from './parts';
import { mark } from './picture';

/** One figure with its middle at x, y. */
type Figure = (x: number, y: number, size: number, glow: string) => string;

/**
 * Size 40 keeps the drawn units and size 80 doubles them, line widths included. Later parts cover
 * earlier ones.
 */
const at = (x: number, y: number, size: number, ...parts: string[]) =>
  `<g transform="translate(${x} ${y}) scale(${size / 40})">${parts.join('')}</g>`;

/**
 * Turns each copy about the origin: 5 copies stand 72° apart, 12 stand 30° apart.
 */
const around = (count: number, part: string) =>
  Array.from(
    { length: count },
    (_, n) => `<g transform="rotate(${(n * 360) / count})">${part}</g>`,
  );

const line = (path: string, colour: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"/>`;

const EMBER = '#F0562E';

/** Each on a field of 40 × 40 around the origin. */
const figures: Record<string, Figure | undefined> = {
  // The cord starts 400 units up, far outside the field, and comes first so that the lantern's
  // body covers it.
  lanterns: (x, y, size, glow) =>
    at(
      x,
      y,
      size,
      line('M0 -400V28', glow, 1.2),
      box(-7, -17, 14, 34, 2, glow),
      `<ellipse rx="18" ry="14" fill="${EMBER}"/>`,
      `<ellipse rx="9" ry="14" fill="none" stroke="${glow}"/>`,
      line('M0 -14V14', glow, 1),
      line('M0 24v7', glow, 3.5),
    ),
  fireworks: (x, y, size, glow) =>
    at(x, y, size, ...around(12, line('M0 7V16', glow, 1.8) + disc(0, 21, 1.4, white))),
  // Petals reach 18.4 units out and overlap; the heart comes last to cover where they meet.
  blossoms: (x, y, size, glow) =>
    at(x, y, size, ...around(5, disc(0, -10, 8.4, '#FFE6EC')), disc(0, 0, 5, glow)),
  boat: (x, y, size) =>
    at(
      x,
      y,
      size,
      `<path d="M0 -15L17 14H-17z" fill="#BFE8A8" stroke="#BFE8A8" stroke-width="5" stroke-linejoin="round"/>`,
      line('M-8 -4L12 15M11 0L2 5', '#4FA56B', 2.4),
    ),
};

/** A motif of our own by its name; any other name is an icon of the open set. */
export const motifFigure = (name: string, x: number, y: number, size: number, glow: string) =>
  figures[name]?.(x, y, size, glow) ?? mark(name, x, y, { size, colour: glow, line: size / 14 });

/** A dragon boat with its crew, 130 wide, afloat on y. */
export const dragonBoat = (x: number, y: number, glow: string) =>
  at(
    x,
    y,
    40,
    [28, 48, 68, 88]
      .map((seat) => disc(seat, -24, 4.5, white) + box(seat - 5, -19, 10, 12, 4, white))
      .join(''),
    `<path d="M0 -28Q6 -10 20 -11H102Q112 -12 111 -30L106 -40L115 -36H130V-31H122L129 -25H120Q122 2 100 2H24Q0 2 0 -28z" fill="${EMBER}"/>`,
    line('M22 -5H102', glow, 2),
    [28, 48, 68, 88].map((seat) => line(`M${seat + 5} -16l-13 21`, glow, 2.2)).join(''),
    disc(118, -32.5, 1.5, white),
  );
