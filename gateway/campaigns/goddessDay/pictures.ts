/*
 * Draws the campaign's images, among them the animated opening of the box. Body and lid are
 * separate drawings around one origin, so that they can stand still together or move apart.
 */
import { medallion, scene } from '../../../scripts/pictures/campaign';
import { motifFigure } from '../../../scripts/pictures/motifs';
import { white } from '../../../scripts/pictures/palette';
import { box, disc } from '../../../scripts/pictures/parts';
import { label, picture, type Picture } from '../../../scripts/pictures/picture';
import { theme } from '../../../src/pages/campaigns/goddessDay/theme';

// A box of 100 × 100 around the origin.
const body =
  box(-38, -14, 76, 58, 6, theme.sky) + label('?', 0, 31, { size: 42, colour: theme.glow });
const lid =
  [-11, 11]
    .map((x) => `<ellipse cx="${x}" cy="-38" rx="12" ry="8" fill="${theme.glow}"/>`)
    .join('') +
  box(-44, -32, 88, 20, 5, theme.accent) +
  box(-7, -32, 14, 20, 0, theme.glow);

/**
 * Each call wraps its drawing in a group of its own, so movements can be nested: the lid rises
 * inside the group that shakes, and follows both.
 */
const moving = (type: string, values: string, drawing: string) =>
  `<g><animateTransform attributeName="transform" type="${type}" values="${values}" dur="2.5s" repeatCount="indefinite"/>${drawing}</g>`;

/**
 * Eight blossoms stand 45 degrees apart on a circle of radius 74, just outside the white disc of
 * 66.
 */
const blossoms = Array.from({ length: 8 }, (_, at) => {
  const angle = (at * Math.PI) / 4;
  return motifFigure('blossoms', 74 * Math.cos(angle), 74 * Math.sin(angle), 16, theme.glow);
}).join('');

/** The box shakes, its lid flies off, and blossoms come out. */
const opening = (): Picture =>
  picture(
    375,
    667,
    '<g transform="translate(187 333) scale(1.9)">',
    disc(0, 0, 66, white),
    moving('scale', '0;0;0;1;1.1', blossoms),
    moving(
      'rotate',
      '0;-9;9;-9;9;0;0;0;0;0',
      body + moving('translate', '0 0;0 0;0 0;0 -22;0 -26', lid),
    ),
    '</g>',
  );

/**
 * The still box reaches from -46 at the bow to 44 at its foot; shifted by 51, it fills 5 to 95 of
 * the 100.
 */
export const pictures = {
  'erliuGoddessDay/dbj.png': () => scene(theme),
  'erliuGoddessDay/qcc_icon.png': () => medallion('bus', theme),
  'erliuGoddessDay/mh_prize.png': () =>
    picture(100, 100, `<g transform="translate(50 51)">${body}${lid}</g>`),
  'erliuGoddessDay/prize_gif.gif': opening,
};
