import { useEffect, useState } from 'react';

import type { LineDetail, StationInfo } from '@/api/lineRecords';

import { Approaching, nothingKnown } from './Approaching';

/** What comes to the station, for as long as the screen is there. */
export function useApproaching(line?: LineDetail, station?: StationInfo) {
  const [state, setState] = useState(nothingKnown);
  const [lineUuid, statSeq] = [line?.lineUuid, station?.statSeq];
  useEffect(() => {
    if (!lineUuid || statSeq === undefined) return;
    const approaching = new Approaching({ lineUuid, statSeq }, setState);
    approaching.open();
    return () => approaching.close();
  }, [lineUuid, statSeq]);
  return state;
}
