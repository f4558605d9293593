/*
 * Measures the app and prints the figures, for the benches named on the command line or, without
 * names, for all of them. One build of the app and one browser serve the whole run, but each
 * screen of the table gets a gateway, a server and a page of its own, so the answers that one
 * bench sets cannot reach the next. Size and start stand outside the table because they work on
 * the build itself and not on an opened page.
 */
import { existsSync } from 'node:fs';

import { chromium, type Browser } from '@playwright/test';

import playwrightConfig from '../playwright.config';
import { serveApp } from '../e2e/support/serveApp';
import { createGateway } from '../gateway/createGateway';

import { measureAiBus } from './aibus';
import { buildApp, buildBareApp } from './build';
import { measureCoupon } from './coupon';
import type { Bench, Figures } from './Figures';
import { measureHome } from './home';
import { measureLeftovers } from './leftovers';
import { measureLineDetail } from './linedetail';
import { measureList } from './list';
import { measureMap } from './map';
import { openApp } from './openApp';
import { measureRecords } from './records';
import { measurePoints } from './points';
import { measureRideCode } from './ridecode';
import { measureSearch } from './search';
import { measureSize } from './size';
import { measureStart } from './start';
import { measureVoice } from './voice';

/** The measured screens, by the name that `npm run bench NAME` takes. */
const screens: Record<string, Bench> = {
  home: measureHome,
  ridecode: measureRideCode,
  aibus: measureAiBus,
  coupon: measureCoupon,
  linedetail: measureLineDetail,
  list: measureList,
  records: measureRecords,
  map: measureMap,
  points: measurePoints,
  search: measureSearch,
  voice: measureVoice,
  leftovers: measureLeftovers,
};

function print(name: string, figures: Figures): void {
  console.log(`\n${name}`);
  for (const [what, value] of Object.entries(figures)) {
    // At most one decimal, with thousands set apart: 1234.56 comes out as 1,234.6.
    console.log(`  ${what.padEnd(48)} ${value.toLocaleString('en', { maximumFractionDigits: 1 })}`);
  }
}

async function measureScreen(browser: Browser, build: string, bench: Bench): Promise<Figures> {
  const gateway = createGateway();
  const { address, server } = await serveApp(gateway, build);
  const page = await openApp(browser, address);
  try {
    return await bench(page, gateway);
  } finally {
    await page.context().close();
    // Connections that are still open would hold up the server's close and keep the process
    // running.
    server.closeAllConnections();
    server.close();
  }
}

async function main(wanted: string[]): Promise<void> {
  const isWanted = (name: string) => wanted.length === 0 || wanted.includes(name);
  // A `DIST` that leads nowhere is passed over, and the app is built afresh.
  const given = process.env.DIST;
  const build = given && existsSync(given) ? given : buildApp();
  const browser = await chromium.launch(playwrightConfig.use?.launchOptions);
  if (isWanted('size')) print('size', measureSize(build));
  if (isWanted('start')) print('start', await measureStart(browser, build, buildBareApp()));
  for (const [name, bench] of Object.entries(screens)) {
    // One after another, since benches running side by side would slow each other down.
    if (isWanted(name)) print(name, await measureScreen(browser, build, bench));
  }
  await browser.close();
}

void main(process.argv.slice(2));
