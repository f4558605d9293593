import type { LinePoint } from './lineRecords';
import type { Numeric } from './numeric';

/** One ride of a trip, with the walk before it. */
export interface TransferLeg {
  /** Missing on a leg that is a walk alone, as are its other fields of a ride. */
  lineUuid?: string | null;
  lineId?: Numeric | null;
  /** As in "12路(市民广场-文化宫)" or "地铁1号线(东站-湖滨公园)[地铁线]". */
  lineName?: string | null;
  /** The stations of boarding and alighting, and their places on the line. */
  startPlace?: string | null;
  attainPlace?: string | null;
  startPlaceSeq?: Numeric | null;
  attainPlaceSeq?: Numeric | null;
  /** Minutes. */
  takeBusTime?: Numeric | null;
  /** Metres walked before and after the ride. */
  startWalkNum?: Numeric | null;
  attainWalkNum?: Numeric | null;
  walkTime?: string | null;
}

/** One way to make a trip. */
export interface TransferPlan {
  /** Minutes. */
  time?: Numeric | null;
  /** Metres walked on the whole trip. */
  walkNum?: Numeric | null;
  /** Stops ridden. */
  acrossNum?: Numeric | null;
  transferResult?: TransferLeg[] | null;
}

/** Where the service found the two ends of a trip, with the ways between them. */
export interface TripAnswer {
  transferMethonVos?: TransferPlan[] | null;
  startLat?: Numeric | null;
  startLon?: Numeric | null;
  endLat?: Numeric | null;
  endLon?: Numeric | null;
}

/** Each end of a trip is asked for by its position where that is known, else by its name. */
export type TripRequest = {
  /** "0" the fastest way, "1" the fewest transfers, "2" the least walking. */
  method: string;
} & (
  | { type: '3'; startlon: Numeric; startlat: Numeric; endlon: Numeric; endlat: Numeric }
  | { type: '1'; lon: Numeric; lat: Numeric; attainName?: string }
  | { type: '2'; lon: Numeric; lat: Numeric; startName?: string }
  | { type: '0'; startName?: string; attainName?: string }
);

export interface TripSegment {
  /** "routesegment" marks a ride. */
  routeSegment: string;
  routeLinePoints?: LinePoint[] | null;
}

/** One change of line on a safety officer's day: from a line to the next, at one station. */
export interface SafetyTransfer {
  lineUuid: string;
  lineName?: string | null;
  endLineUuid: string;
  endLineName?: string | null;
  stationName?: string | null;
  /** The station's place on the next line, and on the one before. */
  statSeq: Numeric;
  statSeqSub: Numeric;
  latitudeGc: Numeric;
  longitudeGc: Numeric;
}
