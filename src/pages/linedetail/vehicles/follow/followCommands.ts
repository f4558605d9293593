import type { BusInfo } from '@/api/lineRecords';
import { lineDrawing } from '@/maps/roadCrowding';
import type { PathPoint } from '@/transit/records/path';

import type { BusMapCommand } from '../../maps/BusMap';

/** The vehicle in the middle; all of the line where nobody knows its place. */
export const centreCommand = (busInfo: BusInfo | undefined): BusMapCommand =>
  busInfo?.gCJ02Lat
    ? {
        action: 'center_current_position',
        data: { lat: busInfo.gCJ02Lat, lng: busInfo.gCJ02Lng, name: busInfo.statName ?? '' },
      }
    : { action: 'set_FitView', data: {} };

/** `nearest`: index of the path's point at which the followed vehicle is. */
export const pathCommand = (
  path: PathPoint[],
  nearest: number,
  isOnceLoad: boolean,
): BusMapCommand => ({
  action: 'set_polyLine',
  data: { polyLine: lineDrawing(path.slice(0, nearest + 1), path.slice(nearest + 1)), isOnceLoad },
});
