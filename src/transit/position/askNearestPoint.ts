import { GMapgetDistance } from '@/api/mapService';

/** Longitude and latitude. */
type Point = readonly [number, number];

/** As many origins as the map service measures in one call. */
const GROUP_SIZE = 100;

const written = (points: readonly Point[]) => points.map((point) => point.join(',')).join('|');

/** Distances of one group's points, each with its index on the whole line. */
async function measure(point: Point, line: readonly Point[], start: number) {
  const origins = written(line.slice(start, start + GROUP_SIZE));
  try {
    const { results } = await GMapgetDistance({ origins, destination: written([point]) });
    return (results ?? []).map(({ origin_id, distance }) => ({
      index: start + Number(origin_id) - 1,
      distance: Number(distance),
    }));
  } catch (error) {
    console.warn(`第${start / GROUP_SIZE + 1}组失败了`, error);
    return [];
  }
}

/** Index of the line's point nearest to `point`; nothing when the map service can't tell. */
export async function askNearestPoint(
  point: Point,
  line: readonly Point[],
): Promise<number | undefined> {
  const measured = [];
  for (let start = 0; start < line.length; start += GROUP_SIZE) {
    measured.push(...(await measure(point, line, start)));
  }
  return measured.sort((one, other) => one.distance - other.distance)[0]?.index;
}
