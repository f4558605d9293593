/*
 * Draws the pictures for places with nothing to show, as SVG fragments handed to `picture` with a
 * width and a height. The stop is one fixed picture, built on import, while the paper is built
 * anew for the icon it is given. SVG paints in the order of the fragments, so what stands in front
 * comes last: the sign's red square covers the top of its pole, and the white disc of radius 23
 * under the red one of 20 leaves a ring 3 wide between badge and paper.
 */
import { red, white } from './palette';
import { mark, picture } from './picture';
import { place } from './scenery';

/**
 * The path keeps its own coordinates, from x 1.5 to about 36.6, inside the 40 given to `place`.
 * Callers choose just the spot and the width, so both clouds share one shape.
 */
const cloud = (x: number, y: number, width: number) =>
  place(
    { x, y, width },
    40,
    '<path d="M9 20a7.5 7.5 0 0 1 0 -15a11 11 0 0 1 20 2a6.5 6.5 0 0 1 2 13z" fill="#EEF0F3"/>',
  );

/** A stop where nobody waits: the picture of empty lists. */
export const emptyStop = picture(
  200,
  200,
  cloud(74, 34, 44),
  cloud(134, 26, 34),
  '<ellipse cx="100" cy="166" rx="78" ry="8" fill="#F0F1F3"/>',
  // The shelter with its bench.
  '<path d="M74 72h82a5 5 0 0 1 5 5v5H69v-5a5 5 0 0 1 5 -5z" fill="#C9CED6"/>',
  '<rect x="76" y="82" width="78" height="62" fill="#EEF0F3"/>',
  '<path d="M78 82v82M152 82v82" stroke="#C9CED6" stroke-width="4" stroke-linecap="round"/>',
  '<path d="M90 136h50M98 138v26M132 138v26" stroke="#AAB1BC" stroke-width="4" stroke-linecap="round"/>',
  '<rect x="92" y="94" width="20" height="26" rx="2" fill="#FFFFFF"/><path d="M96 101h12M96 107h12M96 113h7" stroke="#D5D9DF" stroke-width="2" stroke-linecap="round"/>',
  // Its sign.
  '<path d="M46 84v80" stroke="#AAB1BC" stroke-width="4" stroke-linecap="round"/>',
  `<rect x="29" y="56" width="34" height="34" rx="9" fill="${red}"/>`,
  mark('filled/bus-front', 46, 73, { size: 22, colour: white }),
);

/** Nothing of a kind was found: a blank paper with that kind's icon. */
export const emptyPaper = (name: string) =>
  picture(
    160,
    130,
    '<ellipse cx="80" cy="116" rx="58" ry="8" fill="#F0F1F3"/>',
    '<rect x="32" y="22" width="84" height="88" rx="10" fill="#E9EBEE"/>',
    '<path d="M48 42h34M48 58h52M48 74h42" stroke="#FFFFFF" stroke-width="7" stroke-linecap="round"/>',
    `<circle cx="112" cy="88" r="23" fill="#FFFFFF"/><circle cx="112" cy="88" r="20" fill="${red}"/>`,
    mark(name, 112, 88, { size: 24, colour: white, line: 2.2 }),
  );
