import type { BusInfo, StationInfo } from '@/api/lineRecords';
import { sameCode } from '@/api/numeric';
import type { MapPoint, MapVehicleItem } from '@/maps/MapMessage';
import { buildRoadCrowdingOverlay, lineDrawing } from '@/maps/roadCrowding';
import { type PathPoint, stationSections, toPath } from '@/transit/records/path';

import type { BusMapCommand } from '../maps/BusMap';
import type { TripMapCommand } from '../maps/RouteDetailBottomMap';

import type { LineState, VehicleState } from './LineState';

const placeOf = ({ gCJ02Lng, gCJ02Lat }: StationInfo) => ({ lng: gCJ02Lng, lat: gCJ02Lat });

const pointOf = (station: StationInfo): MapPoint => ({
  ...placeOf(station),
  name: station.statName,
});

/** `mapZoom`: the closer the map, the more stations it names. */
export const stationsCommand = (
  { lineDetail, stationInfo }: Pick<LineState, 'lineDetail' | 'stationInfo'>,
  mapZoom: number,
): BusMapCommand => ({
  action: 'set_stations',
  data: (lineDetail?.statList ?? []).map((station) => ({
    ...station,
    ...placeOf(station),
    isNowStation: sameCode(station.statSeq, stationInfo?.statSeq),
  })),
  name: lineDetail?.s2eNum,
  mapZoom,
});

/** What lies over the line where the road is crowded. */
export const crowdingCommand = ({
  linePoint,
  roadsArr,
}: Pick<LineState, 'linePoint'> & Pick<VehicleState, 'roadsArr'>): BusMapCommand => ({
  action: 'set_crowding',
  data: { oneResult: buildRoadCrowdingOverlay(roadsArr, stationSections(linePoint)) },
});

/** The line's path, and over it the roads that are crowded. */
export const lineCommands = (
  { linePoint }: LineState,
  { roadsArr }: VehicleState,
  isOnceLoad: boolean,
): BusMapCommand[] => [
  { action: 'set_polyLine', data: { polyLine: lineDrawing([], toPath(linePoint)), isOnceLoad } },
  crowdingCommand({ linePoint, roadsArr }),
];

export const vehiclesCommand = (
  { lineDetail, linePoint }: Pick<LineState, 'lineDetail' | 'linePoint'>,
  data: MapVehicleItem[],
): BusMapCommand => ({
  action: 'bus_maker',
  data,
  name: lineDetail?.stName,
  lineArr: toPath(linePoint),
});

export const centreCommand = (station: StationInfo): BusMapCommand => ({
  action: 'center_current_position',
  data: pointOf(station),
});

export const tripCommand = (start: StationInfo, end: StationInfo): TripMapCommand => ({
  action: 'segment_search',
  data: { start: pointOf(start), end: pointOf(end) },
});

/** The vehicle in the middle; all of the line where nobody knows its place. */
export const vehicleCentre = (busInfo: BusInfo | undefined): BusMapCommand =>
  busInfo?.gCJ02Lat
    ? {
        action: 'center_current_position',
        data: { lat: busInfo.gCJ02Lat, lng: busInfo.gCJ02Lng, name: busInfo.statName ?? '' },
      }
    : { action: 'set_FitView', data: {} };

/** `nearest`: index of the path's point at which the followed vehicle is. */
export const pathCommand = (
  path: PathPoint[],
  nearest: number,
  isOnceLoad: boolean,
): BusMapCommand => ({
  action: 'set_polyLine',
  data: { polyLine: lineDrawing(path.slice(0, nearest + 1), path.slice(nearest + 1)), isOnceLoad },
});
