import { routerHelper } from '@/app/navigation/routerHelper';

import type { StationRef } from '../records';

/** Opens a line at one of its stations. */
export const openLineAt = (
  { name, stationZhpid, stationId }: Partial<StationRef>,
  lineUuid: string,
): void =>
  routerHelper.navigate({
    name: 'RouteDetailPage',
    params: {
      lineUuid,
      cur_station_name: name,
      cur_station_stationZhpid: stationZhpid || stationId,
    },
  });
