import { store } from '@/app/store';

import { connectGateway } from '../../../../gateway/createGateway';

import { loadMine } from './loadMine';
import { nobody } from './Mine';

const BADGE = '/auth/badge/confirmed/noticeBadgeUser';

it('keeps the badge after a failure, and takes it away when the server does', async () => {
  jest.useFakeTimers();
  const gateway = connectGateway();
  await store.save('token', 't-1001-1');
  gateway.next(BADGE, { data: { url: ['gold.png'] } }, { dropped: true }, { data: { url: null } });
  let mine = nobody;
  for (const badge of ['gold.png', 'gold.png', undefined]) {
    void loadMine((news) => (mine = { ...mine, ...news }));
    await jest.runAllTimersAsync();
    expect(mine.badge).toBe(badge);
  }
});
