import type { RoadSections, RoadSegment, StationInfo } from '@/api/lineRecords';
import { sameCode } from '@/api/numeric';

export type Road = Pick<RoadSegment, 'distancePercent' | 'level'>[];

const FREE: Road = [{ distancePercent: 1, level: 1 }];

/** The road from each station to the next. One that nobody tells of is free. */
export function roadSections(stations: StationInfo[], roads: RoadSections): Road[] {
  const known = Object.values(roads);
  return stations
    .slice(0, -1)
    .map(({ statSeq }) => known.find(([first]) => sameCode(first?.seq, statSeq)) ?? FREE);
}
