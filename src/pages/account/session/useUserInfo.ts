import type { UserRecord } from '@/api/userRecord';
import { store } from '@/app/store';
import { useEvent } from '@/app/useEvent';
import { useReturn } from '@/app/useReturn';
import { useExtra } from '@/components/loaded/useExtra';

const readUserInfo = () => store.get('userInfo');

/** The stored record of the rider, also after a login, a change or a logout. Null when nobody is logged in. */
export function useUserInfo(): UserRecord | null {
  const [userInfo, read] = useExtra<UserRecord | null>(readUserInfo, null);
  useEvent('userUpdata', () => void read());
  useEvent('myinfoUpdata', () => void read());
  // A new password ends the session without an event.
  useReturn(() => void read());

  return userInfo;
}
