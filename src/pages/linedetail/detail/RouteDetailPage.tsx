import type { ScreenProps } from '@/app/navigation/routeTable';

import type { LineRef } from '../routes';

import { LineScreen } from './LineScreen';

/** A screen that is open already may be asked for another line, or another station of it. */
export function RouteDetailPage({
  route: { params = {} },
}: ScreenProps<Partial<LineRef> | undefined>) {
  return (
    <LineScreen
      key={[params.lineUuid ?? params.lineNum, params.cur_station_name].join()}
      lineRef={params}
    />
  );
}
