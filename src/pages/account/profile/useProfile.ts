import { useCallback, useEffect, useState } from 'react';

import { answerOf } from '@/api/endpoint';
import type { UserAnswer } from '@/api/userRecord';
import { loadUserInfo } from '@/app/loadUserInfo';
import { useReload } from '@/app/useReload';
import { useLatest } from '@/utils/latest';

/** What the server knows of the rider, asked anew whenever the screen comes back into view. */
export function useProfile() {
  /** None before the first answer, null when that failed. */
  const [profile, setProfile] = useState<UserAnswer | null>();
  const latest = useLatest();

  const _getUserInfo = useCallback((): Promise<void> => {
    const counts = latest.begin();
    return answerOf(loadUserInfo()).then((answer) => {
      if (counts()) setProfile((shown) => answer ?? shown ?? null);
    });
  }, [latest]);
  useEffect(() => void _getUserInfo(), [_getUserInfo]);
  useReload(_getUserInfo);

  return { profile, _getUserInfo };
}
