import type { BusInfo } from './lineRecords';
import type { Numeric } from './numeric';

export interface DriverlessStop {
  /** Place on the line, from 1. */
  statSeq: number;
  stationNo: string;
  stationName?: string | null;
  statName?: string | null;
  longitudeGc: Numeric;
  latitudeGc: Numeric;
  /** For a stop without the two above. */
  longitude?: number | null;
  latitude?: number | null;
}

/** Some tell their position under a stop's names for it. */
export interface DriverlessVehicle extends BusInfo {
  longitudeGc?: Numeric | null;
  latitudeGc?: Numeric | null;
}

/** One direction of a driverless line. */
export interface DriverlessLine {
  lineUuid: string;
  /** The name, perhaps followed by the stops in brackets. */
  lineName?: string | null;
  /** The first stop, "-", the last stop. */
  s2eName?: string | null;
  s2eNum?: string | null;
  stName?: string | null;
  workTime?: string | null;
  lineStart?: string | null;
  lineEnd?: string | null;
  /** Kilometres. */
  lineMeter?: Numeric | null;
  /** 1 where the line has two directions. */
  lineType?: Numeric | null;
  lineDir?: Numeric | null;
  /** 1 when it runs, 0 when it is planned; where `operate` is missing, `lineStatus` says so. */
  operate?: Numeric | null;
  lineStatus?: number | null;
  lineBh?: Numeric | null;
  statList?: DriverlessStop[] | null;
  linePoints?: LineGeometry['linePoints'];
  // Some records spell their fields like this instead.
  line_name?: string | null;
  s2e_name?: string | null;
  work_time?: string | null;
  line_meter?: Numeric | null;
  line_start?: string | null;
  line_end?: string | null;
}

export interface LineGeometry {
  linePoints?: { longitudeGc: string; latitudeGc: string }[] | null;
  statList?: DriverlessStop[] | null;
}

/** The departures of one day. */
export interface PlanDay {
  /** "YYYY-MM-DD" */
  dateStr: string;
  routeResps?: PlanDeparture[] | null;
}

export interface PlanDeparture {
  id: Numeric;
  beginTime: string;
  /** Seats that are still free. */
  hasOnline?: number | null;
}

/** A passenger whom the rider has saved; the name is enciphered. */
export interface Passenger {
  id: Numeric;
  userName?: string | null;
  idCard?: string | null;
}

/** One passenger of a reservation. */
export interface UserPlanPassenger {
  /** The first of these three that is there names the passenger. */
  takeUserId?: Numeric | null;
  id?: Numeric | null;
  userId?: Numeric | null;
  /** Enciphered. */
  userName?: string | null;
  idCard?: string | null;
  /** 1 when the seat was cancelled. */
  cancel?: Numeric | null;
  /** 1 after boarding. */
  slotCard?: Numeric | null;
  rideTime?: string | null;
  cancelTime?: string | null;
}

/** One reservation. */
export interface UserPlan {
  resId?: Numeric | null;
  orderId?: Numeric | null;
  id?: Numeric | null;
  orderNumber?: Numeric | null;
  /** The departure. */
  planId?: Numeric | null;
  /** As a line's, perhaps with the stops in brackets. The next two stand in for it. */
  lineName?: string | null;
  vehicleName?: string | null;
  routeName?: string | null;
  startStation?: string | null;
  startSite?: string | null;
  endStation?: string | null;
  endSite?: string | null;
  /** When the bus leaves. The next three stand in for it. */
  beginTime?: string | null;
  rideTime?: string | null;
  startBusTime?: string | null;
  departureTime?: string | null;
  createTime?: string | null;
  /** How many have boarded. */
  actualCount?: Numeric | null;
  rideCount?: Numeric | null;
  /** The server's clock at the answer. */
  currentTime?: string | null;
  busNo?: string | null;
  /** Enciphered, in the order of the passengers. */
  userNames?: string[] | null;
  idCard?: string | null;
  userPlanResp?: (UserPlanPassenger | null)[] | null;
}

/** What lets one passenger of a reservation board. */
export interface BoardingEntry extends UserPlanPassenger {
  takeUserId: Numeric;
  orderId: Numeric;
  idCardNo?: string | null;
  beginTime?: string | null;
}
