import type { LinePoint, RoadSections, RoadSegment } from '@/api/lineRecords';
import { toPath, type PathPoint } from '@/transit/records/path';

import type { MapPolylineSpec } from './MapMessage';

type Colours = Pick<MapPolylineSpec, 'strokeColor' | 'outlineColor'>;

/** Level 1 is a free road, 4 a jam. */
export const ROAD_CROWDING_COLOURS: Record<string, Colours> = {
  1: { strokeColor: '#00c96d', outlineColor: '#008e4d' },
  2: { strokeColor: '#ffa700', outlineColor: '#a66d00' },
  3: { strokeColor: '#e94b37', outlineColor: '#a01200' },
  4: { strokeColor: '#a81212', outlineColor: '#830000' },
};

const TRAVELLED: Colours = { strokeColor: '#999999', outlineColor: '#999999' };

/** The line as its map draws it: grey where the vehicle has been, green ahead of it. */
export const lineDrawing = (passed: PathPoint[], ahead: PathPoint[]): MapPolylineSpec[] => [
  { path: passed, ...TRAVELLED, strokeStyle: 'solid' },
  { path: ahead, ...ROAD_CROWDING_COLOURS[1]!, strokeStyle: 'solid' },
];

/** The parts of one stretch that are not free, laid over the stretch's points. */
function crowdedParts(parts: RoadSegment[], points: LinePoint[]): MapPolylineSpec[] {
  let used = 0;
  return parts.flatMap(({ distancePercent, level }) => {
    // A part begins where the one before it ends.
    const start = Math.max(0, used - 1);
    used += Math.round(Number(distancePercent) * points.length);
    const path = toPath(points.slice(start, used));
    const colours = Number(level) > 1 && ROAD_CROWDING_COLOURS[level];
    return colours && path.length > 0 ? [{ path, ...colours, strokeStyle: 'solid' as const }] : [];
  });
}

/** What lies over the line where the road is crowded. `sections`: the line's points from each station on. */
export const buildRoadCrowdingOverlay = (
  roads: RoadSections,
  sections: LinePoint[][],
): MapPolylineSpec[] =>
  Object.values(roads).flatMap((parts) =>
    crowdedParts(parts, sections[Number(parts[0]?.seq) - 1] ?? []),
  );
