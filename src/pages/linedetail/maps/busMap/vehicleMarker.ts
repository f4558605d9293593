/*
 * Builds a vehicle's marker: a picture turned along the line's path, faded when it isn't the
 * current vehicle, and an arrival text when that one is close.
 */
import type { MapVehicleItem } from '@/maps/MapMessage';
import { picture } from '@/maps/page/labels';
import type { MarkerSpec } from '@/maps/page/markers';
import { busPicture } from '@/maps/page/pageSettings';
import { toPosition } from '@/maps/page/toPosition';
import { nearestIndex, screenAngle } from '@/transit/position/geo';
import type { PathPoint } from '@/transit/records/path';
import { markup } from '@/utils/markup';

/** The way on from the path's point nearest to the vehicle. */
function heading(position: PathPoint, path: PathPoint[]): number {
  const nearest = nearestIndex(position, path);
  const next = path[nearest + 1];
  // The path's last point has no next one, so the angle falls back to 0.
  return next ? Math.round(screenAngle(path[nearest]!, next)) : 0;
}

/** `busMeter`: metres to the vehicle's next station. */
function arrival({ isNowBus, busMeter }: MapVehicleItem): string | undefined {
  const metres = parseFloat(String(busMeter));
  // A missing distance parses to NaN, and NaN < 300 is false, so the negated test drops it; metres
  // >= 300 would let it through. Thus 79 gives "已到站", 80 to 299 "即将到站" and 300 no text.
  if (!isNowBus || !(metres < 300)) return undefined;
  return metres < 80 ? '已到站' : '即将到站';
}

export function vehicleMarker(item: MapVehicleItem, path: PathPoint[]): MarkerSpec | undefined {
  // An empty path has no nearest point to take a direction from, so there is no marker.
  if (path.length === 0) return undefined;
  const position = toPosition(item.gCJ02Lng, item.gCJ02Lat);
  const name = `公交车${item.busGps}`;
  const image = item.isRazOdeBus
    ? picture(busPicture('yaoyaoche.png'), 15, 54, name)
    : picture(busPicture('map_bus.png'), 16, 28, name);
  const label = arrival(item);
  // The pictures point up.
  const turn = heading(position, path) + 90;
  return {
    id: name,
    position,
    content: markup`<div class="vehicle" style="opacity: ${item.isNowBus ? 1 : 0.6}">
      <div style="transform: rotate(${turn}deg)">${image}</div>
      ${label && markup`<div class="arrival">${label}</div>`}
    </div>`,
    offset: item.isRazOdeBus ? [-9, -30] : [-9, -18],
    item,
  };
}
