/*
 * Checks the text helpers for masking, brackets, hex digits and random ids, each on its own.
 */
import { getUuid } from './getUuid';
import { lengthwaysBrackets } from './lengthwaysBrackets';
import { replaceStr } from './replaceStr';
import { stringToHex } from './stringToHex';

test('masks the middle of a phone number', () =>
  expect(replaceStr('13812345678', 3, 6, '*')).toBe('138****5678'));

test('turns the first brackets of each kind', () =>
  expect(lengthwaysBrackets('A(B)(C)（D）')).toBe('A︵B︶(C)︵D︶'));

// Digits go in pairs, and a last odd one stands alone: "abc" gives AB = 171 and C = 12. A pair
// with any other character, such as "1g", gives 0.
test.each([
  ['41420A', [65, 66, 10]],
  ['abc', [171, 12]],
  ['zz1g41', [0, 0, 65]],
  ['', []],
])('a ride code of the hex digits "%s" holds the bytes %j', (hex, bytes) =>
  expect(Array.from(stringToHex(hex), (character) => character.charCodeAt(0))).toEqual(bytes),
);

test('random ids keep to their alphabet and layout', () => {
  expect(getUuid(200, 16)).toMatch(/^[0-9A-F]{200}$/);
  // Without arguments the id has the layout of a version 4 UUID, in capitals.
  expect(getUuid()).toMatch(
    /^[0-9A-F]{8}-[0-9A-F]{4}-4[0-9A-F]{3}-[89AB][0-9A-F]{3}-[0-9A-F]{12}$/,
  );
});
