import { myConfig } from '@/app/config';

import { service } from './endpoint';
import type {
  LineDescription,
  LineDetail,
  LineGroup,
  LineKey,
  LineNotice,
  LinePoint,
  LineSummary,
  LineVehicles,
  MetroDirection,
  MetroLine,
  NearbyStation,
  StationLines,
  StationNote,
  StationStopState,
  VehicleKindList,
  VehicleLoad,
} from './lineRecords';
import type { Numeric } from './numeric';
import { silent } from './request';
import type { SafetyTransfer, TripAnswer, TripRequest, TripSegment } from './tripRecords';

/** The service's name stands twice in its addresses. */
const nextbus = service(`${myConfig.request.baseUrl4}/nextbus`);

const quiet = { quiet: true };

interface Line {
  lineUuid: string;
}

/** A line's id or number, and its direction "0" or "1". */
interface Direction {
  lineId: string;
  upDownType: string;
}

// Stations around a point, and what serves them

interface Near {
  lon: Numeric;
  lat: Numeric;
  /** Metres. */
  radius: string;
  ctype: 'gcj02';
}

/** Only the stations of one line. */
type NearOnLine = Near & { line_id?: string; upDownType?: string };

interface Stations {
  stations?: NearbyStation[] | null;
}

/** Where cards are sold and charged. */
interface CardPoints {
  ykts?: { yktName: string; gCJ02Lat: Numeric; gCJ02Lng: Numeric }[] | null;
}

export const getNearLineByQuery = nextbus<NearOnLine, Stations & CardPoints>(
  '/v2/getNearLineByQuery',
  silent,
);
export const getNearLineByQueryNew = nextbus<Near, Stations>('/v2/getNearLineByQueryNew');
/** `lineUuids` are joined by commas. */
export const getNearLineByQueryList = nextbus<
  Near & { lineUuids: string; timeinterval: number },
  (LineSummary & Stations)[]
>('/v2/getNearLineByQueryList');
/** `chzhids` are station ids, joined by commas; the answer keeps their order. */
export const getNearTransitionInfo = nextbus<
  { chzhids: string; statUuid?: string },
  { retList?: StationLines[] | null }
>('/v2/getNearTransitionInfo', silent);

// Vehicles

/** The station whose arrivals are asked for. */
export type LineStation = LineKey & { statSeq: Numeric };

/** `lineStatIds` holds "lineUuid,statSeq" for each line, joined by ";". */
export const getLineInfoByIds = nextbus<
  { lineStatIds: string },
  Record<string, Line & LineVehicles>
>('/v2/getLineInfoByIds', silent);
export const getLineInfoById = nextbus<LineStation, LineVehicles>('/v2/getLineInfoById', quiet);
export const getBusCrowded = nextbus<Line, VehicleLoad | VehicleLoad[]>('/v2/getBusCrowded', quiet);
/** Departures as times of day. */
export const getBusTimePlan = nextbus<Line, { timePlans?: string[] | null }[]>(
  '/v2/getBusTimePlan',
);
/** Vehicle number → name of the scheme that it runs. */
export const getBusTypeByUuid = nextbus<Line, Record<string, string>>('/v2/getBusTypeByUuid');
export const getBusNoList = nextbus<void, VehicleKindList>('/v2/getBusNoList');

// One line

/** Without a direction the service takes the first. */
type LineOfAnyWay = Pick<Direction, 'lineId'> & Partial<Direction>;
type RouteOf = Line & Partial<Direction> & { show: '0'; compress: '0' };

/** A point of a route or a stop. Special lines may give its position under other names. */
export interface RoutePlace extends Partial<Record<Coordinate, Numeric | null>> {
  stationName?: string | null;
}

type Coordinate =
  | `${'gCJ02' | 'GCJ02'}${'Lng' | 'Lat'}`
  | ('longitude' | 'latitude' | 'originalLon' | 'originalLat');

export interface Route<Point = RoutePlace> {
  linePoint?: Point[] | null;
  /** The stops in their order: in the first list, or else in the second. */
  lineStationXx?: RoutePlace[] | null;
  lineStationPoint?: RoutePlace[] | null;
}

export const getLineSiteInfoByLineId = nextbus<Line | LineOfAnyWay, LineDetail>(
  '/v2/getLineSiteInfoByLineId',
  quiet,
);
export const getLinePointInfoByLineId = nextbus<RouteOf, Route<LinePoint>>(
  '/v2/getLinePointInfoByLineId',
);
export const getLinePointInfoByLineIdNew = nextbus<RouteOf, Route<LinePoint>>(
  '/v2/getLinePointInfoByLineIdNew',
);
/** `lineUuids` holds "number_direction" for each line, joined by commas. */
export const getLineInfoByUuid = nextbus<{ lineUuids: string }, LineSummary[]>(
  '/v2/getLineInfoByUuid',
);
export const getLineOriginalInfo = nextbus<Line & { s2eNum: string }, LineDescription>(
  '/v2/getLineOriginalInfo',
);
export const getOverview = nextbus<Line, { content?: string | null }>('/v2/getOverview');
export const getLineMessage = nextbus<{ lineId: string }, LineNotice[]>('/v2/getLineMessage');
export const getNewLineMessage = nextbus<{ lineId: string }, LineNotice>('/v2/getNewLineMessage');
export const getLineSiteState = nextbus<Direction, StationStopState[]>('/v2/getLineSiteState');
export const getLineSiteNotes = nextbus<Line | Direction, StationNote[]>('/v2/getLineSiteNotes');

// Lists of lines, and searches

type NamedLine = { lineName: string };

export const getLineDiscount = nextbus<void, NamedLine[]>('/v1/getLineDiscount', quiet);
export const getLineSingleDir = nextbus<void, (NamedLine & Partial<Line>)[]>(
  '/v2/getLineSingleDir',
);
export const getLineOutage = nextbus<void, Line[]>('/v2/getLineOutage');
export const getSideBar = nextbus<void, LineGroup[]>('/v2/getSideBar', quiet);
/** The lines are JSON texts. */
export const getLineSideBar = nextbus<LineGroup, { lineStatInfo?: Record<string, string> | null }>(
  '/v2/getLineSideBar',
  quiet,
);
/** Type 0 finds lines, as JSON texts; type 1 finds stations: name → id. */
export const searchLineAndStatInfo = nextbus<
  { name: string; type: 0 | 1 },
  { lineStatInfo?: Record<string, string> | null }
>('/v2/searchLineAndStatInfo', quiet);
/** Names of places. */
export const getSearchRoad = nextbus<{ name: string }, string[]>('/v2/getSearchRoad');
export const getSubwayLineList = nextbus<void, MetroLine[]>('/v2/getSubwayLineList');
export const getSubwayStationV2 = nextbus<{ subwayId: Numeric }, MetroDirection[]>(
  '/v2/getSubwayStationV2',
);

// Trips

export const searchBusTransfer = nextbus<TripRequest, TripAnswer>('/v2/searchBusTransfer');
/** `pointParam` holds "lineId@startPlaceSeq@attainPlaceSeq" for each ride, joined by ";". */
export const getBusTransferLinePoint = nextbus<
  { pointParam: string },
  { linePointGpsVos?: TripSegment[] | null }
>('/v2/getBusTransferLinePoint');
export const querySafetyLineTransfer = nextbus<void, SafetyTransfer[]>(
  '/v2/querySafetyLineTransfer',
);
