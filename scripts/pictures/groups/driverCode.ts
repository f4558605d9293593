/*
 * Draws two page grounds and two cards that differ in the chosen tab or the colour, and a filter
 * icon.
 */
import { red, redPale, white } from '../palette';
import { box, disc } from '../parts';
import { icon, picture } from '../picture';
import { busSide } from '../scenery';

/** The page's ground with two tabs, of which the chosen one is part of the red area below. */
const page = (chosen: string) =>
  picture(
    375,
    667,
    '<linearGradient id="page" x1="0" x2="0" y1="0" y2="1"><stop offset="0.35" stop-color="#C7000A"/><stop offset="1" stop-color="#F7DCDD"/></linearGradient>',
    box(0, 0, 375, 667, 0, redPale),
    `<path d="${chosen}V667H0z" fill="url(#page)"/>`,
  );

/**
 * The disc reaches x 392 and y 184, far outside the card, so the clip path cuts it along the same
 * rounded corners of 12 as the white box.
 */
const card = (colour: string) =>
  picture(
    343,
    120,
    box(0, 0, 343, 120, 12, white),
    `<clipPath id="card"><rect width="343" height="120" rx="12"/></clipPath><g clip-path="url(#card)">${disc(318, 110, 74, colour)}</g>`,
    busSide({ x: 268, y: 82, width: 56 }),
  );

/**
 * `page` closes each outline with `V667H0z`, so an outline must begin at the left edge and end at
 * x 375.
 */
export const pictures = {
  qr_bj: page('M0 12a12 12 0 0 1 12 -12H176c8 0 11 4 14 12l9 24c3 8 7 12 15 12H375'),
  qt_bj: page('M0 48H161c8 0 12 -4 15 -12l9 -24c3 -8 6 -12 14 -12H363a12 12 0 0 1 12 12'),
  sj_qrbj: card(redPale),
  sj_qtbj: card('#FDEBD9'),
  sx: icon('filter', 16, red, 1.4),
};
