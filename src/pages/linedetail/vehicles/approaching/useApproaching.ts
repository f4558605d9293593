import { useEffect, useState } from 'react';

import type { LineDetail, StationInfo } from '@/api/lineRecords';
import { useObserved } from '@/utils/Observed';

import { Approaching } from './Approaching';

/** What comes to the station, for as long as the screen is there. */
export function useApproaching({ lineUuid }: LineDetail, { statSeq }: StationInfo) {
  const [approaching] = useState(() => new Approaching({ lineUuid, statSeq }));
  useEffect(() => {
    approaching.open();
    return () => approaching.close();
  }, [approaching]);
  return useObserved(approaching.state);
}
