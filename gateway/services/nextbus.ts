/*
 * Answers requests about stations, lines, vehicles and the metro from the city's plan.
 * `directionOf` turns the line fields of a request into a direction, `stationOf` picks a stop on
 * it where one is asked for, and the helpers of `lineRecords` shape the answer. Vehicles and their
 * loads are worked out from `now`, so nothing is stored here between calls. The table at the end
 * joins these handlers with those for line pages, search, trips and voice.
 */
import type { LinePoint } from '../../src/api/lineRecords';
import { directions, type Direction, type StopOnLine } from '../city/directions';
import { toDegrees } from '../city/places';
import { cardPoints, lines, metroLines, stops } from '../city/plan';
import { vehiclesOn } from '../city/vehicles';
import { oneWayShuttles } from '../driverless/lines';
import { Refusal } from '../refusal';
import type { Call, Service } from '../service';
import { around } from './around';
import { directionOf } from './directionOf';
import { lineDetail, lineSummary, lineVehicles, nearbyStation, stationLines } from './lineRecords';
import { nextbusLine } from './nextbusLine';
import { nextbusSearch } from './nextbusSearch';
import { nextbusTrips } from './nextbusTrips';
import { nextbusVoice } from './nextbusVoice';
import { officerPlan } from './officerPlan';

function stationOf(direction: Direction, seq: unknown): StopOnLine {
  // `seq` counts from 1, so "3" reads `stops[2]`. Zero, a number past the end and text that is no
  // number all find nothing and are refused.
  const station = direction.stops[Number(seq) - 1];
  if (!station) throw new Refusal('3002', '没有这个站点');
  return station;
}

function near({ data }: Call) {
  const { line_id: lineId, upDownType } = data;
  // With a `line_id` only the stops of that direction are candidates; without one, every stop of
  // the city is. The card points are searched in either case.
  const among = lineId ? directionOf({ lineId, upDownType }).stops : stops;
  return {
    stations: around(data, among).map(nearbyStation),
    ykts: around(data, cardPoints).map((point) => ({ yktName: point.name, ...toDegrees(point) })),
  };
}

const stationsById = ({ data }: Call) => ({
  retList: String(data.chzhids)
    .split(',')
    .flatMap((id) => stops.filter((stop) => stop.id === id))
    .map(stationLines),
});

/** The next vehicles of several lines, each at its own station: "12_0,1;8_0,3". */
function arrivals({ data, now }: Call) {
  const asked = String(data.lineStatIds).split(';');
  const records = asked.map((pair) => {
    // "12_0,1" asks for direction 12_0 at its first station. A pair without a comma has no `seq`,
    // and `stationOf` refuses it, which fails the whole request and not just that pair.
    const [lineUuid = '', seq] = pair.split(',');
    const direction = directionOf({ lineUuid });
    const { busListBefore } = lineVehicles(direction, stationOf(direction, seq), now);
    return [pair, { lineUuid, busListBefore }];
  });
  // Keyed by the pair as it was asked, not by the line, so one line asked at two stations keeps
  // both answers.
  return Object.fromEntries(records);
}

function vehiclesAround({ data, now }: Call) {
  const direction = directionOf(data);
  return lineVehicles(direction, stationOf(direction, data.statSeq), now);
}

function route({ data }: Call) {
  const { path, stops: called } = directionOf(data);
  // A path point gets an `index` only where its `at` equals that of a stop exactly; the points
  // between stops have it undefined.
  const linePoint: LinePoint[] = path.map((point) => ({
    ...toDegrees(point),
    index: called.find(({ at }) => at === point.at)?.seq,
  }));
  const lineStationPoint = called.map((stop) => ({ ...toDegrees(stop), stationName: stop.name }));
  return { linePoint, lineStationPoint };
}

/** Fuller and emptier in waves, each vehicle in its own. */
const loads = ({ data, now }: Call) =>
  vehiclesOn(directionOf(data), now).map(({ number }) => ({
    vehicleCode: number,
    passengerLoadRate: Math.round(55 + 40 * Math.sin(now / 300_000 + Number(number))),
  }));

/**
 * The set keeps the order in which the groups first appear among the lines.
 */
const groups = () => [...new Set(lines.map(({ group }) => group))].map((lineNum) => ({ lineNum }));

function groupLines({ data }: Call) {
  // Taking only the `_0` directions lists each line once and not once for each way.
  const inGroup = directions.filter(
    ({ uuid, line }) => line.group === data.lineNum && uuid.endsWith('_0'),
  );
  // Each summary is sent as a JSON text inside the answer, in the same form as the line search
  // gives.
  const texts = inGroup.map((direction) => [
    direction.uuid,
    JSON.stringify(lineSummary(direction)),
  ]);
  return { lineStatInfo: Object.fromEntries(texts) };
}

function metroDirections({ data }: Call) {
  // Both ids are compared as text, so a number and its text form match.
  const names = metroLines.find(({ id }) => String(id) === String(data.subwayId))?.stations ?? [];
  // The copy is needed because `reverse` works in place and would turn round the plan's own list.
  // Each direction is named after the last station of its list.
  return [names, [...names].reverse()].map((stations) => ({
    dirName: `往${stations.at(-1)}`,
    subWayList: stations.map((stationName) => ({
      stationName,
      firstTime: '06:00',
      lastTime: '22:30',
    })),
  }));
}

/**
 * The spread tables come first, so a path that is also written out below would replace theirs.
 */
export const nextbus: Service = {
  ...nextbusLine,
  ...nextbusSearch,
  ...nextbusTrips,
  ...nextbusVoice,
  '/v1/getLineDiscount': () => [{ lineName: '8' }],
  '/v2/getLineSingleDir': () => [
    ...lines.filter(({ isOneWay }) => isOneWay).map(({ number }) => ({ lineName: number })),
    ...oneWayShuttles,
  ],
  '/v2/getLineOutage': () => [{ lineUuid: '8_1' }],
  '/v2/getNearLineByQuery': near,
  '/v2/getNearTransitionInfo': stationsById,
  '/v2/getLineInfoByIds': arrivals,
  '/v2/getSideBar': groups,
  '/v2/getLineSideBar': groupLines,
  '/v2/getSubwayLineList': () =>
    metroLines.map(({ id, name }) => ({ id, name, subway_line_name: name })),
  '/v2/getSubwayStationV2': metroDirections,
  '/v2/getLineSiteInfoByLineId': ({ data }) => lineDetail(directionOf(data)),
  '/v2/getLinePointInfoByLineIdNew': route,
  '/v2/getLinePointInfoByLineId': route,
  '/v2/getLineInfoById': vehiclesAround,
  '/v2/getBusCrowded': loads,
  '/v2/getBusTypeByUuid': () => ({ '0812': '区间方案' }),
  '/v2/querySafetyLineTransfer': officerPlan,
  '/v2/getBusNoList': () => ({ 99: { busNo: '' }, 2: { busNo: '1201' } }),
};
