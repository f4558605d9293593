import { blend, medallion, scene } from '../../scripts/pictures/campaign';
import { white } from '../../scripts/pictures/palette';
import { box, disc } from '../../scripts/pictures/parts';
import { label, picture, type Picture } from '../../scripts/pictures/picture';
import { city, place } from '../../scripts/pictures/scenery';
import type { CampaignTheme } from '../../src/pages/campaigns/kit/looks/CampaignTheme';

import { drawn } from './drawn';

/** An advert: the title beside the scene. */
export const banner = (theme: CampaignTheme): Picture =>
  picture(
    343,
    136,
    box(0, 0, 343, 136, 0, theme.sky),
    place({ x: 160, y: 0, width: 220 }, 375, scene(theme).svg),
    box(0, 127, 343, 9, 0, theme.glow),
    label(theme.title, 18, 62, { size: 20, anchor: 'start' }),
    label('乘公交 赢好礼', 18, 88, { size: 13, anchor: 'start', bold: false, colour: theme.glow }),
  );

/** 375 wide: the scene with its title, and lines of text on a panel below it. */
export const poster = (theme: CampaignTheme, height: number, lines: string[]): Picture =>
  picture(
    375,
    height,
    scene(theme).svg,
    box(0, 255, 375, height - 255, 0, theme.ground),
    label(theme.title, 187, 84, { size: 30 }),
    box(12, 256, 351, height - 280, 16, white),
    ...lines.map((line, at) =>
      label(line, 187, 260 + ((height - 280) * (at + 1)) / (lines.length + 1), {
        size: 17,
        colour: theme.accent,
      }),
    ),
  );

/** What lies behind a card: the city, faintly, under a plain sky. */
const cardGround = (sky: string, width: number, height: number): Picture =>
  picture(
    width,
    height,
    box(0, 0, width, height, 0, sky),
    disc(width / 2, height * 0.42, Math.min(width, height) * 0.46, blend(sky, white, 0.07)),
    city(
      { x: 0, y: height, width },
      ...([0.06, 0.1, 0.14].map((part) => blend(sky, white, part)) as [string, string, string]),
    ),
  );

/** The addresses of a place's two pictures, unlit first. */
export const placePictures = (
  name: string,
  icon: string,
  theme: CampaignTheme,
): [string, string] => [
  drawn(`${name}-unlit`, () => medallion(icon, theme, false)),
  drawn(`${name}-lit`, () => medallion(icon, theme)),
];

/** The picture fields of an honour card. */
export function cardPictures(name: string, emblem: string, theme: CampaignTheme) {
  const [dfConvertImg, converImg] = placePictures(`${name}-card`, emblem, theme);
  const dusk = blend(theme.sky, '#101018', 0.55);
  return {
    converImg,
    dfConvertImg,
    groundImg: drawn(`${name}-ground`, () => cardGround(theme.sky, 351, 190)),
    dfGroundImg: drawn(`${name}-dusk`, () => cardGround(dusk, 351, 190)),
    groundThdImg: drawn(`${name}-stage`, () => cardGround(dusk, 375, 667)),
  };
}
