/*
 * Checks where vehicles are drawn, how they are counted and which one stands for the rest.
 * Vehicles are placed due south of the station, where a degree of latitude is about 111,320
 * metres, so the distance is known beforehand.
 */
import type { StationInfo } from '@/api/lineRecords';

import { noLine, noVehicles, type LineVehicle } from '../session/LineState';

import { stationView } from './stationView';
import { stripVehicles } from './stripVehicles';

/**
 * Coordinates are text here and numbers in the vehicles, since both forms have to work.
 */
const station = { statSeq: 7, gCJ02Lng: '120', gCJ02Lat: '30' } as StationInfo;

/** A vehicle so many metres south of the station. */
const vehicle = (metres: number, more: Partial<LineVehicle> = {}) =>
  ({
    busGps: '0812',
    lineWstationN: '7',
    gCJ02Lng: 120,
    gCJ02Lat: 30 - metres / 111_320,
    ...more,
  }) as LineVehicle;

/**
 * The mark of one ordinary vehicle; the rows change what differs.
 */
const bus = { picture: 'bus_car', isShortTurn: false, count: 1 };

// At 150 metres a vehicle is past the 120 for drawing but within the 200 for counting: it is drawn
// before the stop with count 0, and no number shows.
test.each<[string, LineVehicle[], object]>([
  ['two at the stop', [vehicle(50), vehicle(50)], { atStop: { ...bus, count: 2 } }],
  ['one before it, but counted there', [vehicle(150)], { before: { ...bus, count: 0 } }],
  ['one here, one that comes', [vehicle(90), vehicle(300)], { atStop: bus, before: bus }],
  ['one that heads elsewhere', [vehicle(50, { lineWstationN: 8 })], {}],
  [
    'one of both special kinds',
    [vehicle(50, { isRazOdeBus: true, isDoubleBus: true })],
    { atStop: { ...bus, picture: 'razode_car' } },
  ],
  [
    'a double-decker',
    [vehicle(500, { isDoubleBus: true })],
    { before: { ...bus, picture: 'double_car' } },
  ],
  [
    'one that turns early, under another',
    [vehicle(50, { busGps: '9' }), vehicle(50)],
    { atStop: { ...bus, isShortTurn: true, count: 2 } },
  ],
])('%s', (_, vehicles, expected) => {
  // toEqual takes an undefined mark as a missing one, so {} means that nothing is drawn.
  expect(stripVehicles(station, vehicles, ['9'])).toEqual(expected);
});

test('where a line calls twice at one name, the vehicle comes to the station that it heads to', () => {
  // Two stations share the name and differ in statSeq; the vehicle carries the name and the number
  // 7.
  const marked = [7, 12].map((statSeq) => {
    const named = { ...station, statSeq, statName: '火车站' };
    const busInfoList = [vehicle(300, { v_line_wstation: '火车站' })];
    return stationView(named, noLine, { ...noVehicles, busInfoList }).isNextStop;
  });
  expect(marked).toEqual([true, false]);
});
