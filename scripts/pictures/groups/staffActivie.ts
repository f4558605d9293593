/*
 * Draws a staff campaign's banner, title and page grounds. `fade` yields a gradient with a box
 * filled by it, and `ground` wraps that in a narrow picture.
 */
import { grey, orange, orangePale, red, redPale, white } from '../palette';
import { box, disc } from '../parts';
import { icon, label, mark, picture } from '../picture';

/** From one colour at the top to another at the bottom. */
const fade = (width: number, height: number, top: string, bottom: string) =>
  `<linearGradient id="fade" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>` +
  box(0, 0, width, height, 0, 'url(#fade)');

/** Only its colours matter: it is stretched. */
const ground = (top: string, bottom: string) => picture(8, 80, fade(8, 80, top, bottom));

/**
 * Returns a fragment, centred on `x`, `y`, for use inside a picture.
 */
const heart = (x: number, y: number, size: number, colour: string) =>
  mark('filled/heart', x, y, { size, colour });

/**
 * The gift, 76 in size, lies over the lighter disc with the same middle; the hearts come last.
 */
const banner = picture(
  375,
  160,
  box(0, 0, 375, 160, 0, red),
  disc(20, 170, 70, '#CE1720'),
  disc(292, 84, 58, '#D5313A'),
  mark('filled/gift', 292, 84, { size: 76, colour: white }),
  heart(226, 36, 20, redPale),
  heart(350, 30, 14, orange),
  heart(346, 132, 22, redPale),
);

/**
 * `bottom_bg` and `detail_bg` use the same two colours in opposite order, while `modal_bg` ends in
 * white.
 */
export const pictures = {
  edit: icon('edit', 20, grey),
  top_bg: banner,
  title_s: picture(
    190,
    76,
    label('员工关怀', 24, 40, { size: 38, anchor: 'start' }),
    label('一份心意 一路同行', 26, 68, { size: 15, anchor: 'start', bold: false }),
  ),
  bottom_bg: ground(orangePale, redPale),
  detail_bg: ground(redPale, orangePale),
  modal_bg: ground(redPale, white),
};
