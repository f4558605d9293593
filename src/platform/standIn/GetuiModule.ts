/*
 * Announces a fixed client id as a `cid` message on `phone`, and answers the same id when asked.
 */
import { phone } from './phone';

const CLIENT_ID = 'browser-push-client';

/** Testers send messages with `phone.emit('app', 'receiveRemoteNotification', …)`. */
export const GetuiModule = {
  initPush: () => phone.emit('app', 'receiveRemoteNotification', { type: 'cid', cid: CLIENT_ID }),
  clientId: () => CLIENT_ID,
  status: () => '1',
};
