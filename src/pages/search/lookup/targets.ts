import { routerHelper, type Target } from '@/app/navigation/routerHelper';
import { isUserLogin } from '@/app/session';

import type { SearchHistoryEntry, TripEndpoint } from '../records';

import { searchHistory } from './searchHistory';

/** The ways from `start` to a place that is known by its name only. */
export const tripTo = (name: string, start?: TripEndpoint): Target => ({
  name: 'GoBusStopListPage',
  params: { start, end: { name } },
});

/** The screen that a tap on a result opens. */
export function targetOf(found: SearchHistoryEntry, start?: TripEndpoint): Target {
  switch (found.searchType) {
    case '1':
      return {
        name: 'RouteDetailPage',
        params: { lineUuid: found.lineUuid, lineNum: found.s2eNum },
      };
    case '2': {
      const { statusId: stationZhpid, name, lineList } = found;
      const [lat, lng] = [lineList?.latitudeGc ?? '', lineList?.longitudeGc ?? ''];
      return { name: 'BusStopDetailPage', params: { stationZhpid, name, lat, lng } };
    }
    case '3':
      return tripTo(found.name, start);
  }
}

/** Opens what the rider chose of a result, and remembers the result. Lines need a login. */
export async function pick(found: SearchHistoryEntry, target: Target): Promise<void> {
  if (found.searchType === '1' && !(await isUserLogin())) return routerHelper.navigate('LoginPage');
  void searchHistory.add(found);
  routerHelper.navigate(target);
}
