import type { Numeric } from '@/api/numeric';
import type { TripRequest } from '@/api/tripRecords';

import type { TripEndpoint } from '../records';
import type { Trip } from '../routes';

const HERE = '当前位置';

/** Longitude and latitude in the form in which the end carries them. */
export function positionOf({ location, lng, lat }: TripEndpoint = {}):
  { lon: Numeric; lat: Numeric } | undefined {
  const [lon = '', latitude = ''] = location ? location.split(',') : [lng, lat];
  return lon === '' ? undefined : { lon, lat: latitude };
}

/** A place without a name is where the rider was located. */
export const nameOf = (end?: TripEndpoint): string | undefined =>
  end?.name || (positionOf(end) && HERE);

export const startLabel = (start?: TripEndpoint): string => nameOf(start) ?? HERE;
export const endLabel = (end?: TripEndpoint): string => nameOf(end) ?? '选择您的目的地';

const isToBeChosen = (end?: TripEndpoint) => !!end && Object.keys(end).length === 0;

/** What the service is asked for a trip; nothing while one of its ends is still to be chosen. */
export function tripRequest({ start, end }: Trip, strategy: number): TripRequest | undefined {
  if (isToBeChosen(start) || isToBeChosen(end)) return undefined;
  const method = String(strategy);
  const [from, to] = [positionOf(start), positionOf(end)];
  const [startName, attainName] = [start?.name ?? undefined, end?.name ?? undefined];
  if (from && to) {
    const ends = { startlon: from.lon, startlat: from.lat, endlon: to.lon, endlat: to.lat };
    return { method, type: '3', ...ends };
  }
  if (from) return { method, type: '1', ...from, attainName };
  if (to) return { method, type: '2', ...to, startName };
  return { method, type: '0', startName, attainName };
}
