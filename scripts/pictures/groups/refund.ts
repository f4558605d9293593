/*
 * Draws the signs for applying for a refund and following it: kinds of ticket, steps, and endings.
 * `seal` returns a bare fragment, which is used alone for the top picture and by `ending` with two
 * dots beside it.
 */
import { blue, bluePale, green, greenPale, grey, red, redPale, white } from '../palette';
import { disc, tile } from '../parts';
import { chevron, icon, mark, picture } from '../picture';

/**
 * Grey for a step still ahead and for the empty circle of `nosel_ic`, so both read as not yet
 * active.
 */
const NOT_REACHED = '#C4C7CC';

/** A step of an application. */
const step = (name: string, ground: string) =>
  picture(
    24,
    24,
    disc(12, 12, 12, ground),
    mark(name, 12, 12, { size: 15, colour: white, line: 1.5 }),
  );

/** A sign on a disc with a halo, its middle at `x` and 40. */
const seal = (x: number, name: string, colour: string, halo: string) =>
  disc(x, 40, 40, halo) +
  disc(x, 40, 29, colour) +
  mark(name, x, 40, { size: 34, colour: white, line: 3.4 });

/** Leaves room for a word below the seal. */
const ending = (name: string, colour: string, halo: string) =>
  picture(160, 112, seal(80, name, colour, halo), disc(26, 52, 4, halo), disc(134, 22, 6, halo));

/**
 * A step's `_no_step` twin has the same sign on the grey ground, so progress shows by colour
 * alone; the first step has no twin. `tkjd_top_img` puts the seal at x 40 to centre it in a square
 * of 80, where `ending` uses 80 of 160.
 */
export const pictures = {
  ptgj_ic: tile('qrcode', red, redPale),
  stk_ic: tile('credit-card', blue, bluePale),
  dzgj_ic: tile('bus', grey, '#E6E8EB'),
  sel_ic: icon('filled/circle-check', 22, red),
  nosel_ic: icon('circle', 22, NOT_REACHED),
  suo_ic: icon('lock', 22, grey),
  list: icon('list-details', 16, red, 1.3),

  kssq_step: step('pencil', red),
  clz_step: step('hourglass', red),
  clz_no_step: step('hourglass', NOT_REACHED),
  wc_step: step('check', red),
  wc_no_step: step('check', NOT_REACHED),
  tkjd_top_img: picture(80, 80, seal(40, 'file-check', red, '#F6D9DB')),
  tkcg_bg: ending('check', green, greenPale),
  tksb_bg: ending('x', red, '#F6D9DB'),
  sc_ic: icon('cloud-upload', 36, red, 2),
  jt1: chevron('down', 14, grey, 1.4),
  tip_icon: icon('help-circle', 14, red, 1.1),
  tips: icon('bulb', 16, red, 1.3),
  copy: icon('copy', 16, grey, 1.2),
};
