/*
 * Checks that addresses are compared by their whole origin, that is scheme, host and port, and not
 * by how their text begins.
 */
import { isListed } from './listedOrigins';

jest.mock('./settings/settings', () => ({
  settings: {
    gateway: 'https://bus.example/gateway',
    pages: { shop: 'https://shop.example:8443/mall/', unused: '' },
    bridgeOrigins: ['https://lottery.example'],
    defaultWebUri: 'https://search.example/',
  },
}));

// Case does not matter in scheme and host, and 443 is the default port of https.
it.each([
  'https://bus.example',
  'HTTPS://Bus.Example:443/any/page?x=1#y',
  'https://shop.example:8443/other',
  'https://lottery.example/draw',
])('lists %s', (address) => expect(isListed(address)).toBe(true));

// What stands before an `@` is user info and not the host, and a backslash ends the host as a
// slash does. `defaultWebUri` is a setting, but not a listed one.
it.each([
  'https://bus.example.evil.test/',
  'https://bus.example@evil.test/',
  'https://evil.test\\@bus.example/',
  'https://evil.test/https://bus.example',
  'http://bus.example/',
  'https://shop.example/',
  'https://search.example/',
  'blob:https://bus.example/1',
  'null',
  '',
  undefined,
])('takes %s for a stranger', (address) => expect(isListed(address)).toBe(false));
