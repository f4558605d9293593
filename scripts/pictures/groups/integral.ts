/*
 * Draws the art for points, prizes and bus tickets as strings of SVG. Small builders return whole
 * pictures from a few texts or colours, while `rays` and `confetti` yield bare fragments that
 * `header` clips to its own outline. The exported table calls the builders once per variant, so a
 * change to one builder alters each ticket, corner or dialog head made with it.
 */
import { green, orange, red, redPale, white } from '../palette';
import { box, coin, disc, pill } from '../parts';
import { chevron, label, mark, picture } from '../picture';
import { busSide, city } from '../scenery';

/** A ticket's face. Its strip hangs below, with the same notches between them. */
const face = (ground: string, shade: string) =>
  picture(
    345,
    87,
    '<clipPath id="face"><path d="M0 10a10 10 0 0 1 10 -10h325a10 10 0 0 1 10 10v71a6 6 0 0 0 -6 6H6a6 6 0 0 0 -6 -6z"/></clipPath>',
    `<g clip-path="url(#face)">${box(0, 0, 345, 87, 0, ground)}`,
    city({ x: 168, y: 74, width: 180 }, shade, shade, shade),
    `<path d="M160 75h190" stroke="${shade}" stroke-width="2"/>`,
    busSide({ x: 236, y: 40, width: 78 }, { body: white, shade: '#E9ECF0', glass: ground }),
    '</g>',
  );

/**
 * The upper corners are cut inwards with radius 6 to complete the half-round notches begun by
 * `face`, so both radii and the width of 345 must change together. The dashes lie at 0.7, half
 * their width, which keeps the whole line inside the strip.
 */
const ring = picture(
  345,
  64,
  `<path d="M6 0H339a6 6 0 0 0 6 6V54a10 10 0 0 1 -10 10H10a10 10 0 0 1 -10 -10V6a6 6 0 0 0 6 -6z" fill="${white}"/>`,
  '<path d="M12 0.7H333" stroke="#E3E5E9" stroke-width="1.4" stroke-dasharray="5 4"/>',
);

/** Lies in the upper right corner of a ticket. */
const corner = (text: string) =>
  picture(
    48,
    20,
    '<path d="M0 0H38a10 10 0 0 1 10 10V20H14C6 20 6 0 0 0z" fill="#FFD58A"/>',
    label(text, 28, 14.3, { size: 11.5, colour: '#8A3B00' }),
  );

/**
 * Twelve wedges, 30 degrees apart, each turned about its tip and then moved to `x`, `y`. Their
 * length of 230 outreaches the farthest corner of the header, about 173 away, so the caller has to
 * clip them.
 */
const rays = (x: number, y: number, colour: string) =>
  Array.from(
    { length: 12 },
    (_, at) =>
      `<path d="M0 0L-7 -230H7z" transform="translate(${x} ${y}) rotate(${at * 30})" fill="${colour}"/>`,
  ).join('');

/**
 * Each piece turns about its own upper left corner by 47 degrees more than the one before: 0, 47,
 * 94 and so on. Reordering the rows therefore changes the tilts too.
 */
const confetti = [
  [34, 34, '#FFD58A'],
  [62, 82, '#FFFFFF'],
  [88, 26, '#F4A3A7'],
  [214, 24, '#FFFFFF'],
  [240, 78, '#FFD58A'],
  [268, 38, '#F4A3A7'],
]
  .map(
    ([x, y, colour], at) =>
      `<rect x="${x}" y="${y}" width="9" height="5" rx="1.5" transform="rotate(${at * 47} ${x} ${y})" fill="${colour}"/>`,
  )
  .join('');

/** Heads a dialog that tells of a prize. */
const header = (title: string, name: string) =>
  picture(
    300,
    130,
    '<clipPath id="head"><path d="M0 14a14 14 0 0 1 14 -14H286a14 14 0 0 1 14 14v92c-60 24 -240 24 -300 0z"/></clipPath>',
    `<g clip-path="url(#head)">${box(0, 0, 300, 130, 0, red)}${rays(150, 44, '#D11A23')}${confetti}</g>`,
    disc(150, 44, 26, white),
    mark(name, 150, 44, { size: 32, colour: red, line: 2.4 }),
    label(title, 150, 97, { size: 20 }),
  );

const detailsBG = picture(
  375,
  667,
  box(0, 0, 375, 667, 0, red),
  disc(330, 60, 110, '#CE1720'),
  disc(20, 210, 60, '#CE1720'),
  coin(300, 132, 30),
  coin(334, 166, 17),
  coin(262, 172, 11),
);

const bgc = picture(375, 200, box(0, 0, 375, 200, 0, redPale), disc(320, 40, 90, '#F8DADB'));

/**
 * Eight short strokes around a white disc, 45 degrees apart, with the two colours taking turns by
 * odd and even place. They start 26 from the middle, outside the disc's radius of 21, so a gap
 * stays open.
 */
const fireworks = picture(
  80,
  80,
  box(0, 0, 80, 80, 12, redPale),
  ...Array.from(
    { length: 8 },
    (_, at) =>
      `<path d="M0 -26V-31" transform="translate(40 40) rotate(${at * 45})" stroke="${at % 2 ? '#F5A623' : '#E9858B'}" stroke-width="2.6" stroke-linecap="round"/>`,
  ),
  disc(40, 40, 21, white),
);

/**
 * The `_q` faces repeat a ticket in paler colours. The ground of `rules` is white with an opacity
 * of 0x33, or 51 of 255, so a fifth of it covers what lies behind.
 */
export const pictures = {
  bgc,
  singin: pill('签到'),
  points: picture(60, 60, coin(38, 22, 13), coin(20, 34, 17), coin(43, 45, 10)),
  signInSuccess: header('签到成功', 'calendar-check'),
  congratulations: header('恭喜获得', 'gift'),
  detailsBG,
  rules: pill('规则', '#FFFFFF33'),
  redRight: chevron('right', 14, red),
  rulesDetails: pill('规则详情', redPale, red),
  integralIcon: picture(32, 32, coin(16, 16, 15)),
  redBus: face(red, '#D3323A'),
  orangeBus: face(orange, '#F39448'),
  orangeBus_q: face('#EBAB78', '#F0BE96'),
  elderlyBus: face(green, '#43AE84'),
  elderlyBus_q: face('#86BFA8', '#9DCCB9'),
  ring,
  fireworks,
  pinkBus: face('#DD9599', '#E5ABAE'),
  grayBus: face('#B4BAC3', '#C3C8CF'),
  onlyOne: corner('单次'),
  lots: corner('多次'),
};
