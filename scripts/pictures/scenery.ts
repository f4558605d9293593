import { mark } from './picture';
import { red, white } from './palette';

interface Place {
  x: number;
  y: number;
  width: number;
}

/** Draws what is meant for a field of `units` width at a place and width of its own. */
export const place = ({ x, y, width }: Place, units: number, ...parts: string[]) =>
  `<g transform="translate(${x} ${y}) scale(${width / units})">${parts.join('')}</g>`;

const wheel = (x: number) =>
  `<circle cx="${x}" cy="46" r="6.5" fill="#3A3F47"/><circle cx="${x}" cy="46" r="2.6" fill="#D9DDE2"/>`;

interface Paint {
  body: string;
  shade: string;
  glass: string;
}

const redPaint: Paint = { body: red, shade: '#A30008', glass: '#F6E3E2' };

/** A bus from the side, 120 × 53, driving to the right. */
export const busSide = (at: Place, { body, shade, glass }: Paint = redPaint) =>
  place(
    at,
    120,
    `<path d="M8 5h92c7 0 10.5 3.5 12 9l4 15c.7 2.6 1 5 1 8v5a4 4 0 0 1 -4 4H7a4 4 0 0 1 -4 -4V10a5 5 0 0 1 5 -5z" fill="${body}"/>`,
    `<path d="M3 36h114v6a4 4 0 0 1 -4 4H7a4 4 0 0 1 -4 -4z" fill="${shade}"/>`,
    [9, 28, 47]
      .map((x) => `<rect x="${x}" y="11" width="16" height="14" rx="2" fill="${glass}"/>`)
      .join(''),
    `<rect x="68" y="11" width="15" height="31" rx="2" fill="${glass}"/><path d="M75.5 11v31" stroke="${body}" stroke-width="1.5"/>`,
    `<path d="M88 13a2 2 0 0 1 2 -2h10c3 0 4.8 1.4 5.7 4.5l3.6 12.3c.3 1.2 -.4 2.2 -1.6 2.2H90a2 2 0 0 1 -2 -2z" fill="${glass}"/>`,
    `<rect x="111" y="35.5" width="6" height="3.5" rx="1.7" fill="#FFD9A0"/>`,
    wheel(25),
    wheel(96),
  );

/** A double-decker from the side, 120 × 73. */
export const doubleDecker = (at: Place, paint: Paint = redPaint) =>
  place(
    at,
    120,
    `<path d="M3 32V7a6 6 0 0 1 6 -6h93a9 9 0 0 1 9 8l1.5 26z" fill="${paint.body}"/>`,
    [9, 28.5, 48, 67.5, 87]
      .map((x) => `<rect x="${x}" y="7" width="17" height="13" rx="2" fill="${paint.glass}"/>`)
      .join(''),
    busSide({ x: 0, y: 20, width: 120 }, paint),
    `<path d="M3 25.5h109" stroke="#FFD58A" stroke-width="2.4"/>`,
  );

/** The app's mark: a bus on a red ground, here `size` wide with its middle at x, y. */
export const appMark = (x: number, y: number, size: number) =>
  `<rect x="${x - size / 2}" y="${y - size / 2}" width="${size}" height="${size}" rx="${size * 0.24}" fill="${red}"/>` +
  mark('filled/bus-front', x, y, { size: size * 0.62, colour: white });

/** Houses with their feet on y = 0, each [x, width, height]. */
const houses = (colour: string, list: number[][]) =>
  list
    .map(
      ([x, width, height]) =>
        `<path d="M${x} 0v${-height! + 3}a3 3 0 0 1 3 -3h${width! - 6}a3 3 0 0 1 3 3V0z" fill="${colour}"/>`,
    )
    .join('');

/** The city behind its harbour bridge, 327 wide, standing on y. */
export const city = (at: Place, far: string, near: string, line: string) =>
  place(
    at,
    327,
    houses(far, [
      [14, 24, 52],
      [42, 18, 78],
      [64, 28, 60],
      [206, 22, 70],
      [232, 30, 96],
      [266, 20, 62],
      [290, 24, 44],
    ]),
    houses(near, [
      [28, 22, 36],
      [54, 20, 46],
      [218, 24, 44],
      [248, 24, 58],
      [276, 22, 34],
    ]),
    // Cables from the bridge's tower down to its deck.
    `<g stroke="${line}" stroke-width="1.2" fill="none">${[14, 28, 42, 56, 70]
      .map((reach, at) => `<path d="M${147 - reach} 0L147 ${-54 - at * 8}L${147 + reach} 0"/>`)
      .join('')}</g>`,
    `<path d="M144.5 12V-92a2.5 2.5 0 0 1 5 0V12z" fill="${line}"/>`,
  );
