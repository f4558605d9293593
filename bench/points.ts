/*
 * Measures two things in one visit: how long a tab takes to fill when each request is held for a
 * second, and the longest frame while 100 goods scroll. The session is stored before the app's
 * first script runs, so the app starts logged in. The delay is lifted before the shop opens, and
 * the throttling starts only once the goods are there, so neither distorts the other's figure.
 */
import type { Page } from '@playwright/test';

import { session, untilTapsCount } from '../e2e/support/rider';
import type { Gateway } from '../gateway/createGateway';

import type { Figures } from './Figures';
import { framesDuring, longest, scrollDown } from './frames';
import { slowDown } from './openApp';

const GOODS = 100;
const SLOWDOWN = 4;
const REQUEST_MS = 1000;

const records = Array.from({ length: GOODS }, (_, at) => ({
  goodsId: at,
  goodsName: `第${at}件商品`,
  showImg: { imgUrl: `/images/things/cup-${at}.svg` },
  priceType: 1,
  point: at,
  marketPrice: 10,
}));

/** The "vuv" tab on a slow network, and a long grid of goods on a slow phone. */
export async function measurePoints(page: Page, gateway: Gateway): Promise<Figures> {
  await page.addInitScript((values) => {
    for (const [key, value] of values) localStorage.setItem(key, JSON.stringify(value));
  }, Object.entries(session));
  await page.goto('/');
  const tab = page.getByRole('tab', { name: 'vuv' });
  await tab.waitFor();
  await untilTapsCount(page);

  // Held in the browser, where the limit of six connections to one server does not add to it.
  await page.route(/\/(gateway|activity)\//, async (route) => {
    // Requests sent together cost one second, those that wait for each other add up: two in a row
    // take at least 2000 ms. The figure thus shows how long the chain is.
    await new Promise((resolve) => setTimeout(resolve, REQUEST_MS));
    await route.continue();
  });
  const begin = Date.now();
  await tab.click();
  await page.waitForFunction(() =>
    ['余额36.50元', '积分，120', '签到'].every((name) =>
      document.querySelector(`[aria-label="${name}"]`),
    ),
  );
  const opening = Date.now() - begin;
  // Waits for handlers still holding a request, so none of them reaches into the next part.
  await page.unrouteAll({ behavior: 'wait' });

  gateway.next('/activity/market//market/pageGoods', { data: { records, total: GOODS } });
  await page.getByRole('button', { name: '进入积分商城' }).click();
  await page.getByText(records[0]!.goodsName).waitFor();
  await slowDown(page, SLOWDOWN);
  const frames = await framesDuring(page, () => scrollDown(page, 12_000));
  return {
    'balance, points and cards at 1 s a request, ms': opening,
    [`scrolling ${GOODS} goods: longest frame, ms`]: longest(frames),
  };
}
