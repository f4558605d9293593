/*
 * Gathers service addresses, page links, and facts of the device and screen in one shared object.
 * Nearly all of it is worked out once, on import; initConfigValue later adds the rider's font size
 * from the store. Until that has run, `LOADED` is false and the font increment is 0, so a size
 * computed earlier has to be computed again on CHANGE_FONT_SIZE.
 */
import { device } from '@/platform/device';
import { OS } from '@/platform/os';
import { screenSize } from '@/platform/screenSize';

import { eventBus } from './eventBus';
import { settings } from './settings/settings';
import { store } from './store';

/**
 * Must not end in a slash, since the paths below bring their own.
 */
const gateway = settings.gateway;

export const WalletPageMarketUrl = settings.activityMarket;
export const pointsMallUrl = settings.pointsMall;
export const customMadeBusOnLine = settings.pages.customBus;
export const questionnaireUrl = settings.pages.questionnaire;
export const CulturalTourismUrl = settings.pages.culturalTourism;
export const lostUrl = settings.pages.lostAndFound;

/**
 * Mutable, so read its fields when they are needed: a copied font increment goes stale.
 */
export const myConfig = {
  LOADED: false,
  IS_DEV: __DEV__,
  request: {
    ip: gateway,
    baseUrl: `${gateway}/universal`,
    baseUrl2: `${gateway}/ewm-card`,
    baseUrl3: gateway,
    baseUrl4: `${gateway}/nextbus`,
    baseUrl5: `${gateway}/auth`,
    baseUrl6: `${gateway}/market`,
    baseUrl7: `${gateway}/aba`,
    baseUrl8: `${gateway}/custombus-passenger`,
    baseUrl9: `${gateway}/ewm-qiyuan`,
    baseUrl10: `${gateway}/ewm-ticket`,
    baseUrl11: `${gateway}/app-ai`,
    baseUrl12: `${gateway}/oa`,
    baseUrldriverless: `${gateway}/ewm-driverless`,
    baseUrlalchemy: `${gateway}/alchemy`,
    awardh5: settings.pages.lottery,
    crowdFundUrl: settings.pages.crowdFunding,
    customMadeBusOnLine,
    peripheryUrl: settings.pages.surroundings,
    lostUrl,
    shop: settings.pages.shop,
    nianhuiUrl: `${gateway}/nianhui/`,
    chjsUrl: `${gateway}/app-qinqi/`,
    gwzcUrl: settings.pages.officialCars,
    timeout: 10_000,
    commonHeaders: { 'Content-Type': 'application/json;charset=UTF-8' },
  },
  amapKey: { ...settings.amap, windows: '', macos: '' },
  /** Points added to every font size: 0 standard, 2 large. */
  ADD_FONT_SISE: 0,
  IS_IOS: OS === 'ios',
  IS_ANDROID: OS === 'android',
  SCREEN_WIDTH: screenSize.width,
  SCREEN_HEIGHT: screenSize.height,
  ONE_PX: 1 / screenSize.pixelRatio,
  OS,
  appVersion: device.appVersion,
  PRIMARY_COLOR: '#C7000A',
  watchPositionCount: 0,
};

export async function initConfigValue(): Promise<void> {
  // A missing or unreadable value counts as 0, the standard size; "2" becomes 2.
  const increment = Number(await store.get('ADD_FONT_SISE')) || 0;
  // Compared before the assignment, after which the two would be equal.
  const changed = increment !== myConfig.ADD_FONT_SISE;
  myConfig.ADD_FONT_SISE = increment;
  myConfig.LOADED = true;
  // Sent last, so that listeners find the new increment in place; a stored 0 at the start sends
  // nothing.
  if (changed) eventBus.emit('CHANGE_FONT_SIZE');
}
