/*
 * Paints one banner from back to front: gradient, faint discs, texts, button and a raised code.
 */
import { red, white } from '../palette';
import { box, disc, raised } from '../parts';
import { label, mark, picture } from '../picture';

/**
 * Runs from the upper left to the lower right, as the start defaults to 0, 0. It must be in the
 * same picture as the box that refers to `#ground`.
 */
const ground = `<linearGradient id="ground" x2="1" y2="1"><stop stop-color="#E8453C"/><stop offset="1" stop-color="${red}"/></linearGradient>`;
const glow = 'rgba(255, 255, 255, 0.1)';

/** The wallet's banner, which leads to the outside payment platform. */
const payImg = picture(
  360,
  180,
  ground,
  box(0, 0, 360, 180, 0, 'url(#ground)'),
  disc(300, 40, 96, glow),
  disc(236, 190, 70, glow),
  label('扫码付 更便捷', 26, 68, { size: 26, anchor: 'start' }),
  label('一码在手 畅行澈港', 26, 96, { size: 14, bold: false, anchor: 'start' }),
  box(26, 116, 92, 30, 15, white),
  label('立即前往', 72, 136, { size: 14, colour: red }),
  raised(box(236, 44, 92, 92, 18, white), 3),
  mark('qrcode', 282, 90, { size: 68, colour: red, line: 4.5 }),
);

export const folder = 'src/assets/imgs';

/**
 * `pixels` is added on top of the finished picture and leaves its drawing unchanged.
 */
export const pictures = { payImg: { ...payImg, pixels: 2 } };
