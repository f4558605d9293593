import type { Numeric } from './numeric';

export interface DriverlessStop {
  /** Place on the line, from 1. */
  statSeq: number;
  stationNo: string;
  stationName?: string | null;
  statName?: string | null;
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
  workTime?: string | null;
  lineStart?: string | null;
  lineEnd?: string | null;
  /** Kilometres. */
  lineMeter?: Numeric | null;
  /** 1 where the line has two directions. */
  lineType: number;
  lineDir: number;
  /** 1 when it runs, 0 when it is planned; where `operate` is missing, `lineStatus` says so. */
  operate?: number | null;
  lineStatus?: number | null;
  lineBh?: string | null;
  statList?: DriverlessStop[] | null;
}

export interface LineGeometry {
  linePoints?: { longitudeGc: string; latitudeGc: string }[] | null;
  statList?: DriverlessStop[] | null;
}

/** The departures of one day. */
export interface PlanDay {
  /** "YYYY-MM-DD" */
  dateStr: string;
  routeResps?:
    | {
        id: Numeric;
        beginTime: string;
        /** Seats that are still free. */
        hasOnline?: number | null;
      }[]
    | null;
}

/** A passenger whom the rider has saved; the name is enciphered. */
export interface Passenger {
  id: Numeric;
  userName: string;
  idCard?: string | null;
}

/** One passenger of a reservation. */
export interface UserPlanPassenger {
  takeUserId: Numeric;
  /** Enciphered. */
  userName: string;
  idCard?: string | null;
  /** 1 when the seat was cancelled. */
  cancel: Numeric;
  /** 1 after boarding. */
  slotCard: Numeric;
  rideTime?: string | null;
  cancelTime?: string | null;
}

/** One reservation. */
export interface UserPlan {
  resId?: Numeric | null;
  orderId?: Numeric | null;
  id?: Numeric | null;
  /** The departure. */
  planId: Numeric;
  lineName: string;
  beginTime: string;
  /** The server's clock at the answer. */
  currentTime?: string | null;
  busNo?: string | null;
  /** Enciphered, in the order of the passengers. */
  userNames?: string[] | null;
  idCard?: string | null;
  userPlanResp?: UserPlanPassenger[] | null;
}

/** What lets one passenger of a reservation board. */
export interface BoardingEntry extends UserPlanPassenger {
  orderId: Numeric;
  idCardNo?: string | null;
  beginTime: string;
}
