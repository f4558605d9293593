import type { Answer, Request } from '../exchange';

import { svg } from './pictures';

/** Two colours for each of the skins 1 to 6. */
const palettes = [
  ['#c7000a', '#f2704a'],
  ['#2f8f6b', '#a9d9a0'],
  ['#24365f', '#6d7fc4'],
  ['#d4588a', '#f7b9c9'],
  ['#7a4bb5', '#d5b3ee'],
  ['#e2605f', '#ffc9a8'],
] as const;

const hills = (width: number, ground: number) =>
  `<path d="M0 ${ground} q${width * 0.2} -60 ${width * 0.4} -10 t${width * 0.6} -20 V900 H0Z" fill="#fff" opacity=".18"/>
  <path d="M0 ${ground + 20} q${width * 0.3} -50 ${width * 0.55} 0 t${width * 0.45} -10 V900 H0Z" fill="#fff" opacity=".2"/>`;

const bus = (x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})"><rect width="60" height="30" rx="6" fill="#fff"/>
  <path d="M6 6h12v9H6zM22 6h12v9H22zM38 6h16v9H38z" fill="#555" opacity=".5"/>
  <circle cx="16" cy="31" r="5" fill="#333"/><circle cx="45" cy="31" r="5" fill="#333"/></g>`;

/** A ride code that can't be scanned. */
const code = Array.from({ length: 225 }, (_, at) => [at % 15, Math.floor(at / 15)] as const)
  .filter(([x, y]) => (x * x * 3 + y * y * 5 + x * y * 7) % 11 < 5)
  .map(([x, y]) => `<rect x="${98 + x * 12}" y="${290 + y * 12}" width="12" height="12"/>`)
  .join('');

/** Leaves along the left edge of a picture that is clear elsewhere. */
const leaves = [20, 70, 120, 170]
  .map((y) => `<path d="M0 ${y + 40}q14 -34 26 -40q4 26 -26 40z" fill="url(#g)"/>`)
  .join('');

const caption = (text: string) =>
  `<text x="148" y="56" fill="#fff" font-size="30" font-weight="bold" font-family="sans-serif" text-anchor="middle">${text}</text>`;

type Kind = [width: number, height: number, content: string];

/** What each kind of picture shows on the skin's own ground, and its size. */
const grounded: Record<string, Kind> = {
  icon: [50, 50, bus(8, 16, 0.55)],
  banner: [345, 140, hills(345, 100) + bus(225, 76, 1.2)],
  page: [375, 812, hills(375, 640)],
  preview: [
    375,
    812,
    `${hills(375, 640)}${bus(150, 120, 1.3)}<rect x="16" y="200" width="343" height="360" rx="14" fill="#fff"/><g fill="#333">${code}</g>`,
  ],
};

/** The same for those that let the page show through. */
const clear: Record<string, Kind> = {
  above: [296, 130, caption('一路有你') + bus(112, 78, 1.2)],
  card: [375, 423, `<rect width="375" height="423" fill="#fff"/>${hills(375, 380)}`],
  left: [140, 230, leaves],
  right: [140, 230, `<g transform="translate(140) scale(-1 1)">${leaves}</g>`],
};

/** A picture of a skin, as in "/images/skins/2/banner.png". */
export function skinPicture({ path }: Request): Answer {
  const [, number, kind = ''] = /(\d)\/(\w+)\.png$/.exec(path) ?? [];
  const [from, to] = palettes[Number(number) - 1] ?? palettes[0];
  const [width, height, content] = clear[kind] ?? grounded[kind] ?? grounded.icon!;
  const ground = `<rect width="${width}" height="${height}" fill="url(#g)"/>`;
  return svg(
    width,
    height,
    `<linearGradient id="g" x2=".6" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    ${clear[kind] ? '' : ground}${content}`,
  );
}
