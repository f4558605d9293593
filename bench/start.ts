import type { Browser, Page } from '@playwright/test';

import { serveApp } from '../e2e/support/serveApp';
import { createGateway } from '../gateway/createGateway';

import { median, type Figures } from './Figures';
import { openApp, slowDown } from './openApp';

const RUNS = 7;
const SLOWDOWN = 6;

type Factory = (...args: unknown[]) => unknown;
type Define = (factory: Factory, ...rest: unknown[]) => void;

declare global {
  interface Window {
    moduleCounts?: { defined: number; run: number };
    countsAtFirstTab?: { defined: number; run: number };
    firstTabAt?: number;
  }
}

/** Wraps the bundle's own way to define a module, so that each tells when it runs. */
function countModules(): void {
  const counts = { defined: 0, run: 0 };
  let define: Define | undefined;
  const countingDefine: Define = (factory, ...rest) => {
    counts.defined++;
    const counted: Factory = (...args) => {
      counts.run++;
      return factory(...args);
    };
    define?.(counted, ...rest);
  };
  Object.defineProperty(window, '__d', {
    get: () => define && countingDefine,
    set: (given: Define) => {
      define = given;
    },
  });
  window.moduleCounts = counts;
}

/** Notes when the first tab has been painted. The page itself has to: it answers nobody while it draws. */
function noteFirstTab(): void {
  const look = (_: MutationRecord[], observer: MutationObserver) => {
    if (!document.querySelector('[role=tab]')) return;
    observer.disconnect();
    // Read any later, the count holds what the answers bring, and varies with the machine's pace.
    window.countsAtFirstTab = window.moduleCounts && { ...window.moduleCounts };
    requestAnimationFrame(() => setTimeout(() => (window.firstTabAt = performance.now())));
  };
  new MutationObserver(look).observe(document, { childList: true, subtree: true });
}

/** From the request for the page to the painted main frame. */
async function timeToMain(page: Page): Promise<number> {
  await page.addInitScript(noteFirstTab);
  await slowDown(page, SLOWDOWN);
  await page.goto('/');
  const time = await page.waitForFunction(() => window.firstTabAt);
  return (await time.jsonValue()) ?? NaN;
}

async function timeOf(browser: Browser, address: string): Promise<number> {
  const page = await openApp(browser, address);
  const time = await timeToMain(page);
  await page.context().close();
  return time;
}

/** From nothing to the main frame, beside a bare app of the same packages. */
export async function measureStart(
  browser: Browser,
  build: string,
  bareBuild: string,
): Promise<Figures> {
  const gateway = createGateway();
  const app = await serveApp(gateway, build);
  const bare = await serveApp(createGateway(), bareBuild);

  const page = await openApp(browser, app.address);
  await page.addInitScript(countModules);
  await timeToMain(page);
  const requests = gateway.requests.length;
  const { defined, run } = await page.evaluate(() => window.countsAtFirstTab!);
  await page.context().close();

  const times: { app: number[]; bare: number[] } = { app: [], bare: [] };
  for (let index = 0; index < RUNS; index++) {
    times.app.push(await timeOf(browser, app.address));
    times.bare.push(await timeOf(browser, bare.address));
  }
  app.server.close();
  bare.server.close();
  return {
    'modules of the bundle': defined,
    'modules run up to the main frame': run,
    'requests before the main frame': requests,
    'main frame after, ms': median(times.app),
    'bare app after, ms': median(times.bare),
    'times the bare app': median(times.app) / median(times.bare),
  };
}
