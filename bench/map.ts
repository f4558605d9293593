import path from 'node:path';

import type { Page } from '@playwright/test';

import { bundlePage } from '../scripts/bundlePage';
import settings from '../src/app/settings/development.json';
import { mapDocument } from '../src/maps/mapDocument';
import type { BusMapCommand } from '../src/pages/linedetail/maps/BusMap';

import { busyLine, vehiclesAfter } from './busyLine';
import type { Figures } from './Figures';
import { slowDown } from './openApp';
import { threadTime } from './threadTime';

const PAGE = 'src/pages/linedetail/maps/busMap/busMap.html';
const SLOWDOWN = 4;
const STEPS = 60;
const MIDDLE = { x: 187, y: 150 };

declare global {
  interface Window {
    touched: Set<Element>;
  }
}

/** Opens the line map alone: its page, and the script that draws it. */
async function openMap(page: Page): Promise<void> {
  const content = bundlePage(path.resolve(__dirname, '..', PAGE));
  const body = mapDocument({ content, version: '2.0' }, settings);
  await page.route('**/line-map', (route) => route.fulfill({ body, contentType: 'text/html' }));
  await page.goto('/line-map');
}

/** Comes back once the page has carried out the command and shows what came of it. */
const send = (page: Page, command: BusMapCommand): Promise<void> =>
  page.evaluate(
    (text) =>
      new Promise<void>((resolve) => {
        window.postMessage(text, '*');
        setTimeout(() => requestAnimationFrame(() => setTimeout(resolve, 50)), 50);
      }),
    JSON.stringify(command),
  );

async function drag(page: Page): Promise<void> {
  await page.mouse.move(MIDDLE.x, MIDDLE.y);
  await page.mouse.down();
  for (let step = 0; step < STEPS; step++) {
    const angle = step / 6;
    await page.mouse.move(MIDDLE.x + 90 * Math.sin(angle), MIDDLE.y + 70 * Math.cos(angle));
  }
  await page.mouse.up();
}

async function zoom(page: Page): Promise<void> {
  for (let step = 0; step < STEPS; step++) await page.mouse.wheel(0, step % 30 < 15 ? 10 : -10);
  // The map takes a moment to see that the wheel has stopped.
  await page.waitForTimeout(500);
}

/** How many vehicles a poll touches. */
async function touchedBy(page: Page, command: BusMapCommand): Promise<number> {
  await page.evaluate(() => {
    window.touched = new Set();
    new MutationObserver((changes) => {
      for (const { target } of changes) {
        const marker = (target as Element).closest('.amap-marker');
        if (marker) window.touched.add(marker);
      }
    }).observe(document.body, { subtree: true, childList: true, attributes: true });
  });
  await send(page, command);
  return page.evaluate(() => window.touched.size);
}

/**
 * A line with 60 stations and 40 vehicles, on a phone at a quarter of this machine's speed. Times
 * are those that the page's own thread worked. Frames stand beside those of an empty page, since
 * most of what they take is the browser's own work.
 */
export async function measureMap(page: Page): Promise<Figures> {
  await slowDown(page, SLOWDOWN);
  const timeOf = await threadTime(page);

  const empty = {
    'empty page, frame while dragged, ms': (await timeOf(() => drag(page))) / STEPS,
    'empty page, frame while zoomed, ms': (await timeOf(() => zoom(page))) / STEPS,
  };

  await openMap(page);
  const { centre, drawing, stations, lineArr } = busyLine;
  const poll = (seconds: number, moving: number): BusMapCommand => ({
    action: 'bus_maker',
    data: vehiclesAfter(seconds, moving),
    lineArr,
  });
  await send(page, { action: 'center_current_position', data: centre });
  await page.waitForTimeout(500);

  return {
    'drawing the line, ms': await timeOf(() =>
      send(page, { action: 'set_polyLine', data: { polyLine: drawing } }),
    ),
    'drawing the stations, ms': await timeOf(() =>
      send(page, { action: 'set_stations', data: stations, mapZoom: 14 }),
    ),
    'drawing the vehicles, ms': await timeOf(() => send(page, poll(0, 0))),
    'poll in which none moved, ms': await timeOf(() => send(page, poll(0, 0))),
    'poll in which all 40 moved, ms': await timeOf(() => send(page, poll(20, 40))),
    'frame while dragged, ms': (await timeOf(() => drag(page))) / STEPS,
    'frame while zoomed, ms': (await timeOf(() => zoom(page))) / STEPS,
    ...empty,
    'vehicles touched by a poll in which none moved': await touchedBy(page, poll(20, 40)),
    'vehicles touched by a poll in which 20 moved': await send(page, poll(0, 0)).then(() =>
      touchedBy(page, poll(20, 20)),
    ),
  };
}
