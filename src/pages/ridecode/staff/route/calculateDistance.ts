/*
 * Works out the distance between two points on a globe from their latitudes and longitudes, with
 * the haversine formula.
 */
import type { Numeric } from '@/api/numeric';
import type { Position } from '@/platform/position';

/**
 * In metres, which makes the result metres too.
 */
const EARTH_RADIUS = 6_371_000;

const radians = (degrees: number) => (degrees * Math.PI) / 180;
const halfChord = (angle: number) => Math.sin(angle / 2) ** 2;

/** Metres as the crow flies. */
export function calculateDistance(
  from: Pick<Position, 'latitude' | 'longitude'>,
  to: { gCJ02Lat: Numeric; gCJ02Lng: Numeric },
): number {
  // `Number` is needed because the station's coordinates may come as texts.
  const [start, end] = [radians(from.latitude), radians(Number(to.gCJ02Lat))];
  const turn = radians(Number(to.gCJ02Lng) - from.longitude);
  // One degree of latitude apart on one meridian comes to about 111,195 metres.
  const chord = halfChord(end - start) + Math.cos(start) * Math.cos(end) * halfChord(turn);
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(chord));
}
