import { useEffect } from 'react';

import type { Numeric } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useScreenFocus } from '@/app/useScreenFocus';
import { cityOf, homeCity } from '@/codes/cities';

/** Puts another city's page in the place of this one, as soon as this one is in front. */
export function useRedirect(defaultCity: Numeric | undefined): void {
  const inFront = useScreenFocus();
  const city = cityOf(defaultCity) ?? homeCity;
  useEffect(() => {
    if (inFront && city !== homeCity) routerHelper.replace(city.page);
  }, [inFront, city]);
}
