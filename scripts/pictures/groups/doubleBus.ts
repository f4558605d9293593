/*
 * Draws the pictures of a double-decker bus campaign in red, gold and cream: titles, panels,
 * buttons, ribbons, a row of people and the marks of a progress track. Small helpers fix the shape
 * of what appears more than once, and the exported table gives them text and colour. Panels are
 * layered from the outside in, with the frame first, then the inner ground, then the writing.
 */
import { blue, green, ink, orange, red, white } from '../palette';
import { box, disc, initial, raised } from '../parts';
import { icon, label, mark, picture } from '../picture';
import { city, doubleDecker } from '../scenery';

/**
 * Forms the panels' frames: a gold box lies under a `cream` one that is 3 units smaller on each
 * side, as in `base_bj` with 345 by 240 around 339 by 234.
 */
const gold = '#FFD58A';
const cream = '#FFF6E9';

/** Ends the fill of a progress track. */
const dot = (colour: string) => picture(14, 14, disc(7, 7, 7, colour), disc(7, 7, 3.5, white));

/**
 * The ground leaves 6 units free at the sides and above but 9 below. The text is centred on x 87,
 * half the width, and a longer one must still fit into the ground's 162 units.
 */
const button = (text: string, ground: string, colour: string) =>
  picture(
    174,
    63,
    raised(box(6, 6, 162, 48, 24, ground), 2, 0.25),
    label(text, 87, 36.5, { size: 18, colour }),
  );

/** Sits on the upper edge of a panel. */
const ribbon = (text: string) =>
  picture(
    180,
    36,
    `<path d="M0 0h180l-10 18l10 18H0l10 -18z" fill="${gold}"/>`,
    label(text, 90, 24.3, { size: 17, colour: '#8A3B00' }),
  );

/**
 * `x` is the middle of the figure, and `height` lifts shoulders, head and hair together while the
 * body's foot stays at y 60. With a height of 52 the shoulders peak at 22, the head's centre lies
 * at 14 and the hair ends at 6.5. Above 58.5 the hair would leave the picture at the top.
 */
const person = (x: number, height: number, colour: string) =>
  `<path d="M${x - 9} 60V${83 - height}a9 9 0 0 1 18 0V60z" fill="${colour}"/>` +
  disc(x, 66 - height, 6.5, '#F6CFAE') +
  `<path d="M${x - 6.5} ${65 - height}a6.5 6.5 0 0 1 13 0z" fill="${ink}"/>`;

/**
 * `myPrize_bj` starts its cream box at y 32 instead of 3, which leaves a gold band for the
 * heading. The city of `bridge` stands on y 120, the picture's own lower edge, so it can sit flush
 * on whatever follows.
 */
export const pictures = {
  title: picture(
    300,
    84,
    label('双层巴士 畅行澈港', 150, 40, { size: 33 }),
    label('坐在二层，把整座城市看个遍', 150, 72, { size: 15, colour: gold, bold: false }),
  ),
  people: picture(
    200,
    60,
    person(34, 52, blue),
    person(58, 40, gold),
    person(82, 56, green),
    person(124, 54, orange),
    person(148, 36, white),
    person(170, 50, blue),
  ),
  base_bj: picture(345, 240, box(0, 0, 345, 240, 16, gold), box(3, 3, 339, 234, 13, cream)),
  title_bj: picture(260, 36, box(0, 0, 260, 36, 18, '#FFE6BD')),
  bus_bj: picture(
    300,
    110,
    city({ x: 0, y: 96, width: 300 }, '#FCE9CF', '#F8DDB8', '#F1CC9B'),
    '<path d="M0 106h300" stroke="#F1CC9B" stroke-width="3" stroke-linecap="round"/>',
    doubleDecker({ x: 78, y: 18, width: 144 }),
  ),
  qgm_btn: button('购买畅行包', red, white),
  ygm_btn: button('查看畅行包', '#D9690D', white),
  cyhd: button('参与活动', gold, '#8A3B00'),
  progress_title: ribbon('畅行任务'),
  rule_title: ribbon('活动规则'),
  myPrize_bj: picture(
    345,
    120,
    box(0, 0, 345, 120, 16, gold),
    box(3, 32, 339, 85, 13, cream),
    label('我的奖品', 172.5, 22.5, { size: 16, colour: '#8A3B00' }),
  ),
  reward_bg: picture(
    300,
    340,
    box(0, 0, 300, 340, 16, white),
    `<path d="M0 16a16 16 0 0 1 16 -16H284a16 16 0 0 1 16 16v48c-60 24 -240 24 -300 0z" fill="${red}"/>`,
    mark('sparkles', 62, 38, { size: 24, colour: gold }),
    mark('sparkles', 238, 38, { size: 24, colour: gold }),
    label('恭喜获得', 150, 47, { size: 24 }),
  ),
  bridge: picture(375, 120, city({ x: 0, y: 120, width: 375 }, '#B10E17', '#9C0A12', '#E2646A')),
  dot: dot(red),
  dot_disable: dot('#B2B2B2'),
  sel_icon: picture(
    20,
    20,
    `<path d="M20 0V20H0z" fill="${red}"/>`,
    mark('check', 14, 14, { size: 10, colour: white, line: 1.6 }),
  ),
  zfb_icon: initial('支', '#1677FF'),
  wx_icon: initial('微', '#09B83E'),
  close: icon('circle-x', 28, white),
  slide_up: picture(
    19,
    31,
    `<path d="M2 14L9.5 6L17 14M2 25L9.5 17L17 25" fill="none" stroke="${white}" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
};
