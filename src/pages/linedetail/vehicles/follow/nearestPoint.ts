import type { BusInfo } from '@/api/lineRecords';
import { myConfig } from '@/app/config';
import { askNearestPoint } from '@/transit/position/askNearestPoint';
import type { PathPoint } from '@/transit/records/path';
import { withTimeout } from '@/utils/withTimeout';

/**
 * Index of the path's point at which the vehicle is; 0 where nobody can tell. A long line takes several
 * calls: together they get the time of one, so that the map is drawn before the next answer is due.
 */
export async function nearestPoint(bus: BusInfo | undefined, path: PathPoint[]): Promise<number> {
  if (!bus?.gCJ02Lat) return 0;
  const place: PathPoint = [Number(bus.gCJ02Lng), Number(bus.gCJ02Lat)];
  const measuring = askNearestPoint(place, path);
  const found = withTimeout(measuring, myConfig.request.timeout, '测距超时');
  return (await found.catch(() => undefined)) ?? 0;
}
