/**
 * Draws the app's pictures: `npx tsx scripts/pictures/draw.ts [GROUP …]`, all groups when none is
 * named. Each file in groups/ is the table of one group. A new picture is a line there, and a line
 * in src/assets/imgs/GROUP/index.ts.
 */
import { existsSync, mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { Resvg } from '@resvg/resvg-js';

import { encodeGif } from './encodeGif';
import { encodePng } from './encodePng';
import { indexColours } from './indexColours';
import type { Picture } from './picture';

/** What a file in groups/ offers. */
interface Group {
  pictures: Record<string, Picture>;
  /** Where the files go, when not to the group's folder in src/assets/imgs. */
  folder?: string;
}

const PIXELS_PER_UNIT = 3;
const root = path.join(__dirname, '../..');

const fonts = ['Regular', 'Bold'].map(
  (weight) => `/usr/share/fonts/opentype/noto/NotoSansCJK-${weight}.ttc`,
);

function render({
  width,
  height,
  svg,
  pixels = PIXELS_PER_UNIT,
  frames,
  frameTime = 8,
}: Picture): Buffer {
  const written = svg.includes('<text');
  if (written && !fonts.every(existsSync))
    throw new Error('Labels need the fonts of fonts-noto-cjk');
  const source = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${svg}</svg>`;
  const image = new Resvg(source, {
    fitTo: { mode: 'width', value: Math.round(width * pixels) },
    font: {
      loadSystemFonts: false,
      fontFiles: written ? fonts : [],
      defaultFontFamily: 'Noto Sans CJK SC',
    },
  }).render();
  const drawn = { width: image.width, height: image.height, data: image.pixels };
  const indexed = indexColours(drawn);
  if (frames && indexed) return encodeGif(drawn, indexed, frames, frameTime);
  return indexed ? encodePng(drawn, indexed) : image.asPng();
}

async function drawGroup(name: string) {
  const { pictures, folder = `src/assets/imgs/${name}` } = (await import(
    `./groups/${name}`
  )) as Group;
  mkdirSync(path.join(root, folder), { recursive: true });
  let bytes = 0;
  for (const [key, picture] of Object.entries(pictures)) {
    const file = render(picture);
    writeFileSync(path.join(root, folder, `${key}.${picture.frames ? 'gif' : 'png'}`), file);
    bytes += file.length;
  }
  console.log(`${name}: ${Object.keys(pictures).length} pictures, ${Math.ceil(bytes / 1024)} KB`);
}

async function main() {
  const all = readdirSync(path.join(__dirname, 'groups')).map((file) => path.parse(file).name);
  const named = process.argv.slice(2);
  for (const name of named.length > 0 ? named : all) await drawGroup(name);
}

void main();
