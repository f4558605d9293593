import { useEffect } from 'react';

import type { LineDetail, StationInfo } from '@/api/lineRecords';
import { useObserved } from '@/utils/Observed';
import { useCloseable } from '@/utils/useCloseable';

import { Approaching } from './Approaching';

/** What comes to the station, for as long as the screen is there. */
export function useApproaching({ lineUuid }: LineDetail, { statSeq }: StationInfo) {
  const approaching = useCloseable(() => new Approaching({ lineUuid, statSeq }));
  useEffect(() => approaching.open(), [approaching]);
  return useObserved(approaching.state);
}
