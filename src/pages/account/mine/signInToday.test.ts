/*
 * Checks when `signInToday` sends the sign-in request: when it is known to be due, or the list
 * shows that it is, but not when the list fails.
 */
import dayjs from 'dayjs';

import { store } from '@/app/store';

import { connectGateway } from '../../../../gateway/createGateway';

import { signInToday } from './signInToday';

const LIST = '/market/market/listsignstatus';
const today = { data: [{ signTime: dayjs().format('YYYY-MM-DD 07:00:00') }] };

test.each([
  ['the list says that it is due', undefined, { data: [] }, true],
  ['the tab knows that it is due', true, { dropped: true }, true],
  ['the list has today', undefined, today, false],
  ['the list does not come', undefined, { dropped: true }, false],
])('a tap on 签到 when %s', async (_, isDue, list, signsIn) => {
  await store.save('token', 't-1001-1');
  const gateway = connectGateway();
  gateway.next(LIST, list);
  const prizes = await signInToday(isDue);
  // Request and prizes are checked together, so a result without a request would fail too.
  expect(gateway.requests.some(({ path }) => path === '/market/market/signAdd')).toBe(signsIn);
  expect(!!prizes).toBe(signsIn);
});
