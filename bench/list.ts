/*
 * Measures how smoothly a list of 999 notices scrolls once its first row is on show. The answer is
 * set before the screen opens, and the slowdown starts only after loading, so the frames tell of
 * scrolling alone.
 */
import type { Page } from '@playwright/test';

import { openScreen } from '../e2e/support/openScreen';
import type { Gateway } from '../gateway/createGateway';

import type { Figures } from './Figures';
import { framesDuring, longest, rate, scrollDown } from './frames';
import { slowDown } from './openApp';

const ROWS = 999;
const SLOWDOWN = 4;

const notices = Array.from({ length: ROWS }, (_, at) => ({
  id: at,
  title: `${at}路临时绕行的通告`,
  createTime: '2026-01-01 08:00:00',
}));

/** A paged list whose rows all come in one answer. */
export async function measureList(page: Page, gateway: Gateway): Promise<Figures> {
  gateway.next('/universal/lineSiteAdjust/v1/getUserMsg', {
    data: { records: notices, total: ROWS },
  });
  await openScreen(page, gateway, { name: 'RouteAdjustPage' });
  // The text also occurs within later titles, such as that of row 10, so the first match is taken.
  await page.getByText(notices[0]!.title).first().waitFor();
  await slowDown(page, SLOWDOWN);
  const frames = await framesDuring(page, () => scrollDown(page, 12_000));
  return {
    [`scrolling ${ROWS} rows: longest frame, ms`]: longest(frames),
    [`scrolling ${ROWS} rows: frames a second`]: rate(frames),
  };
}
