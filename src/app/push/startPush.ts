/*
 * Starts the push SDK and routes its messages: client ids to the server and the store, payloads to
 * dispatchPushPayload, and news to the badge. The listeners don't wait for the work they start.
 */
import { sendCid } from '@/api/card';
import { GetuiHelper } from '@/platform/GetuiHelper';
import { onNativeEvent } from '@/platform/nativeEvents';
import { OS } from '@/platform/os';

import { isUserLogin } from '../session';
import { store } from '../store';

import { dispatchPushPayload } from './dispatchPushPayload';
import type { PushMessage } from './PushMessage';

/** The next login reports the client id when nobody is logged in now. */
async function keepClientId(cid = ''): Promise<void> {
  try {
    // Reported first: if that fails, the save is skipped and the store keeps the former id.
    if (await isUserLogin()) await sendCid({ cid, device: OS });
    await store.save('cid', cid);
  } catch (error) {
    console.warn('The push client id was not reported', error);
  }
}

function markNews(): void {
  // A mark rather than a count: three messages still show 1, until a click sets 0.
  if (OS === 'android') GetuiHelper.setBadge(1);
}

function receive(message: PushMessage): void {
  switch (message.type) {
    case 'cid':
      return void keepClientId(message.cid);
    case 'payload':
      // An empty payload opens nothing but still marks the news.
      if (message.payload) void dispatchPushPayload(message);
      return markNews();
    case 'notificationArrived':
      return markNews();
    case 'notificationClicked':
      return GetuiHelper.setBadge(0);
  }
}

export function startPush(): void {
  if (OS === 'android') {
    GetuiHelper.initPush();
    GetuiHelper.turnOnPush();
  }
  GetuiHelper.clientId((cid) => {
    if (cid) void store.save('cid', cid);
  });
  GetuiHelper.status((status) => console.info('Push SDK status', status));
  onNativeEvent('app', 'receiveRemoteNotification', receive);
  // On an iPhone the payloads come through a module of the app's own.
  onNativeEvent<PushMessage>(
    'Ceshi',
    'iseCallback',
    (message) => void dispatchPushPayload(message),
  );
}
