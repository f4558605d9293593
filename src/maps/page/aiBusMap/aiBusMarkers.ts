/*
 * Describes the markers of stops and vehicles for their layers, and builds the rider's marker
 * outright. The page's options are read at each call and decide whether pictures are grey and
 * names show. The map page asks areNamedAt first and passes a side to stopMarker only when names
 * are due.
 */
import { nearestIndex, screenAngle } from '@/transit/position/geo';
import type { PathPoint } from '@/transit/records/path';
import { markup } from '@/utils/markup';

import type { AiBusMapOptions, AiBusMapStop, AiBusMapVehicle } from '../../AiBusMapV2';
import type { MapPoint } from '../../MapMessage';
import type { Overlay } from '../AMapApi';
import { picture } from '../labels';
import type { MarkerSpec } from '../markers';
import { busPicture } from '../pageSettings';
import { toPosition } from '../toPosition';

import type { Side } from './labelSides';

const NAMED_FROM_ZOOM = 14;

const options = () => window.pageSettings.options as AiBusMapOptions;

const image = (name: string, width: number, height: number, alt: string) =>
  picture(busPicture(`${name}${options().operate === 0 ? '_gray' : ''}.png`), width, height, alt);

/**
 * With zoom control on, showLabel is not read: 13.9 gives false, 14 gives true.
 */
export const areNamedAt = (zoom: number): boolean =>
  options().enableZoomControl ? zoom >= NAMED_FROM_ZOOM : options().showLabel !== false;

function stopSign({ type }: AiBusMapStop, name: string) {
  if (type === 'start') return image('tuceng807', 25, 33, name || '起点站');
  if (type === 'end') return image('tuceng808', 25, 33, name || '终点站');
  return image('tuceng812', 17, 24, name || '站点');
}

/** Its name shows where it has a side for it. A blind rider hears it either way. */
export function stopMarker(stop: AiBusMapStop, place: number, side?: Side): MarkerSpec {
  // An empty stationName falls through to statName.
  const name = stop.stationName || stop.statName || '';
  // Hidden from screen readers, as the picture already carries the name.
  const label =
    side && name && markup`<div class="stop-name ${side}" aria-hidden="true">${name}</div>`;
  // The id is the stop's index, which stays the same between the drawing without names and the one
  // with them.
  return {
    id: String(place),
    position: toPosition(stop.lng, stop.lat),
    content: markup`${stopSign(stop, name)}${label}`,
    offset: [-9, -12],
    item: stop,
  };
}

/** On the nearest point of its path, heading for the next one. `shift`: pixels to the right. */
export function vehicleMarker(
  vehicle: AiBusMapVehicle,
  path: PathPoint[],
  shift: number,
): MarkerSpec | undefined {
  const own = toPosition(vehicle.gCJ02Lng, vehicle.gCJ02Lat);
  const nearest = nearestIndex(own, path);
  // At the path's last point there is no next one: the vehicle then keeps its own position and a
  // turn of 90.
  const [point, next] = [path[nearest], path[nearest + 1]];
  // An empty path gives no point, and the layer skips the vehicle.
  if (!point) return undefined;
  // The picture points up.
  const turn = (next ? Math.round(screenAngle(point, next)) : 0) + 90;
  const name = `智能驾驶车辆${vehicle.busGps ?? ''}`;
  return {
    id: name,
    position: next ? point : own,
    content: markup`<div style="transform: rotate(${turn}deg)">${image('tuceng817', 16, 28, name)}</div>`,
    offset: [shift, -14],
    item: vehicle,
  };
}

/**
 * The offset is half the picture's width and its full height, so its bottom middle marks the
 * place.
 */
export function riderMarker({ lng, lat }: MapPoint): Overlay {
  const { Marker, Pixel } = window.AMap!;
  return new Marker({
    position: toPosition(lng, lat),
    content: image('my_l', 20, 27, '我的位置').html,
    offset: new Pixel(-10, -27),
    zIndex: 100,
  });
}
