import { routerHelper } from '@/app/navigation/routerHelper';

import type { TripEndpoint } from '../records';
import type { SearchRoutes } from '../routes';

/** Goes on to the plans. Those for the ends before are no longer wanted, if the rider came from there. */
export function choosePlace(
  place: TripEndpoint,
  { start, end, edit }: Partial<SearchRoutes['TravelPlanningPage']>,
): void {
  if (routerHelper.stack().includes('GoBusStopListPage')) routerHelper.goBack();
  const params = edit === 'start' ? { start: place, end } : { start, end: place };
  routerHelper.replace({ name: 'GoBusStopListPage', params });
}
