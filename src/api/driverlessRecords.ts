import type { Numeric } from './numeric';

export interface DriverlessStop {
  /** Place on the line, from 1. */
  statSeq: number;
  stationNo: string;
  stationName?: string;
  statName?: string;
  longitudeGc: Numeric;
  latitudeGc: Numeric;
}

/** One direction of a driverless line. */
export interface DriverlessLine {
  lineUuid: string;
  /** The name, perhaps followed by the stops in brackets. */
  lineName: string;
  s2eName: string;
  s2eNum: string;
  workTime?: string;
  lineStart?: string;
  lineEnd?: string;
  /** Kilometres. */
  lineMeter?: Numeric;
  /** 1 where the line has two directions. */
  lineType: number;
  lineDir: number;
  /** 1 when it runs, 0 when it is planned; where `operate` is missing, `lineStatus` says so. */
  operate?: number;
  lineStatus?: number;
  lineBh?: string;
  statList?: DriverlessStop[];
}

export interface LineGeometry {
  linePoints?: { longitudeGc: string; latitudeGc: string }[];
  statList?: DriverlessStop[];
}

/** The departures of one day. */
export interface PlanDay {
  /** "YYYY-MM-DD" */
  dateStr: string;
  routeResps?: {
    id: Numeric;
    beginTime: string;
    /** Seats that are still free. */
    hasOnline?: number;
  }[];
}

/** A passenger whom the rider has saved; the name is enciphered. */
export interface Passenger {
  id: Numeric;
  userName: string;
  idCard?: string;
}

/** One passenger of a reservation. */
export interface UserPlanPassenger {
  takeUserId: Numeric;
  /** Enciphered. */
  userName: string;
  idCard?: string;
  /** 1 when the seat was cancelled. */
  cancel: Numeric;
  /** 1 after boarding. */
  slotCard: Numeric;
  rideTime?: string;
  cancelTime?: string;
}

/** One reservation. */
export interface UserPlan {
  resId?: Numeric;
  orderId?: Numeric;
  id?: Numeric;
  /** The departure. */
  planId: Numeric;
  lineName: string;
  beginTime: string;
  /** The server's clock at the answer. */
  currentTime?: string;
  busNo?: string;
  /** Enciphered, in the order of the passengers. */
  userNames?: string[];
  idCard?: string;
  userPlanResp?: UserPlanPassenger[];
}

/** What lets one passenger of a reservation board. */
export interface BoardingEntry extends UserPlanPassenger {
  orderId: Numeric;
  idCardNo?: string;
  beginTime: string;
}
