import { useEffect, useState } from 'react';

import { successOf } from '@/api/answers';
import { getDocumentInfo } from '@/api/card';
import { sameCode, type Numeric } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenLife } from '@/app/ScreenLife';
import { store } from '@/app/store';
import { useScreenFocus } from '@/app/useScreenFocus';
import { cityOf, homeCity } from '@/codes/cities';

import { changeUserRecord } from '../shared/changeUserRecord';

export type Authorisation = 'unknown' | 'missing' | 'given';

/** Whether the rider has let the app make ride codes; `authorise` does so now. */
export function useAuthorisation(screen: ScreenLife) {
  const [authorisation, setAuthorisation] = useState<Authorisation>('unknown');
  useEffect(() => {
    void screen
      .whileOpen(store.get('userInfo'))
      .then((rider) => setAuthorisation(sameCode(rider?.isAuthApp, 1) ? 'given' : 'missing'));
  }, [screen]);

  const authorise = async () => {
    const phone = (await store.get('userInfo'))?.loginName ?? '';
    if (!(await screen.withProgress('请稍后', successOf(getDocumentInfo({ phone }))))) return;
    setAuthorisation('given');
    await changeUserRecord({ isAuthApp: 1 });
  };

  return { authorisation, authorise };
}

/** Puts another city's page in the place of this one, as soon as this one is in front. */
export function useRedirect(defaultCity: Numeric | undefined): void {
  const inFront = useScreenFocus();
  const city = cityOf(defaultCity) ?? homeCity;
  useEffect(() => {
    if (inFront && city !== homeCity) routerHelper.replace(city.page);
  }, [inFront, city]);
}
