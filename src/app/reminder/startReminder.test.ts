/*
 * Follows one reminder from the event through the notice, the service task and the checks to the
 * arrival, with the line request mocked and time moved by hand.
 */
import { getLineInfoById } from '@/api/lineData';
import { silent } from '@/api/request';
import type { StationInfo } from '@/api/lineRecords';
import { currentLayers } from '@/components/overlay/layers';
import { phone } from '@/platform/standIn/phone';

import { eventBus } from '../eventBus';
import { store } from '../store';

import { startReminder } from './startReminder';

jest.mock('@/platform/sound', () => ({}));
jest.mock('@/api/lineData', () => ({ getLineInfoById: jest.fn() }));

const notices = () =>
  phone.calls.filter(({ operation }) => operation === 'pushNotification').map(({ args }) => args);

it('forgets the last run, then carries a reminder from the screen to the arrival of the bus', async () => {
  jest.useFakeTimers();
  await store.save('warningIntervaKey', 7);
  // Left at 1, this flag would keep firstnotifee from ever asking again.
  await store.save('modalOpen', 1);
  await startReminder();
  expect(await store.get('warningIntervaKey')).toBe('');
  expect(await store.get('modalOpen')).toBe(0);

  const answer = (lineWstationN: number) =>
    jest.mocked(getLineInfoById).mockResolvedValue({
      code: '9000',
      data: { busListBefore: [{ busGps: '0812', lineWstationN }] },
    } as Awaited<ReturnType<typeof getLineInfoById>>);
  const upStation = { statName: '市民广场', statSeq: 5 } as StationInfo;

  // The bus is at stop 2 and the station is stop 5: 3 stops are more than the 1 asked for, so no
  // arrival is told.
  answer(2);
  eventBus.emit('setWarning', { lineUuid: '12_0', upStation, upIndex: 1 });
  // Ends before the first tick at 2000 ms, so the request seen here comes from the check that
  // `start` makes itself.
  await jest.advanceTimersByTimeAsync(1900);
  expect(getLineInfoById).toHaveBeenCalledWith({ lineUuid: '12_0', statSeq: 5 }, silent);
  expect(notices()).toEqual([['已为您预约到市民广场的提醒，请时刻关注', '.', '', '', '', '1']]);

  // Now 5 - 4 = 1 stop is left, which the next tick reports.
  answer(4);
  await jest.advanceTimersByTimeAsync(2100);
  expect(notices()[1]?.[0]).toBe('您预约的0812班车据您还有1站 ,请您做好上车准备');
  expect(currentLayers()).toHaveLength(1);

  await jest.advanceTimersByTimeAsync(10_000);
  expect(notices()).toHaveLength(2);
  // Without a second station the arrival ends the reminder, and its timer must go too.
  expect(jest.getTimerCount()).toBe(0);
});
