import { getUserInfo } from '@/api/account';
import { SUCCESS } from '@/api/envelope';
import type { UserAnswer } from '@/api/userRecord';

import { eventBus } from './eventBus';
import { store } from './store';

/**
 * Brings the stored record of the rider up to date. Nothing when the server has none, or when the
 * rider has left in the meantime.
 */
export async function storeUserInfo(): Promise<UserAnswer | undefined> {
  const id = await store.get('userId');
  const { code, data } = await getUserInfo({ id });
  if (code !== SUCCESS || !data?.tblUsers) return undefined;
  if ((await store.get('userId')) !== id) return undefined;
  await store.save('userInfo', data.tblUsers);
  return data;
}

/** As `storeUserInfo`, and tells the screens. */
export async function loadUserInfo(): Promise<UserAnswer | undefined> {
  const answer = await storeUserInfo();
  if (answer) eventBus.emit('myinfoUpdata');
  return answer;
}
