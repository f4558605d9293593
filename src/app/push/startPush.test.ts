/*
 * Sends push messages through the device event that startPush listens to, and checks what comes of
 * them: the stored client id, the page opened, the badge and the advert. startPush runs once for
 * all tests, so they share its listeners, and state is reset before each.
 */
import { DeviceEventEmitter } from 'react-native';

import { sendCid } from '@/api/card';
import { phone } from '@/platform/standIn/phone';

import { advertsOf } from '../adverts/advertsOf';
import { showRideCodeAd } from '../adverts/interstitials';
import { routerHelper } from '../navigation/routerHelper';
import { store } from '../store';

import type { PushMessage } from './PushMessage';
import { startPush } from './startPush';

// The badge is set for news on Android alone, so the badge checks need this.
jest.mock('@/platform/os', () => ({ OS: 'android' }));
jest.mock('@/api/card', () => ({ sendCid: jest.fn() }));
jest.mock('../adverts/advertsOf', () => ({ advertsOf: jest.fn() }));
jest.mock('../adverts/interstitials', () => ({ showRideCodeAd: jest.fn() }));

/**
 * The listener returns nothing to await, so its work gets 20 ms to finish.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

async function receive(message: PushMessage): Promise<void> {
  DeviceEventEmitter.emit('receiveRemoteNotification', message);
  await settle();
}

const push = (payload: unknown): PushMessage => ({
  type: 'payload',
  payload: JSON.stringify(payload),
});

/**
 * The last badge set, or undefined where none was since the calls were emptied.
 */
const badge = () => phone.calls.findLast(({ operation }) => operation === 'setBadge')?.args[0];

const navigate = jest.spyOn(routerHelper, 'navigate').mockReturnValue();
const stack = jest.spyOn(routerHelper, 'stack');

beforeAll(async () => {
  jest.spyOn(console, 'info').mockReturnValue();
  jest.spyOn(console, 'warn').mockReturnValue();
  startPush();
  // Lets a client id saved during the start land before a test stores `old`.
  await settle();
});

beforeEach(async () => {
  // Forgets the calls but keeps the replaced behaviour, so `navigate` still opens nothing.
  jest.clearAllMocks();
  // A plain list, which jest doesn't clear.
  phone.calls.length = 0;
  await store.save('cid', 'old');
  await store.delete('token');
});

describe('a new client id', () => {
  it.each([
    ['is kept for the next login', null, false, 'new'],
    ["is reported with the rider's session", 't-1', false, 'new'],
    ['is not kept when the report fails', 't-1', true, 'old'],
  ])('%s', async (_, token, fails, kept) => {
    // The report comes before the save, so its failure leaves `old` in the store.
    if (fails) jest.mocked(sendCid).mockRejectedValueOnce(new Error('offline'));
    await store.save('token', token);
    await receive({ type: 'cid', cid: 'new' });
    expect(sendCid).toHaveBeenCalledTimes(token ? 1 : 0);
    expect(await store.get('cid')).toBe(kept);
  });
});

describe('a payload', () => {
  const rating = push({ gtType: 1, lineNo: '12' });

  it.each([
    ['asks to rate a ride', rating, { name: 'Evaluate', params: { result: rating } }],
    ['opens the questionnaire', push({ gtType: 4 }), 'SwwQuestionnairePage'],
  ])('%s', async (_, message, target) => {
    await receive(message);
    expect(navigate).toHaveBeenCalledWith(target);
  });

  it.each([push({ gtType: 9 }), push(null), { type: 'payload', payload: '{' } as const])(
    'that says nothing still marks the news: %j',
    async (message) => {
      await receive(message);
      expect(navigate).not.toHaveBeenCalled();
      // The badge doesn't depend on whether the payload could be read.
      expect(badge()).toBe(1);
      await receive({ type: 'notificationClicked' });
      expect(badge()).toBe(0);
    },
  );

  it.each([
    ['over an open ride code', ['MainTabPage', 'RideCodePage', 'LoginPage'], {}, 1],
    ['not without the ride code', ['MainTabPage'], {}, 0],
    ['not when there is none', ['MainTabPage', 'RideCodePage'], null, 0],
  ])('shows its advert %s', async (_, open, advert, times) => {
    // In the first case the login page lies on top, and the ride code below it still counts.
    stack.mockReturnValue(open);
    jest.mocked(advertsOf).mockResolvedValue(advert as Awaited<ReturnType<typeof advertsOf>>);
    await receive(push({ gtType: 3 }));
    expect(showRideCodeAd).toHaveBeenCalledTimes(times);
  });
});
