import type { BusInfo, LinePoint, RoadSections, StationInfo } from '@/api/lineRecords';
import type { Numeric } from '@/api/numeric';
import { EMPTY_LINE_CROWDING, type LineCrowding } from '@/transit/crowding/crowding';
import { noShownLine, type ShownLine } from '@/transit/lineView/ShownLine';
import type { VehicleLook } from '@/transit/records/vehicles';

export type LineVehicle = BusInfo & VehicleLook;

/** What the last real-time answers told. */
export interface VehicleState {
  /** On their way to a station, nearest first. */
  busInfoList: BusInfo[];
  /** That station's sequence; missing until an answer has come. */
  seenFrom?: Numeric;
  /** All vehicles of the direction. */
  busPosition: LineVehicle[];
  roadsArr: RoadSections;
  crowding: LineCrowding;
  /** Numbers of the vehicles that turn before the end of the line. */
  tripIds: string[];
  /** Why the last call for them has brought none. */
  failure: string;
}

/** What is known of the line itself. */
export interface LineState extends ShownLine {
  linePoint: LinePoint[];
  /** Where the rider gets off. */
  offStation?: StationInfo;
  /** Why the last load has ended without a station. */
  failure: string;
}

export const noVehicles: VehicleState = {
  busInfoList: [],
  seenFrom: undefined,
  busPosition: [],
  roadsArr: [],
  crowding: EMPTY_LINE_CROWDING,
  tripIds: [],
  failure: '',
};

export const noLine: LineState = { ...noShownLine, linePoint: [], failure: '' };
