import { useEffect } from 'react';

import { useObserved } from '@/utils/Observed';
import { useCloseable } from '@/utils/useCloseable';

import type { StationOnLine } from '../../routes';

import { Approaching } from './Approaching';

/** What comes to the station, for as long as the screen is there. */
export function useApproaching(place: StationOnLine) {
  const approaching = useCloseable(() => new Approaching(place));
  useEffect(() => approaching.open(), [approaching]);
  return useObserved(approaching.state);
}
