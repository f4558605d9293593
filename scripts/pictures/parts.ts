import { red, white } from './palette';
import { label, mark, picture, type Picture } from './picture';

export const disc = (x: number, y: number, radius: number, colour: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${colour}"/>`;

export const box = (x: number, y: number, w: number, h: number, radius: number, colour: string) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${radius}" fill="${colour}"/>`;

/** Lifts a drawing off its ground. */
export const raised = (drawing: string, height = 1.5, strength = 0.16) =>
  `<filter id="raised" x="-30%" y="-30%" width="160%" height="160%"><feDropShadow dx="0" dy="${height}" stdDeviation="${Math.abs(height) + 0.8}" flood-opacity="${strength}"/></filter><g filter="url(#raised)">${drawing}</g>`;

/** One of the rider's points. */
export const coin = (x: number, y: number, radius: number) =>
  disc(x, y, radius, '#F5A623') +
  disc(x, y, radius * 0.78, '#FFC94D') +
  mark('filled/star', x, y, { size: radius * 1.15, colour: '#E8890C' });

/** An entry of a grid of functions: an icon on a soft ground of its own colour. */
export const tile = (name: string, colour: string, ground: string): Picture =>
  picture(44, 44, box(0, 0, 44, 44, 15, ground), mark(name, 22, 22, { size: 26, colour, line: 2 }));

/** A round button that floats over a map or a list. */
export const floating = (name: string, size = 54): Picture => {
  const middle = size / 2;
  const look = { size: size * 0.41, colour: red, line: 1.8 };
  return picture(
    size,
    size,
    raised(disc(middle, middle, size * 0.41, white)),
    mark(name, middle, middle, look),
  );
};

/** A short word on a coloured ground. */
export const tag = (text: string, width: number, height: number, ground = red, colour = white) => {
  const size = height * 0.66;
  return picture(
    width,
    height,
    box(0, 0, width, height, height * 0.28, ground),
    label(text, width / 2, height / 2 + size * 0.36, { size, colour }),
  );
};

/** The face of a small button. */
export const pill = (text: string, ground = red, colour = white) =>
  picture(72, 28, box(0, 0, 72, 28, 14, ground), label(text, 36, 18.8, { size: 13, colour }));

/** Stands for a company by the first sign of its name. */
export const initial = (sign: string, ground: string, size = 40, radius = size * 0.26): Picture =>
  picture(
    size,
    size,
    box(0, 0, size, size, radius, ground),
    label(sign, size / 2, size * 0.7, { size: size * 0.56 }),
  );
