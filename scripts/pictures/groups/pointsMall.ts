/*
 * Draws the signs of a shop: cart and quantity buttons, ticks for choices and results, marks for
 * limited goods and the ground behind an order's result.
 */
import { green, grey, greyPale, ink, orange, red, white } from '../palette';
import { box, coin, disc, initial, tag } from '../parts';
import { icon, label, mark, picture } from '../picture';

const ticked = (size: number, colour: string) =>
  picture(
    size,
    size,
    disc(size / 2, size / 2, size / 2, colour),
    mark('check', size / 2, size / 2, { size: size * 0.62, colour: white, line: size * 0.09 }),
  );

/** Lies in the upper right corner of a picture of goods. */
const limited = picture(
  44,
  22,
  `<path d="M0 0H44V22H10A10 10 0 0 1 0 12z" fill="${orange}"/>`,
  label('限购', 23, 15.4, { size: 12 }),
);

/** The ground of an order's result. */
const suBg = picture(
  375,
  150,
  box(0, 0, 375, 150, 0, red),
  disc(330, 10, 90, '#CE1720'),
  disc(30, 140, 70, '#CE1720'),
  coin(58, 44, 15),
  coin(88, 68, 8),
  coin(312, 52, 19),
);

/**
 * Plus and minus share box and size, so the two buttons match.
 */
const step = (sign: string) =>
  picture(24, 24, box(0, 0, 24, 24, 6, greyPale), mark(sign, 12, 12, { size: 15 }));

/**
 * `unSelect` lays a white disc of 8.6 over a grey one of 10, leaving a ring 1.4 wide, at the same
 * size as `select`.
 */
export const pictures = {
  cart_icon: icon('shopping-cart', 24, ink),
  add_icon: step('plus'),
  sub_icon: step('minus'),
  delete_icon: icon('trash', 20, red),
  sf_icon: icon('building-store', 20, red),
  close: icon('x', 18, grey),
  ali_icon: initial('支', '#1677FF', 28),
  suIcon: ticked(56, green),
  suBg,
  address: icon('filled/map-pin', 22, red),
  select: ticked(20, red),
  unSelect: picture(20, 20, disc(10, 10, 10, '#C4C7CC'), disc(10, 10, 8.6, white)),
  xgsp_icon: limited,
  xgsp2_icon: tag('限购', 34, 18, orange),
};
