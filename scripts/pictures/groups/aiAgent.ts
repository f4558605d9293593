/*
 * Draws a set of named pictures: a large pale card and a small badge for each row of one table,
 * plus two round robot marks and a tall gradient ground. A row's sign and tone go to both
 * `background` and `badge`, so the two pictures of a pair match. The results are spread into the
 * exported object under the two names that the row gives.
 */
import {
  blue,
  bluePale,
  green,
  greenPale,
  orange,
  orangePale,
  red,
  redPale,
  white,
} from '../palette';
import { box, disc, raised } from '../parts';
import { mark, picture, type Picture } from '../picture';

/**
 * The order counts, since both helpers take the tone apart by position. `background` fills the
 * card with the second colour and draws the sign in the first, while `badge` reads the first alone
 * and puts a white sign on it.
 */
type Tone = [strong: string, pale: string];

const reds: Tone = [red, redPale];
const blues: Tone = [blue, bluePale];
const greens: Tone = [green, greenPale];
const oranges: Tone = [orange, orangePale];

/**
 * Each row turns into two exported pictures, so its first two texts must be unique: a repeated
 * name would silently replace the earlier picture. The names follow no single pattern
 * (`walletRecharge_bg` goes with `wallet`), so neither can be worked out from the other.
 */
const cards: [background: string, icon: string, sign: string, tone: Tone][] = [
  ['qrCodeBg', 'qrCodeIcon', 'qrcode', reds],
  ['paymentBg', 'payment', 'credit-card', blues],
  ['recordBg', 'record', 'history', greens],
  ['ticketsBg', 'tickets', 'ticket', oranges],
  ['couponBg', 'coupon', 'discount', reds],
  ['signInBg', 'signIn', 'calendar-check', oranges],
  ['storeBg', 'store', 'building-store', oranges],
  ['busBg', 'bus', 'bus', reds],
  ['voiceStationSignBg', 'voiceStationSign', 'volume', blues],
  ['LostAndFoundBg', 'LostAndFound', 'luggage', blues],
  ['TravelFreelyInChegangBg', 'TravelFreelyInChegang', 'building-pavilion', greens],
  ['LineCollectionBg', 'LineCollection', 'clipboard-text', blues],
  ['SurroundingDiscountsBg', 'SurroundingDiscounts', 'shopping-bag', oranges],
  ['DigitalCollectionMuseumBg', 'DigitalCollectionMuseum', 'building-bank', greens],
  ['PublicFundraisingBg', 'PublicFundraising', 'heart-handshake', reds],
  ['setUpBg', 'setUp', 'settings', blues],
  ['FeedbackBg', 'Feedback', 'message-dots', greens],
  ['walletRecharge_bg', 'wallet', 'wallet', oranges],
  ['routePlanningBg', 'routePlanning', 'bus-stop', reds],
  ['busLineBg', 'busLine', 'route', blues],
];

/** The card's texts stand on its left. */
const background = (sign: string, [strong, pale]: Tone): Picture => ({
  ...picture(
    217,
    117,
    box(0, 0, 217, 117, 8, pale),
    disc(182, 80, 28, white),
    mark(sign, 182, 80, { size: 32, colour: strong, line: 2 }),
  ),
  pixels: 2,
});

/**
 * The sign of 16 is centred at 12, 12, which leaves 4 units free on each side of the 24-unit
 * square. A larger sign would come close to the rounded corners.
 */
const badge = (sign: string, [strong]: Tone) =>
  picture(
    24,
    24,
    box(0, 0, 24, 24, 7, strong),
    mark(sign, 12, 12, { size: 16, colour: white, line: 1.4 }),
  );

/**
 * The table's pictures are spread in last, so a row named like one of the entries above would win
 * over it. Their names are plain strings to the type checker, which therefore can't catch a
 * misspelt one here.
 */
export const pictures = {
  logo_normal: picture(
    80,
    80,
    raised(disc(40, 39, 35, white)),
    disc(40, 39, 31, red),
    mark('robot', 40, 38, { size: 40, colour: white, line: 2.6 }),
  ),
  logo2: picture(
    24,
    24,
    disc(12, 12, 12, red),
    mark('robot', 12, 11.5, { size: 16, colour: white, line: 1.3 }),
  ),
  chatbg: {
    ...picture(
      375,
      620,
      '<linearGradient id="sky" x2="0" y2="1"><stop stop-color="#F8E3E4"/><stop offset="1" stop-color="#E9EDF5"/></linearGradient>',
      box(0, 0, 375, 620, 0, 'url(#sky)'),
    ),
    pixels: 0.5,
  },
  ...Object.fromEntries(
    cards.flatMap(([ground, icon, sign, tone]) => [
      [ground, background(sign, tone)],
      [icon, badge(sign, tone)],
    ]),
  ),
};
