import type { Page } from '@playwright/test';

import type { Gateway } from '../gateway/createGateway';

import type { Figures } from './Figures';
import { slowDown } from './openApp';

const SLOWDOWN = 4;
const VEHICLES = '/nextbus/nextbus/v2/getLineInfoByIds';
const ROWS = '[aria-label*="，起点 "]';

/** The next bus of one line, so many metres off. The station's other lines have none. */
const busAt = (busSemeter: number) => ({
  data: {
    any: { lineUuid: '8_0', busListBefore: [{ busGps: '1', lineWstationN: 1, busSemeter }] },
  },
});

/** Milliseconds from the tap on the entry to the first spoken word. */
const untilConfirmed = (page: Page) =>
  page.getByRole('button', { name: '语音站牌' }).evaluate(async (entry: HTMLElement) => {
    const start = performance.now();
    entry.click();
    while (!window.phone.calls.some(({ operation }) => operation === 'speak')) {
      await new Promise((resolve) => setTimeout(resolve, 5));
    }
    return performance.now() - start;
  });

/** React hands an element new props whenever its component is drawn, also where nothing changes. */
const propsOfRows = (page: Page) =>
  page.evaluateHandle(
    (rows) =>
      Array.from(document.querySelectorAll(rows), (row) => {
        const props = Object.entries(row).find(([key]) => key.startsWith('__reactProps'));
        if (!props) throw new Error('React keeps the props elsewhere');
        return props[1] as unknown;
      }),
    ROWS,
  );

/** The way into the voice mode on a phone at a quarter of this machine's speed, and one reload. */
export async function measureVoice(page: Page, gateway: Gateway): Promise<Figures> {
  gateway.always(VEHICLES, busAt(900));
  await page.goto('/');
  await page.getByText('查看更多').first().waitFor();
  await slowDown(page, SLOWDOWN);
  const confirmed = await untilConfirmed(page);

  await page.getByText('2站 900m').waitFor();
  const before = await propsOfRows(page);
  gateway.always(VEHICLES, busAt(800));
  await page.getByText('2站 800m').waitFor();
  const after = await propsOfRows(page);
  const redrawn = await after.evaluate(
    (now, then) => now.filter((props) => !then.includes(props)).length,
    before,
  );
  return {
    'from the tap to the spoken confirmation, ms': confirmed,
    'rows on view': await page.locator(ROWS).count(),
    'rows redrawn by a reload that changes one': redrawn,
  };
}
