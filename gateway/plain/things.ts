/*
 * Draws prizes and goods as square SVG pictures, in as many colours as there are variant numbers.
 * The file name picks a base hue and a drawing whose colours are still placeholders; the variant
 * number turns the hue, and the placeholders are then replaced by shades of it. The background
 * comes from the same hue, so a picture stays in one family of colours.
 */
import type { Answer, Request } from '../exchange';

import { svg } from './pictures';

/** Prizes and goods, each on a field of 100 × 100: "A" is its colour, "B" the darker shade. */
const shapes: Record<string, [hue: number, drawing: string]> = {
  coins: [
    40,
    '<circle cx="60" cy="42" r="17" fill="B"/><circle cx="44" cy="55" r="21" fill="A"/><path d="M44 43l3.6 7.5 8.2 1.1-6 5.7 1.5 8.2-7.3-4-7.3 4 1.5-8.2-6-5.7 8.2-1.1z" fill="#fff"/>',
  ],
  ticket: [
    356,
    '<path d="M22 32h56a4 4 0 0 1 4 4v8a6 6 0 0 0 0 12v8a4 4 0 0 1-4 4H22a4 4 0 0 1-4-4v-8a6 6 0 0 0 0-12v-8a4 4 0 0 1 4-4z" fill="A"/><path d="M64 36v28" stroke="#fff" stroke-width="1.5" stroke-dasharray="3 3"/><path d="M32 46h22M32 54h14" stroke="#fff" stroke-width="3.5" stroke-linecap="round"/>',
  ],
  gift: [
    350,
    '<rect x="28" y="46" width="44" height="30" rx="3" fill="A"/><rect x="24" y="36" width="52" height="12" rx="3" fill="B"/><path d="M50 36v40M50 36c-16 0-16-14-7-12 4 1 7 7 7 12c16 0 16-14 7-12-4 1-7 7-7 12" fill="none" stroke="#ffd58a" stroke-width="4.5"/>',
  ],
  wheel: [
    24,
    '<circle cx="50" cy="52" r="28" fill="B"/><circle cx="50" cy="52" r="24" fill="#fff"/><path d="M50 52V28a24 24 0 0 1 17 7zh24a24 24 0 0 1-7 17zv24a24 24 0 0 1-17-7zH26a24 24 0 0 1 7-17z" fill="A"/><circle cx="50" cy="52" r="5" fill="B"/><path d="M45 19h10l-5 13z" fill="#c7000a"/>',
  ],
  bus: [
    4,
    '<rect x="16" y="34" width="68" height="30" rx="6" fill="A"/><path d="M22 40h12v10H22zM38 40h12v10H38zM54 40h12v10H54zM70 40h9v18h-9z" fill="#fff"/><circle cx="32" cy="65" r="6" fill="B"/><circle cx="62" cy="65" r="6" fill="B"/>',
  ],
  cup: [
    200,
    '<path d="M64 42h5a9 9 0 0 1 0 18h-5" fill="none" stroke="B" stroke-width="5"/><path d="M27 32h38v32a10 10 0 0 1-10 10H37a10 10 0 0 1-10-10z" fill="A"/><circle cx="46" cy="52" r="8" fill="#fff"/>',
  ],
  bag: [
    150,
    '<path d="M39 42V32a11 11 0 0 1 22 0v10" fill="none" stroke="B" stroke-width="4"/><path d="M28 38h44l3 40H25z" fill="A"/><rect x="40" y="52" width="20" height="13" rx="3" fill="#fff"/>',
  ],
  umbrella: [
    222,
    '<path d="M50 50v21a6 6 0 0 1-12 0" fill="none" stroke="B" stroke-width="4" stroke-linecap="round"/><path d="M20 52a30 28 0 0 1 60 0q-10-7-20 0q-10-7-20 0q-10-7-20 0z" fill="A"/>',
  ],
  book: [
    268,
    '<rect x="30" y="24" width="42" height="52" rx="4" fill="A"/><rect x="28" y="24" width="8" height="52" rx="3" fill="B"/><rect x="44" y="36" width="20" height="10" rx="2" fill="#fff"/>',
  ],
  card: [
    178,
    '<rect x="20" y="31" width="60" height="38" rx="5" fill="A"/><path d="M20 39h60v7H20z" fill="B"/><path d="M28 58h16" stroke="#fff" stroke-width="4" stroke-linecap="round"/>',
  ],
};

/** "/images/things/cup.svg"; "cup-2.svg" is the same thing in another colour. */
export function thingPicture({ path }: Request): Answer {
  // "cup-2.svg" gives the name "cup" and the variant "2"; without a number the variant is 0, which
  // leaves the base hue as it is. The name part can't contain a hyphen, so the number never ends
  // up in it.
  const [, name = '', variant = 0] = /(\w+?)(?:-(\d+))?\.\w+$/.exec(path) ?? [];
  // An unknown name is drawn as a gift, still in the colour of its variant.
  const [hue, drawing] = shapes[name] ?? shapes.gift!;
  // The variant turns the hue by 47 degrees a step: "cup-2" has 200 + 2 × 47 = 294. Sums above 360
  // need no wrapping, since CSS takes hues as angles: "ticket-1" has 403, the same as 43.
  const colour = (light: number) => `hsl(${hue + Number(variant) * 47} 68% ${light}%)`;
  // The quotes are part of what is searched for, so only a whole attribute value is replaced and
  // not a letter inside path data. New drawings must therefore write exactly "A" or "B" as a fill
  // or stroke.
  const painted = drawing.replaceAll('"A"', `"${colour(54)}"`).replaceAll('"B"', `"${colour(38)}"`);
  const ground = `<rect width="100" height="100" fill="${colour(94)}"/>`;
  // Shapes are drawn on a field of 100, which this scale enlarges to the picture's 400.
  return svg(400, 400, `<g transform="scale(4)">${ground}${painted}</g>`);
}
