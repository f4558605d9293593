import type { Page } from '@playwright/test';

import type { Gateway } from '../gateway/createGateway';

import { expect, test } from './support/test';

const agreed = { userOnceOpen: { time: '2026-01-01T08:00:00', agree: '1' } } as const;
const rider = {
  ...agreed,
  token: 't-1001-1',
  userId: 1001,
  userInfo: { id: 1001, loginName: '13800000001' },
};
/** Has an account, but no verified identity. */
const newcomer = { ...agreed, token: 't-1002-1', userId: 1002 };

const STATIONS = '/nextbus/nextbus/v2/getNearLineByQuery';
const VEHICLES = '/nextbus/nextbus/v2/getLineInfoByIds';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const count = (gateway: Gateway, path: string) =>
  gateway.requests.filter((request) => request.path === path).length;

/** Line 12 has a vehicle so many stops before the square. */
const vehicle = (stops: number, busTime: number) => ({
  data: { any: { lineUuid: '12_1', busListBefore: [{ lineWstationN: 6 - stops, busTime }] } },
});

/** Collects the names of all buttons in which something changes from now on. */
const watchChanges = (page: Page) =>
  page.evaluate(() => {
    const changed = new Set<string>();
    const note = ({ target }: MutationRecord) => {
      const element = target instanceof Element ? target : target.parentElement;
      changed.add(element?.closest('[aria-label]')?.getAttribute('aria-label') ?? 'the list');
    };
    new MutationObserver((records) => records.forEach(note)).observe(document.body, {
      subtree: true,
      childList: true,
      characterData: true,
      attributes: true,
    });
    return Object.assign(window, { changed: () => [...changed] }).changed.name;
  });

test('the next buses around come by themselves, and only what changes is drawn anew', async ({
  page,
  gateway,
  preset,
}) => {
  await preset(agreed);
  gateway.always(VEHICLES, vehicle(2, 180));
  await page.clock.install();
  await page.goto('/');
  await expect(button(page, /^市民广场，距我最近，120米/)).toBeVisible();
  await expect(page.getByText('3分钟·2站')).toBeVisible();
  await button(page, '查看附近站点').click();
  await expect(button(page, '回到顶部')).toBeVisible();
  await page.clock.runFor(1000);
  const top = () => tab(page, '附近站点').evaluate((element) => element.getBoundingClientRect().y);
  const before = await top();

  await watchChanges(page);
  gateway.always(VEHICLES, vehicle(1, 60));
  await page.clock.runFor(30_000);
  await expect(page.getByText('1分钟·1站')).toBeVisible();
  expect(await top()).toBe(before);
  const changed = await page.evaluate(() => (window as unknown as { changed(): string[] }).changed());
  expect(changed).toEqual(['12路，开往 市民广场，1分钟·1站']);
});
