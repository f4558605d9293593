import type { MapPolylineSpec, MapStationItem, MapVehicleItem } from '../src/maps/MapMessage';
import { lineDrawing } from '../src/maps/roadCrowding';
import type { PathPoint } from '../src/transit/records/path';

const STATIONS = 60;
const VEHICLES = 40;
/** Points of the path from one station to the next. */
const POINTS = 20;

/** Up and down through the city, six stations to each street. */
const lineArr = Array.from({ length: STATIONS * POINTS }, (_, index): PathPoint => {
  const street = Math.floor(index / (6 * POINTS));
  const along = (index % (6 * POINTS)) / (6 * POINTS);
  return [119.985 + street * 0.0035, 29.99 + 0.02 * (street % 2 ? 1 - along : along)];
});

const placeOf = (index: number) => {
  const [lng, lat] = lineArr[index % lineArr.length]!;
  return { lng, lat };
};

const stations = Array.from({ length: STATIONS }, (_, index): MapStationItem => ({
  ...placeOf(index * POINTS),
  statName: `第${index + 1}站公交站`,
  statSeq: index + 1,
  isNowStation: index === 30,
}));

export const busyLine: {
  centre: { lng: number; lat: number };
  drawing: MapPolylineSpec[];
  stations: MapStationItem[];
  lineArr: PathPoint[];
} = {
  centre: { lng: 120, lat: 30 },
  drawing: lineDrawing(lineArr.slice(0, 300), lineArr.slice(300)),
  stations,
  lineArr,
};

/** The vehicles after some time in which so many of them have moved. */
export const vehiclesAfter = (seconds: number, moving: number): MapVehicleItem[] =>
  Array.from({ length: VEHICLES }, (_, index) => {
    const at = (index * 29 + (index < moving ? seconds / 4 : 0)) % lineArr.length;
    const { lng, lat } = placeOf(at);
    return {
      busGps: String(1000 + index),
      lineWstationN: Math.ceil(at / POINTS) + 1,
      busSemeter: 0,
      busTime: 0,
      busMeter: 100,
      gCJ02Lng: lng,
      gCJ02Lat: lat,
      isNowBus: true,
    };
  });
