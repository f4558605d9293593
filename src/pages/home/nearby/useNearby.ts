import { useEffect, useSyncExternalStore } from 'react';

import { successOf } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import { getNearLineByQuery, getNearTransitionInfo } from '@/api/lineData';
import { useEvent } from '@/app/useEvent';
import { toastUtil } from '@/components/overlay/toast';
import { getBadgeLists } from '@/transit/badges/getBadgeLists';
import { addVehicles } from '@/transit/live/addVehicles';
import { findPosition } from '@/transit/position/findPosition';
import { useCloseable } from '@/utils/useCloseable';

import { Nearby, type NearbyCalls } from './Nearby';

/** The line-data service, the store and the phone behind the nearby stations. */
const nearbyCalls: NearbyCalls = {
  findPosition,
  getBadgeLists,
  addVehicles,

  async getStations({ lat, lng }) {
    const query = { lon: lng, lat, radius: '500', ctype: 'gcj02' } as const;
    const answer = await successOf(getNearLineByQuery(query));
    return answer && (answer.data?.stations ?? []);
  },

  async getLines({ stationZhpid }) {
    const { code, data } = await getNearTransitionInfo({ chzhids: String(stationZhpid) });
    return (code === SUCCESS && data?.retList?.[0]?.lineList) || [];
  },

  tell: toastUtil.message,
};

/** The stations around the rider for as long as the page is there. */
export function useNearbyStations(): Nearby {
  const nearby = useCloseable(() => new Nearby(nearbyCalls));

  useEvent('upDateTimeOut', () => void nearby.locate());
  useEvent('refreshBusTimerHandle_start', () => nearby.startRefreshing());
  useEvent('refreshBusTimerHandle_stop', () => nearby.stopRefreshing());
  useEffect(() => void nearby.locate(), [nearby]);

  return nearby;
}

/** Whether the first look for stations has ended. No arrival draws the caller anew. */
export const useIsFirstLoaded = (nearby: Nearby): boolean =>
  useSyncExternalStore(nearby.subscribe, () => nearby.current().isFirstLoaded);
