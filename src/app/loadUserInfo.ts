import { getUserInfo } from '@/api/account';
import { SUCCESS } from '@/api/envelope';
import type { UserAnswer } from '@/api/userRecord';

import { eventBus } from './eventBus';
import { store } from './store';

/**
 * Brings the stored record of the rider up to date and tells the screens. Nothing when the server has
 * none, or when the rider has left in the meantime.
 */
export async function loadUserInfo(): Promise<UserAnswer | undefined> {
  const id = await store.get('userId');
  const { code, data } = await getUserInfo({ id });
  if (code !== SUCCESS || !data?.tblUsers) return undefined;
  if ((await store.get('userId')) !== id) return undefined;
  await store.save('userInfo', data.tblUsers);
  eventBus.emit('myinfoUpdata');
  return data;
}
