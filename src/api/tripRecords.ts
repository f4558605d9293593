import type { LinePoint } from './lineRecords';
import type { Numeric } from './numeric';

/** One ride of a trip, with the walk before it. */
export interface TransferLeg {
  /** Missing on a leg that is a walk alone. */
  lineUuid?: string;
  lineId: string;
  lineName: string;
  /** The stations of boarding and alighting, and their places on the line. */
  startPlace: string;
  attainPlace: string;
  startPlaceSeq: number;
  attainPlaceSeq: number;
  /** Minutes. */
  takeBusTime: number;
  /** Metres walked before and after the ride. */
  startWalkNum: number;
  attainWalkNum: number;
  walkTime: string;
}

/** One way to make a trip. */
export interface TransferPlan {
  /** Minutes. */
  time: number;
  /** Metres walked on the whole trip. */
  walkNum: number;
  /** Stops ridden. */
  acrossNum: number;
  transferResult: TransferLeg[];
}

/** Where the service found the two ends of a trip, with the ways between them. */
export interface TripAnswer {
  transferMethonVos?: TransferPlan[];
  startLat: Numeric;
  startLon: Numeric;
  endLat: Numeric;
  endLon: Numeric;
}

/** Each end of a trip is asked for by its position where that is known, else by its name. */
export type TripRequest = {
  /** "0" the fastest way, "1" the fewest transfers, "2" the least walking. */
  method: string;
} & (
  | { type: '3'; startlon: Numeric; startlat: Numeric; endlon: Numeric; endlat: Numeric }
  | { type: '1'; lon: Numeric; lat: Numeric; attainName: string }
  | { type: '2'; lon: Numeric; lat: Numeric; startName: string }
  | { type: '0'; startName: string; attainName: string }
);

export interface TripSegment {
  /** "routesegment" marks a ride. */
  routeSegment: string;
  routeLinePoints: LinePoint[];
}

/** One change of line on a safety officer's day: from a line to the next, at one station. */
export interface SafetyTransfer {
  lineUuid: string;
  lineName: string;
  endLineUuid: string;
  endLineName: string;
  stationName: string;
  /** The station's place on the next line, and on the one before. */
  statSeq: Numeric;
  statSeqSub: Numeric;
  latitudeGc: Numeric;
  longitudeGc: Numeric;
}
