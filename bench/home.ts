/*
 * Measures the home tab in two ways: how smoothly 100 open stations scroll and how much work that
 * takes, then what an hour of refreshes leaves in the page. The gateway gets its crowd of stations
 * before the page loads. The same scrolling runs twice, throttled for the frames and at full speed
 * for the thread's work. The hour comes last, on a page loaded anew with its clock driven from
 * here, and its figures are differences between two readings of the same counters.
 */
import type { Page } from '@playwright/test';

import { callsAt } from '../gateway/city/directions';
import { stops } from '../gateway/city/plan';
import type { Gateway } from '../gateway/createGateway';

import type { Figures } from './Figures';
import { framesDuring, longest, rate } from './frames';
import { held } from './leftovers';
import { slowDown } from './openApp';
import { threadTime } from './threadTime';

const STATIONS = 100;
const SLOWDOWN = 4;
const REFRESH_MS = 30_000;
/**
 * Five seconds more than one refresh period, so a refresh falls within the scrolling wherever in
 * the period it starts.
 */
const SCROLL_MS = REFRESH_MS + 5000;
const HOUR_MS = 3_600_000;
/** The servers answer in real time, also where the page's clock is driven. */
const ANSWERED_MS = 100;

const served = stops.filter(({ id }) => callsAt(id).length > 0);

/** The city's stops again and again, all of them close to the rider. */
const crowd = Array.from({ length: STATIONS }, (_, index) => {
  // Starts over when the served stops run out, so ids repeat; the number added to the name tells
  // copies of a stop apart.
  const { id, name } = served[index % served.length]!;
  return {
    stationName: `${name}${index + 1}`,
    stationZhpid: id,
    stationDist: index * 5,
    gCJ02Lat: 30,
    gCJ02Lng: 120,
  };
});

async function openAllStations(page: Page, gateway: Gateway): Promise<void> {
  gateway.always('/nextbus/nextbus/v2/getNearLineByQuery', { data: { stations: crowd } });
  await page.goto('/');
  await page.getByText('查看更多').first().waitFor();
  // Clicked within the page in one go, since a Playwright click for each button would scroll to it
  // and wait first.
  await page
    .getByRole('button', { name: /^显示.+的线路$/ })
    .evaluateAll((buttons) => buttons.forEach((button) => (button as HTMLElement).click()));
  await page.waitForFunction(
    (count) => document.querySelectorAll('[aria-label*="，开往 "]').length >= count * 2,
    STATIONS,
  );
}

/** Up and down through the list until every station was refreshed once. */
async function scrollThroughRefresh(page: Page): Promise<void> {
  const session = await page.context().newCDPSession(page);
  const end = Date.now() + SCROLL_MS;
  // The deadline is checked only between gestures. Each covers 8000 pixels at 4000 a second, about
  // 2 s, so the last one can run past it.
  for (let way = -1; Date.now() < end; way = -way) {
    await session.send('Input.synthesizeScrollGesture', {
      x: 180,
      y: 300,
      yDistance: way * 8000,
      speed: 4000,
      gestureSourceType: 'mouse',
    });
  }
}

/** Lets the page tell how many timers it has running. */
function countTimers(): void {
  const running = new Set<unknown>();
  // Taken before the window's own are replaced below, or the wrappers would end up calling
  // themselves.
  const { setTimeout, clearTimeout, setInterval, clearInterval } = window;
  const forget = (clear: (id?: number) => void) => (id?: number) => {
    running.delete(id);
    clear(id);
  };
  const start = (set: typeof setTimeout, once: boolean) => (work: () => void, ms?: number) => {
    const id = set(() => {
      // A timeout is over once it fires, while an interval keeps counting until it is cleared.
      if (once) running.delete(id);
      work();
    }, ms);
    running.add(id);
    return id;
  };
  Object.assign(window, {
    setTimeout: start(setTimeout, true),
    setInterval: start(setInterval as typeof setTimeout, false),
    clearTimeout: forget(clearTimeout),
    clearInterval: forget(clearInterval),
    runningTimers: () => running.size,
  });
}

declare global {
  interface Window {
    runningTimers: () => number;
  }
}

async function heldNow(page: Page) {
  const { JSEventListeners, Nodes, JSHeapUsedSize } = await held(page);
  const timers = await page.evaluate(() => window.runningTimers());
  return { timers, JSEventListeners, Nodes, JSHeapUsedSize };
}

/** What an hour on the home tab leaves behind. */
async function measureHour(page: Page): Promise<Figures> {
  await page.clock.install();
  await page.addInitScript(countTimers);
  await page.goto('/');
  await page.getByText('查看更多').first().waitFor();
  const refresh = async () => {
    await page.clock.runFor(REFRESH_MS);
    await page.waitForTimeout(ANSWERED_MS);
  };
  // These come before the first reading, so that what the page sets up once is not counted as
  // growth.
  for (let count = 0; count < 5; count++) await refresh();
  const before = await heldNow(page);
  // 3,600,000 / 30,000 makes 120 refreshes, each with a real pause for the answers.
  for (let passed = 0; passed < HOUR_MS; passed += REFRESH_MS) await refresh();
  const after = await heldNow(page);
  // Negative when the page holds less than before; a metric the browser does not report counts as
  // 0.
  const grown = (name: keyof typeof after) => (after[name] ?? 0) - (before[name] ?? 0);
  return {
    'timers left by an hour of refreshes': grown('timers'),
    'listeners left by an hour of refreshes': grown('JSEventListeners'),
    'elements left by an hour of refreshes': grown('Nodes'),
    'memory left by an hour of refreshes, kB': grown('JSHeapUsedSize') / 1000,
  };
}

/** The home tab with 100 open stations on a phone at a quarter of this machine's speed; and an hour. */
export async function measureHome(page: Page, gateway: Gateway): Promise<Figures> {
  await openAllStations(page, gateway);
  await slowDown(page, SLOWDOWN);
  const scrolled = await framesDuring(page, () => scrollThroughRefresh(page));
  await slowDown(page, 1);
  const timeOf = await threadTime(page);
  const work = await timeOf(() => scrollThroughRefresh(page));
  return {
    'work for each second of scrolling, ms': (1000 * work) / SCROLL_MS,
    'frames a second while scrolled': rate(scrolled),
    'longest frame while scrolled, ms': longest(scrolled),
    ...(await measureHour(page)),
  };
}
