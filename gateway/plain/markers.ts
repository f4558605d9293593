/*
 * Draws the map markers as SVG, though they are asked for by PNG names. A request's file name
 * picks an entry of the table, whose draw function receives the colour only at the end, so one
 * drawing serves both the coloured marker and its grey twin. Names that the table lacks go on to
 * the labelled tile of the pictures module.
 */
import type { Answer, Request } from '../exchange';

import { picture, svg } from './pictures';

const GREY = '#8d9299';

/** A pin whose tip stands on the place, with something on its head. */
const pin = (width: number, height: number, colour: string, head: string) => {
  // The radius is one unit short of half the width, which leaves room for the white outline: a
  // width of 16 gives middle 8 and radius 7, so the round part spans 1 to 15.
  const [middle, radius] = [width / 2, width / 2 - 1];
  // Runs from the tip up the left side, over the round top and back down. For 16 × 18 it starts at
  // (8, 17.5), meets the arc at (1, 8), leaves it at (15, 8) and returns to the tip.
  const tip = `M${middle} ${height - 0.5}C${middle - 2} ${height * 0.8} 1 ${radius * 1.9} 1 ${radius + 1}a${radius} ${radius} 0 0 1 ${2 * radius} 0C${width - 1} ${radius * 1.9} ${middle + 2} ${height * 0.8} ${middle} ${height - 0.5}z`;
  // Moves the origin to the centre of the round part, so a head must be drawn around (0, 0); it
  // takes its white fill from this group.
  return `<path d="${tip}" fill="${colour}" stroke="#fff"/><g transform="translate(${middle} ${radius + 1})" fill="#fff">${head}</g>`;
};

/**
 * The baseline lies 0.36 of the font size below the origin, which brings the characters to about
 * the middle of the pin's head.
 */
const sign = (text: string, size: number) =>
  `<text y="${size * 0.36}" font-size="${size}" font-weight="700" font-family="sans-serif" text-anchor="middle">${text}</text>`;

const dot = (radius: number) => `<circle r="${radius}"/>`;

/** A bus from the front, four units to each side. */
const face = `<path fill-rule="evenodd" d="M-3 -4.5h6a1.5 1.5 0 0 1 1.5 1.5v6a1 1 0 0 1 -1 1v.8h-1.6v-.8h-3.8v.8h-1.6v-.8a1 1 0 0 1 -1 -1v-6a1.5 1.5 0 0 1 1.5 -1.5zM-3.2 -2.8v3h6.4v-3zM-2.700 1.4v1.2h1.3v-1.2zM1.4 1.4v1.2h1.3v-1.2z"/>`;

/** A bus from above that drives upwards: its windscreen, its roof and what is on it. */
const roof = (width: number, height: number, colour: string, joint = '') =>
  `<rect x="1" y="1" width="${width - 2}" height="${height - 2}" rx="3.5" fill="${colour}" stroke="#fff" stroke-width="1.2"/>
  <path d="M3 6.5q${width / 2 - 3} -3.2 ${width - 6} 0l-.8 2.5h${7.6 - width}z" fill="#fff" opacity=".92"/>
  <rect x="${width / 2 - 2.5}" y="${height * 0.45}" width="5" height="${height * 0.2}" rx="1" fill="#fff" opacity=".35"/>
  <path d="M4 ${height - 4}h${width - 8}" stroke="#fff" opacity=".6"/>${joint}`;

type Drawing = [width: number, height: number, draw: (colour: string) => string, colour: string];

/** The markers of all maps by the names of their files. */
const markers: Record<string, Drawing> = {
  bus_station: [
    18,
    18,
    (colour) =>
      `<circle cx="9" cy="9" r="8.2" fill="${colour}" stroke="#fff" stroke-width="1.4"/><g transform="translate(9 9)" fill="#fff">${face}</g>`,
    '#c7000a',
  ],
  bus_no_station: [
    16,
    16,
    (colour) =>
      `<circle cx="8" cy="8" r="6.3" fill="#fff" stroke="${colour}" stroke-width="2"/><path d="M4 12L12 4" stroke="${colour}" stroke-width="2"/>`,
    GREY,
  ],
  map_bus: [16, 28, (colour) => roof(16, 28, colour), '#c7000a'],
  yaoyaoche: [
    15,
    54,
    (colour) => roof(15, 54, colour, '<path d="M1.5 30.5h12M1.5 32.5h12" stroke="#fff"/>'),
    '#f07b1a',
  ],
  zhandian: [16, 18, (colour) => pin(16, 18, colour, dot(2.6)), '#c7000a'],
  chongzhizhandianicon: [16, 18, (colour) => pin(16, 18, colour, sign('¥', 9)), '#2b78e4'],
  loc_bg: [25, 35, (colour) => pin(25, 35, colour, dot(4.5)), '#c7000a'],
  start_icon: [19, 31, (colour) => pin(19, 31, colour, sign('起', 10)), '#1f9d6b'],
  end_iocn: [19, 31, (colour) => pin(19, 31, colour, sign('终', 10)), '#c7000a'],
  tuceng807: [25, 33, (colour) => pin(25, 33, colour, sign('起', 13)), '#1f9d6b'],
  tuceng808: [25, 33, (colour) => pin(25, 33, colour, sign('终', 13)), '#c7000a'],
  tuceng812: [17, 24, (colour) => pin(17, 24, colour, dot(2.8)), '#2b78e4'],
  tuceng817: [16, 28, (colour) => roof(16, 28, colour), '#2b78e4'],
  my_l: [20, 27, (colour) => pin(20, 27, colour, dot(3.4)), '#2b78e4'],
};

/** A marker, as in "/bus/tuceng812.png"; its grey twin is for a line that does not run yet. */
export function markerPicture(request: Request): Answer {
  // The name is matched lazily so that the suffix stays out of it: "tuceng812_gray.png" gives
  // "tuceng812" and "_gray". A path that doesn't end in ".png" leaves the name empty and finds no
  // marker.
  const [, name = '', grey] = /([^/]+?)(_gray)?\.png$/.exec(request.path) ?? [];
  const marker = markers[name];
  if (!marker) return picture(request);
  const [width, height, draw, colour] = marker;
  return svg(width, height, draw(grey ? GREY : colour));
}
