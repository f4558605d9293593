/*
 * Answers the advert call with a popup whose material carries the route and its params as JSON,
 * then taps that popup, so a test reaches a screen without walking the menus.
 */
import type { Page } from '@playwright/test';

import type { Gateway } from '../../gateway/createGateway';
import type { Target } from '../../src/app/navigation/routerHelper';

import { untilTapsCount } from './rider';

/** Starts the app and opens a screen through an advert over its main page. */
export async function openScreen(
  page: Page,
  gateway: Gateway,
  target: Target,
  address = '/',
): Promise<void> {
  const custom = JSON.stringify(target);
  const advert = { id: 1, material: { detailType: 3, advertName: '打开页面', custom } };
  gateway.always('/market/market/queryAdvertByLocation', {
    data: { contentType: 1, showTime: -1, advertGroupVos: [advert] },
  });
  await page.goto(address);
  await page
    .getByRole('dialog', { name: '广告' })
    .getByRole('button', { name: '打开页面' })
    .click();
  // The caller can then tap at once, with no tap lost to the pause after opening.
  await untilTapsCount(page);
}
