/*
 * Lists the pairs of text and ground colour whose faint contrast is accepted, with the routes
 * where that holds, and tells whether a measured pair is among them. Colours are compared as plain
 * strings, so an entry must be spelt just as the contrast check reports it.
 */
import type { RouteName } from '../../src/app/navigation/routerHelper';

export interface ColourPair {
  text: string;
  ground: string;
}

/** Without routes it holds on all. */
type Entry = [use: string, text: string, ground: string, ...routes: RouteName[]];

const WHITE = '#ffffff';

/**
 * The operator's own colours: too faint, and not ours to change. A colour of our choosing that
 * fails is mended, and never listed here.
 */
const operatorsColours: Entry[] = [
  ['the badge "换乘" beside a line', WHITE, '#50b13f'],
  ['"即将到站" and "等候发车"', '#fe5912', WHITE, 'SearchAddressPage'],
  ["a driver's sign-in", WHITE, '#28b16c', 'DriverCodePage'],

  ["岐原's name and tab", WHITE, '#00c386', 'QYCodePage'],
  ["岐原's title and buttons", '#00c386', WHITE, 'QYCodePage'],
  ["澜禾's name and tab", WHITE, '#3179dd', 'LanheCodePage'],
  ["澜禾's buttons", '#3179dd', WHITE, 'LanheCodePage'],

  ['a refund that was paid', '#34d189', '#eafaf3', 'RefundApplyRecordPage'],
  ['a refund just applied for', '#ff9000', '#fff4e5', 'RefundProgressPage'],

  ['the chosen tab', '#2a6cfe', WHITE, 'MyReservationPage'],
  ['the chosen passenger', WHITE, '#2a6cfe', 'SelectQRcodePage'],
  ["a planned line's name", WHITE, '#999999', 'AiBusReservationPage'],
  [
    'a reservation to come',
    '#2a6cfe',
    '#e8edfe',
    'AiBusPage',
    'MyReservationPage',
    'AiBusDetailsPage',
  ],
  ['a reservation that is over', '#999999', '#f0f0f0', 'AiBusDetailsPage'],
];

/**
 * The pair has a direction: white on #00c386 and #00c386 on white need an entry each. White on
 * #50b13f passes on every route, even an undefined one; white on #28b16c passes on DriverCodePage
 * alone.
 */
export const isOperatorsOwn = (pair: ColourPair, route: string | undefined): boolean =>
  operatorsColours.some(
    ([, text, ground, ...routes]) =>
      text === pair.text &&
      ground === pair.ground &&
      (routes.length === 0 || routes.some((name) => name === route)),
  );
