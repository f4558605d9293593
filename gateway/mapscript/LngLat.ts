/*
 * Holds a longitude and latitude that are known to be finite, and makes one from either form of a
 * map position.
 */
import type { MapPosition } from '../../src/maps/page/AMapApi';

export class LngLat {
  constructor(
    readonly lng: number,
    readonly lat: number,
  ) {
    if (!Number.isFinite(lng) || !Number.isFinite(lat))
      throw new TypeError(`Invalid Object: LngLat(${lng}, ${lat})`);
  }

  toString(): string {
    // Number drops trailing zeros: 120.5 is written as 120.5, not 120.500000.
    return `${Number(this.lng.toFixed(6))},${Number(this.lat.toFixed(6))}`;
  }
}

export const toLngLat = (place: MapPosition): LngLat =>
  Array.isArray(place) ? new LngLat(...place) : new LngLat(place.lng, place.lat);
