/*
 * Checks which bundles `refuseUnfitRelease` lets through. The tests start from settings that pass,
 * write them to a temporary file named by APP_SETTINGS, and spoil one setting at a time to see
 * that the refusal names it. APP_SETTINGS belongs to the whole process, so it is cleared after
 * each test.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import development from '../src/app/settings/development.json';

import { isCaptureDenied } from './patchWebView';
import { refuseUnfitRelease } from './settingsFile';

// Stands in for the check of the installed web view, so that the outcome depends on the settings
// unless a test says otherwise.
jest.mock('./patchWebView', () => ({ isCaptureDenied: jest.fn(() => true) }));

const folder = mkdtempSync(path.join(tmpdir(), 'settings-'));
afterAll(() => rmSync(folder, { recursive: true }));
afterEach(() => delete process.env.APP_SETTINGS);

/** Development's settings with an operator's addresses, texts and places. */
const own = JSON.parse(JSON.stringify(development), (_, value: unknown) => {
  // Moves the coordinates too, since a place equal to development's counts as a placeholder.
  if (typeof value === 'number') return value + 1;
  if (typeof value !== 'string') return value;
  return value.startsWith('/') ? `https://city.example${value}` : `own-${value}`;
}) as typeof development;

/**
 * Writes the file at once but returns the check uncalled, so that `expect` can catch what it
 * throws.
 */
function releaseWith(settings: object) {
  process.env.APP_SETTINGS = path.join(folder, 'settings.json');
  writeFileSync(process.env.APP_SETTINGS, JSON.stringify(settings));
  return () => refuseUnfitRelease({ dev: false, platform: 'android' });
}

test('only a release for phones needs settings, unless it is only to compile', () => {
  const bundle = (dev: boolean, platform: string) => () => refuseUnfitRelease({ dev, platform });
  expect(bundle(false, 'android')).toThrow('APP_SETTINGS');
  expect(bundle(false, 'ios')).toThrow('APP_SETTINGS');
  expect(bundle(true, 'ios')).not.toThrow();
  expect(bundle(false, 'web')).not.toThrow();
  process.env.APP_SETTINGS = 'development';
  expect(bundle(false, 'ios')).not.toThrow();
});

test('a release goes out with settings of its own', () => {
  expect(releaseWith(own)).not.toThrow();
});

test('no release goes out whose web pages may film riders', () => {
  // Holds for one call only; the tests after it get true again.
  jest.mocked(isCaptureDenied).mockReturnValueOnce(false);
  expect(releaseWith(own)).toThrow('patchWebView');
});

// Each row has the path that must be named and the top-level settings to replace. A nested group
// is spread from `own` first, as a missing key could otherwise go unnoticed here. `amap.web` gets
// the key of `amap.ios`, because a known key is refused under any secret's name. In
// `hotlines.charter.1.number` the 1 is a list index.
test.each([
  ['gateway', { gateway: 'http://city.example' }],
  ['chatServer', { chatServer: 'city.example/chat/' }],
  ['pages.shop', { pages: { ...own.pages, shop: '/pages/shop' } }],
  ['bridgeOrigins.0', { bridgeOrigins: ['http://partner.example'] }],
  ['ciphers.aesKey', { ciphers: { ...own.ciphers, aesKey: development.ciphers.aesKey } }],
  ['ciphers.appPrivateKey', { ciphers: { ...own.ciphers, appPrivateKey: '' } }],
  ['hotUpdate.publicKey', { hotUpdate: development.hotUpdate }],
  ['amap.web', { amap: { ...own.amap, web: development.amap.ios } }],
  ['oneKeyLogin.ios', { oneKeyLogin: development.oneKeyLogin }],
  ['hotlines.charter.1.number', { hotlines: development.hotlines }],
  ['hotlines.payment', { hotlines: development.hotlines }],
  ['shopPayCallbackUrl', { shopPayCallbackUrl: development.shopPayCallbackUrl }],
  ['icpFiling', { icpFiling: development.icpFiling }],
  ['wechatAppId', { wechatAppId: development.wechatAppId }],
  ['alipayAuthRequest', { alipayAuthRequest: development.alipayAuthRequest }],
  ['operatorMiniProgramId', { operatorMiniProgramId: development.operatorMiniProgramId }],
  ['rideHailing.miniProgramId', { rideHailing: development.rideHailing }],
  ['advertising.android', { advertising: development.advertising }],
  ['cityCentre.latitude', { cityCentre: development.cityCentre }],
  ['homeDefaultPoint.longitude', { homeDefaultPoint: development.homeDefaultPoint }],
])('a release is refused for its %s', (name, change) => {
  // Faults are joined by a line break and two spaces, so this matches a whole path at the start of
  // its line. Replacing a group may bring further faults, which don't matter here.
  expect(releaseWith({ ...own, ...change })).toThrow(`\n  ${name} is `);
});
