import type { Numeric } from './numeric';

/** GCJ-02 degrees. */
export interface LinePoint {
  gCJ02Lat: Numeric;
  gCJ02Lng: Numeric;
  /** Only on the points at which stations lie. */
  index?: number | null;
}

/** One station of a line. */
export interface StationInfo {
  statName?: string | null;
  /** Place on the line, from 1. */
  statSeq: Numeric;
  statZhpid: string;
  stationId: string;
  gCJ02Lat: Numeric;
  gCJ02Lng: Numeric;
  /** Drawn larger than its neighbours. */
  current?: boolean | null;

  // What the app adds from other answers
  details?: StationNote | null;
  lineList?: TransferLine[] | null;
  mtroeList?: MetroTransfer[] | null;
}

/** One direction of a line. */
export interface LineDetail {
  /** The line's id, "_" and the direction "0" or "1". */
  lineUuid: string;
  /** The line's number, as riders know it. */
  s2eNum?: string | null;
  /** First and last stop, joined by "-", perhaps in brackets. */
  s2eName?: string | null;
  stName?: string | null;
  etName?: string | null;
  /** The same, as screens show them: set by the app. */
  startName?: string | null;
  endName?: string | null;
  lineName?: string | null;
  /** First and last departure of the day. */
  lineStart?: string | null;
  lineEnd?: string | null;
  price?: Numeric | null;
  statList?: StationInfo[] | null;
}

/** What one direction of a line is asked for by: its id, or its number where its record has none. */
export type LineKey =
  | { lineUuid: string; lineNum?: undefined; upDownType?: undefined }
  | { lineUuid?: undefined; lineNum: string; upDownType: string };

/** One vehicle of a real-time answer. */
export interface BusInfo {
  /** The vehicle's number. */
  busGps: string;
  /** Sequence of the station that it heads to or stands at, and that station's name. */
  lineWstationN: Numeric;
  v_line_wstation?: string | null;
  statName?: string | null;
  /** Metres to the asked station. */
  busSemeter: Numeric;
  /** Seconds to the asked station. */
  busTime: Numeric;
  /** Metres to the station that it heads to. */
  busMeter?: Numeric | null;
  gCJ02Lat: Numeric;
  gCJ02Lng: Numeric;
  busCal?: string | null;
  busGpsxy?: string | null;
  /** "0" with air conditioning. */
  busNoaircond?: string | null;
  /** Set where a wheelchair can get in. */
  wheelchair?: Numeric | null;
}

/** Kind of vehicle → its vehicles' numbers, joined by commas. */
export type VehicleKindList = Record<string, { busNo?: string | null } | undefined>;

/** How full the road is on one part of the stretch between two stations. */
export interface RoadSegment {
  /** Sequence of the station where the stretch begins. */
  seq: Numeric;
  /** The part's share of the stretch, up to 1. */
  distancePercent: Numeric;
  /** 1 free to 4 jammed. */
  level: Numeric;
}

/** One list for each stretch between two stations, or a record of such lists. */
export type RoadSections = RoadSegment[][] | Record<string, RoadSegment[]>;

/** A line's vehicles, seen from one of its stations. */
export interface LineVehicles {
  /** Not yet there, nearest first. */
  busListBefore?: BusInfo[] | null;
  busListAfter?: BusInfo[] | null;
  roads?: RoadSections | null;
}

/** How full a vehicle is. */
export interface VehicleLoad {
  vehicleCode: Numeric;
  /** Percent. */
  passengerLoadRate?: Numeric | null;
}

/** A station near a point. */
export interface NearbyStation {
  stationName?: string | null;
  stationZhpid: Numeric;
  /** Metres from the point. */
  stationDist?: Numeric | null;
  gCJ02Lat: Numeric;
  gCJ02Lng: Numeric;
  /** Where one line was asked for: the station's place on it. */
  statSeq?: Numeric | null;
  transitionLine?: { lineUuid: string; s2eNum: string; statSeq: Numeric }[] | null;
  /** The station of the same name in the other direction. */
  brotherStaId?: Numeric | null;
}

/** One of the bus lines that serve a station. */
export interface TransferLine {
  lineUuid: string;
  lineId: string;
  lineNum?: string | null;
  s2eNum?: string | null;
  /** The station's place on this line. */
  statSequ: Numeric;
  stName?: string | null;
  etName?: string | null;
  lineStart?: string | null;
  lineEnd?: string | null;
  ladder?: Numeric | null;
}

/** One of the metro lines at a station. */
export interface MetroTransfer {
  /** The line's name, as in "地铁1号线". */
  lineNum?: string | null;
}

/** What serves a station. */
export interface StationLines {
  stationId: Numeric;
  lineList?: TransferLine[] | null;
  mtroeList?: MetroTransfer[] | null;
  latitudeGc?: Numeric | null;
  longitudeGc?: Numeric | null;
}

/** What a search or the favourites say of a line. */
export interface LineSummary {
  lineUuid: string;
  s2eName?: string | null;
  /** First and last departure, joined by "-". */
  workTime?: string | null;
}

/** What the line's own page adds to it. */
export interface LineDescription {
  lineMeter?: Numeric | null;
  ticketTypeName?: string | null;
  price?: Numeric | null;
  lineStart?: string | null;
  lineEnd?: string | null;
  startName?: string | null;
  endName?: string | null;
}

/** A line that the rider keeps as a favourite; either direction stands for both. */
export interface CollectionItem {
  objKind: string;
  objId: string;
  lineUuid?: string | null;
  /** The line's number, as riders know it. */
  objName?: string | null;
}

/** A remark on one station, which counts only where its name and place agree with the line's. */
export interface StationNote {
  statSeq: Numeric;
  stationName?: string | null;
  title?: string | null;
  /** 1 a remark, 2 the station is not served. */
  showType: Numeric;
}

/** State 2: the station is not served for now. */
export interface StationStopState {
  siteName?: string | null;
  state: Numeric;
}

export interface LineNotice {
  content?: string | null;
  startPushTime?: string | null;
  applyTime?: string | null;
}

/** One group of the line catalogue, sent back whole to ask for its lines. */
export interface LineGroup {
  lineNum?: Numeric | null;
  children?: ListedLine[] | null;
}

/** A line as the catalogue and the search list it. */
export interface ListedLine extends Pick<LineDetail, 'lineUuid' | 's2eName'> {
  s2eNum?: Numeric | null;
}

export interface MetroLine {
  id: Numeric;
  name?: string | null;
  subway_line_name?: string | null;
}

export interface MetroDirection {
  dirName?: string | null;
  subWayList?: MetroStation[] | null;
}

export interface MetroStation {
  stationName?: string | null;
  /** First and last train. */
  firstTime?: string | null;
  lastTime?: string | null;
}
