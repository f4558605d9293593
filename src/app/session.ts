import { sameCode, type Numeric } from '@/api/numeric';
import { CGDTHelper } from '@/platform/CGDTHelper';
import { XiwanBusHandle } from '@/platform/XiwanBusHandle';
import { pause } from '@/utils/pause';

import { eventBus } from './eventBus';
import { resetPageMemory } from './pageMemory';
import { store } from './store';
import type { StoreKey } from './storeKeys';

/** What is the rider's own, beside the token. Nobody after them must see it, or ride or pay with it. */
const sessionKeys = [
  'userId',
  'userInfo',
  'driverUserInfo',
  'cardType',
  'custoToken',
  'xiwanTkInfo',
  'defaultSkin',
  'QYData',
  'nowFormat',
  'QYSignWX',
  'rideCardNo',
  'oldmanCardNo',
  'checkedUser',
] as const;

/** Where the rider has been going. It outlives a session, until somebody else logs in. */
const habitKeys = ['SE_HIST', 'historyList', 'userLineDirection'] as const;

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

/** Runs before the login of `userId` stores its token. */
export async function clearLastRider(userId: Numeric): Promise<void> {
  const lastUserId = await store.get('lastUserId');
  if (lastUserId !== null && !sameCode(lastUserId, userId)) {
    await deleteKeys(habitKeys);
    await resetPageMemory();
  }
  await store.save('lastUserId', userId);
  await deleteKeys(sessionKeys);
  leaveCardSdks();
}
