import { CGDTHelper } from '@/platform/CGDTHelper';
import { XiwanBusHandle } from '@/platform/XiwanBusHandle';
import { pause } from '@/utils/pause';

import { eventBus } from './eventBus';
import { store } from './store';
import type { StoreKey } from './storeKeys';

/** What the session's end takes with it, beside the token. */
const sessionKeys = ['userId', 'userInfo', 'custoToken', 'xiwanTkInfo', 'defaultSkin'] as const;

/** What the last rider may have left. The next must neither see it nor ride or pay with it. */
const leftovers = [
  'userInfo',
  'driverUserInfo',
  'custoToken',
  'xiwanTkInfo',
  'defaultSkin',
  'QYData',
  'nowFormat',
  'QYSignWX',
  'rideCardNo',
  'checkedUser',
] as const;

/** A rider is logged in while a token is stored. */
export const isUserLogin = async (): Promise<boolean> => !!(await store.get('token'));

export async function deleteKeys(keys: readonly StoreKey[]): Promise<void> {
  for (const key of keys) await store.delete(key);
}

/** Logs the rider out of both card SDKs. One that fails never keeps a session alive. */
function leaveCardSdks(): void {
  for (const leave of [CGDTHelper.cleanUserInfo, XiwanBusHandle.clearUserInfo]) {
    try {
      leave();
    } catch (error) {
      console.warn('A card SDK did not log out', error);
    }
  }
}

/** Forgets the rider: the session has expired or its phone number changed. */
export async function endSession(): Promise<void> {
  await deleteKeys(sessionKeys);
  leaveCardSdks();
  const wasLoggedIn = await isUserLogin();
  await store.delete('token');
  if (wasLoggedIn) eventBus.emit('userUpdata');
}

/** The screens get this long to settle after the end of a session. */
export const LOGOUT_PAUSE_MS = 400;

/**
 * The rider leaves. `goOn` navigates in the same turn in which the screens hear of it, so that none
 * of them gets ahead with a login page of its own.
 */
export async function logOut(
  goOn: () => void,
  keys: readonly StoreKey[] = sessionKeys,
): Promise<void> {
  await deleteKeys(['token', ...keys]);
  leaveCardSdks();
  await pause(LOGOUT_PAUSE_MS);
  eventBus.emit('userUpdata');
  goOn();
}

/** Runs before a login stores its token. */
export async function clearLastRider(): Promise<void> {
  await deleteKeys(leftovers);
  leaveCardSdks();
}
