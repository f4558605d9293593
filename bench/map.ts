import path from 'node:path';

import type { Page } from '@playwright/test';

import { bundlePage } from '../scripts/bundlePage';
import settings from '../src/app/settings/development.json';
import type { BusMapCommand } from '../src/pages/linedetail/mapkit/BusMap';
import { mapDocument } from '../src/pages/linedetail/mapkit/mapDocument';

import { busyLine, vehiclesAfter } from './busyLine';
import type { Figures } from './Figures';
import { slowDown } from './openApp';

const PAGE = 'src/pages/linedetail/mapkit/page/busMap/busMap.html';
const SLOWDOWN = 4;
const MIDDLE = { x: 187, y: 150 };

declare global {
  interface Window {
    frameTimes: number[];
    noteFrame: FrameRequestCallback;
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

/** Hands the page a command, and comes back with the milliseconds until it was carried out and drawn. */
const send = (page: Page, command: BusMapCommand): Promise<number> =>
  page.evaluate(
    (text) =>
      new Promise<number>((resolve) => {
        const begin = performance.now();
        window.addEventListener(
          'message',
          () => requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - begin))),
          { once: true },
        );
        window.postMessage(text, '*');
      }),
    JSON.stringify(command),
  );

/** Times between the frames that were shown while something went on. */
async function framesDuring(page: Page, work: () => Promise<void>): Promise<number[]> {
  await page.evaluate(() => {
    window.frameTimes = [];
    window.noteFrame = (now) => {
      window.frameTimes.push(now);
      requestAnimationFrame(window.noteFrame);
    };
    requestAnimationFrame(window.noteFrame);
  });
  await work();
  const times = await page.evaluate(() => window.frameTimes);
  return times.slice(1).map((time, index) => time - times[index]!);
}

async function drag(page: Page): Promise<void> {
  await page.mouse.move(MIDDLE.x, MIDDLE.y);
  await page.mouse.down();
  for (let step = 0; step < 60; step++) {
    const angle = step / 6;
    await page.mouse.move(MIDDLE.x + 90 * Math.sin(angle), MIDDLE.y + 70 * Math.cos(angle));
  }
  await page.mouse.up();
}

async function zoom(page: Page): Promise<void> {
  for (let step = 0; step < 60; step++) await page.mouse.wheel(0, step % 30 < 15 ? 10 : -10);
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

const worst = (frames: number[]) => Math.max(...frames);
const rate = (frames: number[]) => (1000 * frames.length) / frames.reduce((a, b) => a + b, 0);

/** A line with 60 stations and 40 vehicles, on a phone at a quarter of this machine's speed. */
export async function measureMap(page: Page): Promise<Figures> {
  const { centre, drawing, stations, lineArr } = busyLine;
  const vehicles = (seconds: number, moving: number): BusMapCommand => ({
    action: 'bus_maker',
    data: vehiclesAfter(seconds, moving),
    lineArr,
  });

  await openMap(page);
  await slowDown(page, SLOWDOWN);
  await send(page, { action: 'center_current_position', data: centre });
  const first =
    (await send(page, { action: 'set_polyLine', data: { polyLine: drawing } })) +
    (await send(page, { action: 'set_stations', data: stations, mapZoom: 14 })) +
    (await send(page, vehicles(0, 0)));
  const dragged = await framesDuring(page, () => drag(page));
  const zoomed = await framesDuring(page, () => zoom(page));
  const still = await touchedBy(page, vehicles(0, 0));
  const halfMoved = await touchedBy(page, vehicles(20, 20));
  const poll = await send(page, vehicles(40, 40));

  return {
    'line, stations and vehicles drawn after, ms': first,
    'frames a second while dragged': rate(dragged),
    'longest frame while dragged, ms': worst(dragged),
    'frames a second while zoomed': rate(zoomed),
    'longest frame while zoomed, ms': worst(zoomed),
    'poll in which all 40 vehicles moved, ms': poll,
    'vehicles touched by a poll in which none moved': still,
    'vehicles touched by a poll in which 20 moved': halfMoved,
  };
}
