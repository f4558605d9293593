/*
 * Holds the drawings of one group as a table that scripts/pictures/draw.ts loads by the name of
 * this module. A key becomes the file name, so renaming one breaks the imports of the old file.
 * Small helpers build the shapes that repeat, and the table puts them together on import; nothing
 * is rendered here.
 */
import { blue, grey, red, redPale, white } from '../palette';
import { box, disc } from '../parts';
import { icon, label, mark, picture } from '../picture';
import { busSide, city, place } from '../scenery';

/**
 * At the usual 3 pixels per unit the 24 units become an icon of 72 pixels.
 */
const company = (name: string, colour: string) =>
  picture(24, 24, box(0, 0, 24, 24, 6, colour), mark(name, 12, 12, { size: 17, colour: white }));

/**
 * The vehicle comes last, so it stands in front of the city and the line of the road.
 */
const street = (vehicle: string) =>
  picture(
    315,
    120,
    city({ x: 0, y: 104, width: 315 }, '#F8DADB', '#F3C6C8', '#ECB0B3'),
    '<path d="M0 114h315" stroke="#ECB0B3" stroke-width="3" stroke-linecap="round"/>',
    vehicle,
  );

/**
 * Drawn on its own field of 120: the body runs from x 4 to 117 and ends at y 44, where the wheels
 * have their middle. They follow the body so that they cover its lower edge.
 */
const car = place(
  { x: 78, y: 44, width: 160 },
  120,
  `<path d="M4 40V30c0 -4 3 -7 8 -8l10 -2l12 -12c2 -2 4 -3 7 -3h28c3 0 6 1 8 3l13 12l18 3c6 1 9 5 9 10v7a4 4 0 0 1 -4 4H8a4 4 0 0 1 -4 -4z" fill="${blue}"/>`,
  '<path d="M30 20l9 -9h15v9zM58 11h13l10 9H58z" fill="#E7F0FD"/>',
  ...[28, 94].map((x) => disc(x, 44, 8, '#3A3F47') + disc(x, 44, 3.2, '#D9DDE2')),
);

/** A coupon with a notch above and below its line of tearing. */
const torn = (width: number, height: number, at: number, colour: string) =>
  `<mask id="torn"><rect width="${width}" height="${height}" fill="#fff"/>${disc(at, 0, 6, '#000')}${disc(at, height, 6, '#000')}</mask>` +
  `<g mask="url(#torn)">${box(0, 0, width, height, 8, colour)}</g>`;

/**
 * In `coupon_bg` the 252 given to `torn` and the x of the dashed line belong together; move both
 * or neither. The dashes run from 10 to 67, clear of the notches, which reach 6 in from the edges
 * at 0 and 77.
 */
export const pictures = {
  busIcon: company('bus', red),
  changAnIcon: company('car', blue),
  bus: street(busSide({ x: 72, y: 38, width: 170 })),
  CNcar: street(car),
  mainBg: picture(345, 280, box(0, 0, 345, 280, 12, redPale), disc(300, 48, 26, '#FFE3BF')),
  couponsbg: picture(
    96,
    80,
    box(0, 0, 96, 80, 8, red),
    disc(0, 40, 5, white),
    disc(96, 40, 5, white),
  ),
  coupon_bg: picture(
    345,
    77,
    torn(345, 77, 252, white),
    '<path d="M252 10V67" stroke="#E3E5E9" stroke-width="1.4" stroke-dasharray="4 4"/>',
  ),
  allActiveOver: picture(
    340,
    469,
    city({ x: 10, y: 250, width: 320 }, '#EAEBEE', '#E0E2E6', '#D3D6DB'),
    busSide({ x: 110, y: 208, width: 120 }, { body: '#C3C8CF', shade: '#B4BAC3', glass: white }),
    label('更多活动 敬请期待', 170, 300, { size: 16, colour: grey, bold: false }),
  ),
  modalBg: picture(
    96,
    64,
    disc(60, 40, 34, '#D3323A'),
    mark('gift', 60, 34, { size: 40, colour: '#FFD58A', line: 2.4 }),
    mark('sparkles', 16, 22, { size: 18, colour: '#FFD58A' }),
  ),
  closeIcon: icon('circle-x', 28, white),
};
