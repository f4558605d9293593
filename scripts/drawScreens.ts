/*
 * Photographs several screens of the running app and joins the shots into one image file. A single
 * server and browser serve all the pages, which are opened at the same time and walked to their
 * screens independently. The shots come back as img tags with the PNG inside, and a last page lays
 * them out in a row to be photographed itself.
 */
import { chromium, type Browser, type Page } from '@playwright/test';

import { openApp } from '../bench/openApp';
import { session } from '../e2e/support/rider';
import { serveApp } from '../e2e/support/serveApp';
import { createGateway } from '../gateway/createGateway';
import playwrightConfig from '../playwright.config';

const FILE = 'docs/screens.png';
/** Until maps and pictures are drawn. */
const SETTLE_MS = 2500;

/**
 * Gives a function that still waits for its page, so the table of ways can be written before a
 * browser exists. The first match is taken, as a name may fit several elements.
 */
const tap = (role: 'button' | 'tab', name: string | RegExp) => (page: Page) =>
  page.getByRole(role, { name }).first().click();

/** From the home tab to each screen of the picture. */
const ways: ((page: Page) => Promise<void>)[] = [
  () => Promise.resolve(),
  tap('button', /^12路，开往 澈港东站/),
  tap('button', /^乘车码$/),
  tap('tab', 'vuv'),
  tap('button', '语音站牌'),
];

async function shoot(browser: Browser, address: string, way: (typeof ways)[number]) {
  const page = await openApp(browser, address, session);
  await page.goto('/');
  // The home tab fills bit by bit.
  await page
    .getByRole('button', { name: /^12路，开往 澈港东站/ })
    .first()
    .waitFor();
  // The first way taps nothing, so without these two waits its shot could show a half-filled tab.
  await page.getByText(/℃/).first().waitFor();
  await way(page);
  await page.waitForTimeout(SETTLE_MS);
  return `<img src="data:image/png;base64,${(await page.screenshot()).toString('base64')}">`;
}

/** Draws the README's picture from the browser build. */
async function drawScreens(): Promise<void> {
  const { address, server } = await serveApp(createGateway());
  const browser = await chromium.launch(playwrightConfig.use?.launchOptions);
  // Promise.all keeps the order of `ways`, whichever page is ready first, so the table decides the
  // order in the picture.
  const shots = await Promise.all(ways.map((way) => shoot(browser, address, way)));
  const sheet = await browser.newPage();
  await sheet.setContent(`
    <style>
      body { display: flex; gap: 12px; width: max-content; margin: 0 }
      img { border: 1px solid #ccc; border-radius: 16px }
    </style>
    ${shots.join('')}`);
  await sheet.locator('body').screenshot({ path: FILE, omitBackground: true });
  await browser.close();
  // Connections kept alive would hold the server, and with it the process, open after close().
  server.closeAllConnections();
  server.close();
}

void drawScreens();
