import { useEffect } from 'react';

import type { UserRecord } from '@/api/userRecord';
import { store } from '@/app/store';
import { useEvent } from '@/app/useEvent';
import { useReturn } from '@/app/useReturn';
import { useLoaded } from '@/utils/useLoaded';

const readUserInfo = () => store.get('userInfo');

/** The stored record of the rider, also after a login, a change or a logout. Null when nobody is logged in. */
export function useUserInfo(): UserRecord | null {
  const [userInfo, read] = useLoaded(readUserInfo, null);
  useEffect(read, [read]);
  useEvent('userUpdata', read);
  useEvent('myinfoUpdata', read);
  // A new password ends the session without an event.
  useReturn(read);

  return userInfo;
}
