import { useEffect, useState } from 'react';

import { getDocumentInfo } from '@/api/card';
import { answerOf } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import { sameCode } from '@/api/numeric';
import { store } from '@/app/store';
import type { CodeScreen } from '@/codes/CodeScreen';
import { useLatest } from '@/utils/latest';

import { changeUserRecord } from '../shared/changeUserRecord';

export type Authorisation = 'unknown' | 'missing' | 'given';

/** Whether the rider has let the app make ride codes; `authorise` does so now. */
export function useAuthorisation(screen: CodeScreen) {
  const [authorisation, setAuthorisation] = useState<Authorisation>('unknown');
  const latest = useLatest();
  useEffect(() => {
    void store.get('userInfo').then((rider) => {
      if (latest.isOpen()) setAuthorisation(sameCode(rider?.isAuthApp, 1) ? 'given' : 'missing');
    });
  }, [latest]);

  const authorise = async () => {
    const phone = (await store.get('userInfo'))?.loginName ?? '';
    const answer = await screen.wait('请稍后', answerOf(getDocumentInfo({ phone })));
    if (answer?.code !== SUCCESS || !latest.isOpen()) return;
    setAuthorisation('given');
    await changeUserRecord({ isAuthApp: 1 });
  };

  return { authorisation, authorise };
}
