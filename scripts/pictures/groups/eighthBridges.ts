/*
 * Draws the prizes, points and tickets of a bridge campaign, and adds the scene and medallions of
 * the `bridges` theme.
 */
import { themes } from '../../../src/pages/campaigns/lightup/themes';
import { medallions, scene } from '../campaign';
import { orange, red, white } from '../palette';
import { box, coin, disc } from '../parts';
import { icon, mark, picture } from '../picture';

const GOLD = '#FFD58A';

/**
 * The bow comes first so that the lid covers its knot, and the upright ribbon comes last so that
 * it crosses both lid and body. Its 6 units are centred on x 26, like the bow.
 */
const present = (body: string, lid: string, ribbon: string) =>
  picture(
    52,
    52,
    `<path d="M26 16c-15 0 -15 -13 -6 -11c3 1 6 6 6 11c15 0 15 -13 6 -11c-3 1 -6 6 -6 11" fill="none" stroke="${ribbon}" stroke-width="3.6" stroke-linejoin="round"/>`,
    box(9, 22, 34, 26, 3, body),
    box(6, 15, 40, 11, 3, lid),
    box(23, 15, 6, 33, 0, ribbon),
  );

/**
 * The small red square on the gold disc makes it look like an old coin with a square hole.
 */
const luckyBag = picture(
  52,
  52,
  `<path d="M15 5q5 3 11 0q6 3 11 0l-5 11c9 5 14 13 14 21c0 8 -7 11 -20 11S6 45 6 37c0 -8 5 -16 14 -21z" fill="${red}"/>`,
  box(17, 13, 18, 4.5, 2.2, GOLD),
  disc(26, 33, 8.5, GOLD),
  box(23, 30, 6, 6, 1, red),
);

export const pictures = {
  close_icon: icon('circle-x', 28, white),
  points_icon: picture(52, 52, coin(33, 20, 14), coin(22, 30, 17)),
  ticket_icon: picture(52, 52, mark('filled/ticket', 26, 26, { size: 52, colour: orange })),
  price_icon: present('#E23B3B', red, '#FFC94D'),
  price_box: present('#FFC94D', '#F5A623', red),
  box_icon: present('#DDDFE3', '#C9CCD2', '#B4B8BF'),
  fudai_box: luckyBag,
  dbj: scene(themes.bridges),
  ...medallions(themes.bridges, 45, [
    'building-bridge-2',
    'building-bridge',
    'building-arch',
    'building-tunnel',
    'torii',
    'rainbow',
    'building-pavilion',
    'anchor',
    'sailboat',
  ]),
};
