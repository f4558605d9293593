/*
 * Draws a long illustrated guide for the consent of elderly card holders, along with a face in a
 * scanning frame and two verdict signs. The guide's words come from the page's own `instructions`,
 * so the picture follows them when it is generated again. Steps are stacked at a fixed distance,
 * and the notes come after the last one.
 */
import { instructions } from '../../../src/pages/cards/elderly/consent/instructions';
import { green, greenPale, ink, orange, orangePale, red, redPale, white } from '../palette';
import { box, disc } from '../parts';
import { label, mark, picture } from '../picture';

/**
 * Paired with `instructions.steps` by position, so a reordered or added step needs the same change
 * here; the `!` in `step` hides a missing name from the compiler.
 */
const STEP_ICONS = ['checkbox', 'id', 'face-id', 'send', 'qrcode'];
const STEPS_TOP = 290;
/**
 * Includes the gap of 16 between cards, so a card is 200 high. Its texts start 132 below the top
 * and take 36 each, which leaves room for two rows.
 */
const STEP = 216;
/**
 * Five steps give 290 + 5 * 216 = 1370, and the notes' box then ends at 1592 within the fixed
 * height of 1616. A sixth step would push it past the end.
 */
const NOTES_TOP = STEPS_TOP + instructions.steps.length * STEP;

const lines = (texts: string[], x: number, y: number, size: number) =>
  texts
    .map((text, at) =>
      label(text, x, y + at * 36, { size, colour: ink, bold: false, anchor: 'start' }),
    )
    .join('');

function step({ title, lines: texts }: (typeof instructions.steps)[number], index: number) {
  const top = STEPS_TOP + index * STEP;
  return [
    box(15, top, 345, STEP - 16, 16, white),
    disc(54, top + 56, 21, red),
    label(String(index + 1), 54, top + 65, { size: 26 }),
    label(title, 88, top + 66, { size: 28, colour: ink, anchor: 'start' }),
    disc(304, top + 56, 36, redPale),
    mark(STEP_ICONS[index]!, 304, top + 56, { size: 44, colour: red, line: 2.8 }),
    lines(texts, 33, top + 132, 22),
  ].join('');
}

const new_bg = picture(
  375,
  1616,
  box(0, 0, 375, 1616, 0, redPale),
  `<path d="M0 0h375v250q-187 46 -375 0z" fill="${red}"/>`,
  disc(350, 30, 90, '#D0262F'),
  label(instructions.title, 187, 134, { size: 44 }),
  ...instructions.lead.map((text, at) =>
    label(text, 187, 186 + at * 36, { size: 21, bold: false }),
  ),
  ...instructions.steps.map(step),
  box(15, NOTES_TOP, 345, 222, 16, orangePale),
  label(instructions.notesTitle, 33, NOTES_TOP + 52, {
    size: 26,
    colour: '#B85400',
    anchor: 'start',
  }),
  lines(instructions.notes, 33, NOTES_TOP + 106, 21),
);

/**
 * The group opened in the second part is closed in the last one, so the parts between take on its
 * red stroke and must stay in this order.
 */
const elderly_head = picture(
  275,
  275,
  disc(137.5, 137.5, 132, redPale),
  `<g fill="none" stroke="${red}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round">`,
  '<path d="M58 88V68a10 10 0 0 1 10 -10h20M187 58h20a10 10 0 0 1 10 10v20M217 187v20a10 10 0 0 1 -10 10h-20M88 217H68a10 10 0 0 1 -10 -10v-20"/>',
  `<ellipse cx="137.5" cy="136" rx="46" ry="56" fill="${white}"/>`,
  '<path d="M120 126v6M155 126v6M121 158q16.5 14 33 0"/></g>',
);

const verdict = (name: string, colour: string, ground: string) =>
  picture(
    99,
    104,
    disc(49.5, 52, 49, ground),
    disc(49.5, 52, 38, colour),
    mark(name, 49.5, 52, { size: 48, colour: white, line: 6 }),
  );

export const pictures = {
  new_bg: { ...new_bg, pixels: 2 },
  elderly_head,
  sucess: verdict('check', green, greenPale),
  error: verdict('exclamation-mark', orange, orangePale),
};
