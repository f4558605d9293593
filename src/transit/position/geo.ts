import type { PathPoint } from '../records/path';

const EARTH_RADIUS = 6_378_137;
const RADIANS = Math.PI / 180;

const halfSine = (degrees: number) => Math.sin((degrees * RADIANS) / 2) ** 2;

/** Whole metres, as the crow flies. */
export function metresBetween([lng, lat]: PathPoint, [otherLng, otherLat]: PathPoint): number {
  const shrink = Math.cos(lat * RADIANS) * Math.cos(otherLat * RADIANS);
  const chord = halfSine(otherLat - lat) + shrink * halfSine(otherLng - lng);
  return Math.round(2 * EARTH_RADIUS * Math.asin(Math.sqrt(chord)));
}

const METRES_PER_DEGREE = EARTH_RADIUS * RADIANS;

/** Place on the path of the point nearest to `point`: the later one of two as near, -1 without a path. */
export function nearestIndex(point: PathPoint, path: PathPoint[]): number {
  const [lng, lat] = point;
  const eastwards = Math.cos(lat * RADIANS);
  let [nearest, least] = [-1, Infinity];
  path.forEach((candidate, index) => {
    // Most points are too far off for their exact distance to matter.
    const apart = Math.abs(candidate[0] - lng) * eastwards + Math.abs(candidate[1] - lat);
    if (apart * METRES_PER_DEGREE > 2 * least + 2) return;
    const metres = metresBetween(point, candidate);
    if (metres <= least) [nearest, least] = [index, metres];
  });
  return nearest;
}

/** How far north the map draws a latitude, in the unit of its degrees of longitude. */
const mercator = (lat: number) => Math.log(Math.tan(Math.PI / 4 + (lat * RADIANS) / 2)) / RADIANS;

/** The way on the screen from one point to another: 0 is right, 90 down, -90 up. */
export const screenAngle = ([lng, lat]: PathPoint, [nextLng, nextLat]: PathPoint): number =>
  Math.atan2(mercator(lat) - mercator(nextLat), nextLng - lng) / RADIANS;
