import type { LinePoint } from '@/api/lineRecords';

/** Longitude and latitude, GCJ-02 degrees. */
export type PathPoint = [lng: number, lat: number];

export const toPath = (points: LinePoint[]): PathPoint[] =>
  points.map(({ gCJ02Lng, gCJ02Lat }) => [Number(gCJ02Lng), Number(gCJ02Lat)]);

/** Cuts a line at its stations: one section from each station up to the next, the last to the end. */
export function stationSections(points: LinePoint[]): LinePoint[][] {
  const starts = points.flatMap(({ index }, at) => (index == null ? [] : [at]));
  return starts.map((start, order) => points.slice(start, starts[order + 1]));
}
