/*
 * Pins down how a skin's badge and expiry follow from its `configType`, and which skin counts as
 * in use.
 */
import { badgeOf, isExpired, skinInUse } from './holding';

// `isExpiration` matters for type 1 only: with types 2 and 3 it is set here too, and neither reads
// as expired.
it.each([
  [{ configType: 2 }, '永久', false],
  [{ configType: 2, isExpiration: 1 }, '永久', false],
  [{ configType: 1, timeSpan: '12' }, '12天', false],
  [{ configType: 1, timeSpan: 0, isExpiration: 1 }, '已过期', true],
  [{ configType: 3, isExpiration: 1 }, undefined, false],
])('%j', (skin, badge, expired) => {
  expect(badgeOf({ skinType: 1, ...skin })).toBe(badge);
  expect(isExpired({ skinType: 1, ...skin })).toBe(expired);
});

it('finds the skin in use, whichever form its mark has', () => {
  const skins = [{ skinType: 1, sort: 1 }, { skinType: 2, sort: '0' }, { skinType: 3 }];
  expect(skinInUse(skins)).toBe(skins[1]);
  expect(skinInUse([{ skinType: 3 }])).toBeUndefined();
});
