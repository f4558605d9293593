import type {
  BusInfo,
  CollectionItem,
  LineDetail,
  LinePoint,
  RoadSections,
  StationInfo,
  StationStopState,
} from '@/api/lineRecords';
import type { Numeric } from '@/api/numeric';
import { EMPTY_LINE_CROWDING, type LineCrowding } from '@/transit/crowding/crowding';
import type { LineDirection } from '@/transit/records/lineUuid';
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
  /** The last call for them has failed. */
  hasFailed: boolean;
}

/** What is known of the line itself. */
export interface LineState {
  /** The direction on view. */
  lineDirection: LineDirection;
  /** Missing until the first load. */
  lineDetail?: LineDetail;
  /** The line's stations with what else serves them. */
  stationList: StationInfo[];
  linePoint: LinePoint[];
  /** The focus station: the one whose arrivals show. */
  stationInfo?: StationInfo;
  /** Where the rider gets off. */
  offStation?: StationInfo;
  /** A line is there, and no other direction of it is under way. */
  buttonIsOK: boolean;
  canReversing: boolean;
  /** The newest notice. */
  lineMsg: string;
  lineAllHasStop: StationStopState[];
  /** What makes the line a favourite of the rider. */
  findIsCollection?: CollectionItem;
  /** The last load has ended without a station. */
  hasFailed: boolean;
}

export const noVehicles: VehicleState = {
  busInfoList: [],
  seenFrom: undefined,
  busPosition: [],
  roadsArr: [],
  crowding: EMPTY_LINE_CROWDING,
  tripIds: [],
  hasFailed: false,
};

export const noLine: LineState = {
  lineDirection: '0',
  stationList: [],
  linePoint: [],
  buttonIsOK: false,
  canReversing: true,
  lineMsg: '',
  lineAllHasStop: [],
  hasFailed: false,
};
