import { useCallback, useEffect, useState } from 'react';

import type { UserRecord } from '@/api/userRecord';
import { store } from '@/app/store';
import { useEvent } from '@/app/useEvent';
import { useReturn } from '@/app/useReturn';
import { useLatest } from '@/utils/latest';

/** The stored record of the rider, also after a login, a change or a logout. Null when nobody is logged in. */
export function useUserInfo(): UserRecord | null {
  const [userInfo, setUserInfo] = useState<UserRecord | null>(null);
  const latest = useLatest();

  const read = useCallback(() => {
    const counts = latest.begin();
    void store.get('userInfo').then((stored) => counts() && setUserInfo(stored));
  }, [latest]);
  useEffect(read, [read]);
  useEvent('userUpdata', read);
  useEvent('myinfoUpdata', read);
  // A new password ends the session without an event.
  useReturn(read);

  return userInfo;
}
