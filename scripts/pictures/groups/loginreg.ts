/*
 * Supplies the signs for logging in and a header with a skyline, a street line and a bus, painted
 * in that order over a gradient.
 */
import { grey, ink } from '../palette';
import { initial } from '../parts';
import { icon, picture } from '../picture';
import { busSide, city } from '../scenery';

/** Fades into the white page below it. */
const topheader = picture(
  375,
  230,
  `<linearGradient id="sky" x1="0" x2="0" y1="0" y2="1"><stop stop-color="#FBE3E3"/><stop offset="1" stop-color="#FFFFFF"/></linearGradient>`,
  `<rect width="375" height="230" fill="url(#sky)"/>`,
  city({ x: 120, y: 176, width: 240 }, '#F8DCDD', '#F4CFD1', '#EDBFC2'),
  `<path d="M130 177.5h260" stroke="#EDBFC2" stroke-width="2.5" stroke-linecap="round"/>`,
  busSide({ x: 262, y: 151, width: 58 }),
);

/**
 * Both eye signs have the same size and colour, so swapping one for the other moves nothing around
 * it.
 */
export const pictures = {
  topheader,
  show_pass: icon('eye', 20, grey),
  hide_pass: icon('eye-closed', 20, grey),
  close_time: icon('x', 20, grey),
  appleicon: initial('苹', ink, 40, 20),
};
