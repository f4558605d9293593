import type { Numeric } from '@/api/numeric';
import { metresBetween } from '@/transit/position/geo';

export interface Point {
  latitude: number;
  longitude: number;
}

/** Where a mission or a group is, as its settings say it. */
export interface PlaceSettings {
  /** Points as "lng_lat", joined by commas. */
  xys?: string | null;
  /** Metres around each of them. */
  about?: Numeric | null;
}

export const pointsOf = ({ xys }: PlaceSettings): Point[] =>
  (typeof xys === 'string' && xys ? xys.split(',') : []).map((pair) => {
    const [longitude = NaN, latitude = NaN] = pair.split('_').map(Number);
    return { latitude, longitude };
  });

export const metresApart = (one: Point, other: Point): number =>
  metresBetween([one.longitude, one.latitude], [other.longitude, other.latitude]);

/** The edge belongs to the place. One without a reach is nowhere. */
export const isWithinReach = (fix: Point, place: PlaceSettings): boolean =>
  pointsOf(place).some((point) => metresApart(fix, point) <= Number(place.about ?? NaN));

/** A fix as evidence. Unlike in `xys`, the latitude comes first. */
export const fixText = ({ latitude, longitude }: Point): string => `${latitude}_${longitude}`;
