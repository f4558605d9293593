import { readFileSync } from 'node:fs';

import { glyphs } from './glyphs';
import { ink, white } from './palette';

/** A drawing of which one unit is one design unit of the screens. */
export interface Picture {
  width: number;
  height: number;
  svg: string;
  /** Device pixels for each unit, when not the usual three. */
  pixels?: number;
  /** An animation: so many frames of the same height, drawn below each other. */
  frames?: number;
  /** How long each frame shows, in hundredths of a second. */
  frameTime?: number;
}

/** The shapes of an icon of the open set, without the svg tag and the empty ground. */
function tablerIcon(name: string) {
  const file = name.startsWith('filled/') ? name : `outline/${name}`;
  // The development server's loader for TypeScript puts a query behind what it resolves.
  const place = require.resolve(`@tabler/icons/${file}.svg`).replace(/\?namespace=.*$/, '');
  const svg = readFileSync(place, 'utf8');
  return svg.replace(/^<svg[^>]*>\s*<path stroke="none"[^>]*>/, '').replace('</svg>', '');
}

interface Look {
  size: number;
  colour?: string;
  /** Width of the lines in design units, whatever the size. */
  line?: number;
}

/** An icon as part of a drawing, `x` and `y` being its middle. */
export function mark(name: string, x: number, y: number, { size, colour = ink, line = 1.6 }: Look) {
  const scale = size / 24;
  const paint = name.startsWith('filled/')
    ? `fill="${colour}" color="${colour}"`
    : `fill="none" stroke="${colour}" stroke-width="${line / scale}" stroke-linecap="round" stroke-linejoin="round"`;
  const move = `translate(${x - size / 2} ${y - size / 2}) scale(${scale})`;
  return `<g transform="${move}" ${paint}>${glyphs[name] ?? tablerIcon(name)}</g>`;
}

export const picture = (width: number, height: number, ...parts: string[]): Picture => ({
  width,
  height,
  svg: parts.join(''),
});

/** An icon alone. */
export const icon = (name: string, size: number, colour = ink, line = 1.6): Picture =>
  picture(size, size, mark(name, size / 2, size / 2, { size, colour, line }));

interface Writing {
  size: number;
  colour?: string;
  bold?: boolean;
  anchor?: 'start' | 'middle' | 'end';
}

/** One line of text whose letters stand on `y`. */
export function label(text: string, x: number, y: number, look: Writing): string {
  const { size, colour = white, bold = true, anchor = 'middle' } = look;
  const weight = bold ? 700 : 400;
  return `<text x="${x}" y="${y}" font-size="${size}" font-weight="${weight}" fill="${colour}" text-anchor="${anchor}">${text}</text>`;
}

const chevrons = {
  left: 'M15 4L7 12L15 20',
  right: 'M9 4L17 12L9 20',
  up: 'M4 16L12 8L20 16',
  down: 'M4 8L12 16L20 8',
};

/** An arrow of its own, more open than the set's, for rows and headers. */
export const chevron = (
  direction: keyof typeof chevrons,
  size: number,
  colour: string,
  line = 1.6,
): Picture =>
  picture(
    size,
    size,
    `<path d="${chevrons[direction]}" transform="scale(${size / 24})" fill="none" stroke="${colour}" stroke-width="${(line * 24) / size}" stroke-linecap="round" stroke-linejoin="round"/>`,
  );
