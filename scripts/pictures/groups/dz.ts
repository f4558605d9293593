/*
 * Draws the pictures for ordering a ride, chiefly one progress strip for each step an order can
 * reach. The table of steps drives both the strips and their export names, so the two can't drift
 * apart. The rest are icons, a bus with a phone, and small gradients meant to be stretched.
 */
import { grey, ink, red, redPale, white } from '../palette';
import { box, disc } from '../parts';
import { icon, label, mark, picture } from '../picture';
import { appMark, busSide } from '../scenery';

const AHEAD = '#DDE0E5';

/**
 * A row takes one or two lines of text; a third would be placed at y 84, below the strip's height
 * of 80.
 */
const steps: [sign: string, ...lines: string[]][] = [
  ['wallet', '下单付款'],
  ['phone', '司机来电沟通', '确认行程'],
  ['clock', '等待出发时间', '司机接驾'],
  ['bus', '准时接驾', '出发'],
  ['flag', '行程结束'],
];

/**
 * Steps count from 1. The centres run from 35.5 to 315.5, which leaves 35.5 units at both ends of
 * the 351-unit strip; a sixth step would need a wider picture.
 */
const middleOf = (step: number) => 35.5 + (step - 1) * 70;

/** The course of an order, which has come as far as `reached`. */
function strip(reached: number) {
  const drawn = steps.map(([sign, ...lines], index) => {
    const [step, x] = [index + 1, middleOf(index + 1)];
    const isNow = step === reached;
    // These colours serve the steps before and after the current one, which gets a white sign on
    // red instead. With `reached` at 3, steps 1 and 2 are red on pale red, and 4 and 5 grey on
    // light grey.
    const ground = step < reached ? redPale : '#F2F3F5';
    const colour = step < reached ? red : grey;
    const writing = { size: 10.5, colour: isNow ? red : '#666666', bold: isNow };
    return (
      disc(x, 26, 14, isNow ? red : ground) +
      mark(sign, x, 26, { size: 16, colour: isNow ? white : colour, line: 1.4 }) +
      lines.map((line, row) => label(line, x, 56 + row * 14, writing)).join('')
    );
  });
  const track = (to: number, colour: string) =>
    box(middleOf(1), 25, middleOf(to) - middleOf(1), 2, 1, colour);
  // The red track covers the grey one, and the discs hide both where they cross. For step 3 the
  // red part is 140 long, from 35.5 to 175.5; for step 1 it has no length.
  return picture(351, 80, track(steps.length, AHEAD), track(reached, red), ...drawn);
}

/** Stretched behind a card: `from` at its upper left, fading to `to`. */
const wash = (from: string, to: string) => ({
  ...picture(
    48,
    24,
    `<linearGradient id="g" x2="0.6" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`,
    box(0, 0, 48, 24, 0, 'url(#g)'),
  ),
  pixels: 1,
});

export const pictures = {
  logo: picture(48, 48, appMark(24, 24, 48)),
  order: icon('clipboard-text', 20, ink),
  phone: picture(
    120,
    90,
    disc(62, 46, 42, redPale),
    busSide({ x: 8, y: 38, width: 92 }),
    disc(95, 24, 19, red),
    mark('phone-call', 95, 24, { size: 21, colour: white, line: 1.8 }),
  ),
  telpg: wash(redPale, '#FDF4F4'),
  carbg: wash('#FFF6F5', white),
  carbg2: wash('#FAFAFB', white),
  ...Object.fromEntries(steps.map((_, index) => [`Step${index + 1}`, strip(index + 1)])),
  circle: icon('circle', 18, grey, 1.3),
  success: icon('filled/circle-check', 18, red),
};
