import type { CampaignTheme } from '../../src/pages/campaigns/kit/looks/CampaignTheme';

import { dragonBoat, motifFigure } from './motifs';
import { white } from './palette';
import { box, disc } from './parts';
import { mark, picture, type Picture } from './picture';
import { busSide, city } from './scenery';

const channels = (colour: string) => [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16));

/** So much of the way from one colour to another. */
export function blend(from: string, to: string, part: number): string {
  const goal = channels(to);
  const mixed = channels(from).map((value, at) => Math.round(value + (goal[at]! - value) * part));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/** [x, y, size]: they leave free the title's place, the way back and what stands in the right corner. */
const FIGURES = [
  [34, 88, 42],
  [84, 26, 26],
  [340, 84, 46],
  [304, 134, 20],
  [70, 138, 18],
] as const;

const wave = (y: number, shift: number, colour: string) =>
  `<path d="M${shift} ${y}q35 -7 70 0t70 0t70 0t70 0t70 0t70 0V260H${shift}z" fill="${colour}"/>`;

/** The head of a campaign's page: the city under the theme's sky, ending in its ground colour. */
export function scene({ sky, ground, accent, glow, motif }: CampaignTheme): Picture {
  const tint = (part: number) => blend(sky, white, part);
  const paint = { body: glow, shade: blend(glow, accent, 0.35), glass: white };
  return {
    pixels: 2.4,
    ...picture(
      375,
      260,
      box(0, 0, 375, 260, 0, sky),
      disc(188, 250, 170, tint(0.05)),
      disc(188, 250, 120, tint(0.11)),
      city({ x: 22, y: 220, width: 331 }, tint(0.2), tint(0.34), tint(0.62)),
      ...FIGURES.map(([x, y, size]) => motifFigure(motif, x, y, size, glow)),
      box(0, 218, 375, 42, 0, tint(0.4)),
      box(0, 217, 375, 4, 0, tint(0.75)),
      motif === 'boat' ? dragonBoat(190, 234, glow) : busSide({ x: 196, y: 181, width: 84 }, paint),
      wave(232, -40, blend(tint(0.4), ground, 0.55)),
      wave(243, -5, ground),
    ),
  };
}

const GREYS = { sky: '#C4C7CC', glow: '#E4E6E9' };

/** A place or a badge: an icon of the open set in a ring, grey until it is lit. */
export function medallion(icon: string, theme: CampaignTheme, isLit = true): Picture {
  const { sky, glow } = isLit ? theme : GREYS;
  return {
    pixels: 2.4,
    ...picture(
      88,
      88,
      disc(44, 44, 43, glow),
      disc(44, 44, 38, sky),
      mark(icon, 44, 43, { size: 44, colour: white, line: 2.6 }),
    ),
  };
}

/** Both pictures of each place, as "lit_ID" and "unlit_ID", the ids counting up from `firstId`. */
export const medallions = (theme: CampaignTheme, firstId: number, icons: string[]) =>
  Object.fromEntries(
    icons.flatMap((icon, at) => [
      [`lit_${firstId + at}`, medallion(icon, theme)],
      [`unlit_${firstId + at}`, medallion(icon, theme, false)],
    ]),
  ) as Record<string, Picture>;
