/*
 * Runs `loadMine` against a scripted gateway and merges its news as the tab would, to tell an
 * empty answer from a failed one.
 */
import { store } from '@/app/store';

import { connectGateway } from '../../../../gateway/createGateway';

import { loadMine } from './loadMine';
import { nobody } from './Mine';

const BADGE = '/auth/badge/confirmed/noticeBadgeUser';

it('counts no points where the answer names none, and keeps them after a failure', async () => {
  const gateway = connectGateway();
  let mine = nobody;
  // The rows share one `mine`, so their order matters: the last failure must leave the 12 of the
  // row before.
  for (const [answer, points] of [
    [{ dropped: true }, undefined],
    [{ data: {} }, 0],
    [{ data: { balance: 12 } }, 12],
    [{ dropped: true }, 12],
  ] as const) {
    gateway.next('/market/market/getmypoints', answer);
    // A dropped answer makes the load reject; catching that lets the loop reach its check.
    await loadMine((news) => (mine = { ...mine, ...news })).catch(() => {});
    expect(mine.points).toBe(points);
  }
});

it('keeps the badge after a failure, and takes it away when the server does', async () => {
  jest.useFakeTimers();
  const gateway = connectGateway();
  await store.save('token', 't-1001-1');
  gateway.next(BADGE, { data: { url: ['gold.png'] } }, { dropped: true }, { data: { url: null } });
  let mine = nobody;
  for (const badge of ['gold.png', 'gold.png', undefined]) {
    void loadMine((news) => (mine = { ...mine, ...news }));
    // The badge is loaded without being awaited, so the timers are run until its answer is in.
    await jest.runAllTimersAsync();
    expect(mine.badge).toBe(badge);
  }
});
