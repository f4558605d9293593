/** @jest-environment jsdom */
import type { PathPoint } from '@/transit/records/path';

import { openTestPage } from '../../../../gateway/mapscript/openTestPage';
import type { AiBusMapCommand, AiBusMapOptions, AiBusMapStop } from '../../AiBusMapV2';

import './aiBusMap';
import { areNamedAt, vehicleMarker } from './aiBusMarkers';
import { labelSides } from './labelSides';

// Names are drawn by a timer after the stops, so the tests move the clock themselves.
jest.useFakeTimers();
const page = openTestPage<AiBusMapCommand>();
const choose = (options: AiBusMapOptions) => Object.assign(window.pageSettings, { options });
// One page serves all the tests, so each starts with default options and a cleared map.
beforeEach(() => {
  choose({});
  page.send({ action: 'clear_map', data: {} });
});

/**
 * East and north count thousandths of a degree from 120, 30: stop(20, 0) lies at 120.02, 30.
 */
const stop = (east: number, north: number, more?: Partial<AiBusMapStop>): AiBusMapStop => ({
  lng: 120 + east / 1000,
  lat: 30 + north / 1000,
  ...more,
});
/**
 * Five stops give four markers, as the one with an empty longitude is left out. The third has a
 * place but no name.
 */
const line = [
  stop(0, 0, { type: 'start', stationName: '东站' }),
  stop(20, 0, { statName: '<b>南街</b>' }),
  stop(40, 0),
  stop(50, 0, { stationName: '无处', lng: '' }),
  stop(60, 0, { type: 'end', stationName: '码头' }),
];
const path: PathPoint[] = [
  [120, 30],
  [120, 29.99],
  [120.01, 29.99],
];
const pictures = () =>
  Array.from(document.querySelectorAll<HTMLImageElement>('.amap-marker img')).map(({ src }) =>
    src.replace(/.*\/|\.png/g, ''),
  );

test('only the stops between the ends are named, and a name stays text', () => {
  page.send({ action: 'set_stations', data: line });
  jest.advanceTimersByTime(300);
  // The ends get no side from labelSides, so their names are not drawn as text.
  expect(page.markers().map(({ textContent }) => textContent)).toEqual(['', '<b>南街</b>', '', '']);
  page.markers()[1]!.click();
  expect(page.told.at(-1)).toEqual({ action: 'clickMarker', data: line[1] });
});

// The zoom control outranks showLabel: the first row turns labels off, yet zoom 14 names the
// stops.
test.each([
  [{ enableZoomControl: true, showLabel: false }, [false, true]],
  [{ showLabel: false }, [false, false]],
  [{}, [true, true]],
])('with %j names show below and at zoom 14: %j', (options, named) => {
  choose(options);
  expect([13.9, 14].map(areNamedAt)).toEqual(named);
});

// Three thousandths of a degree is near enough to part two names, twenty is not.
test.each([
  ['far apart', [stop(0, 0), stop(20, 0)], ['right', 'right']],
  ['side by side', [stop(0, 0), stop(3, 1)], ['top', 'bottom']],
  ['above each other', [stop(0, 0), stop(1, 3)], ['left', 'right']],
  ['beside an end', [stop(0, 0, { type: 'start' }), stop(3, 1)], [undefined, 'right']],
])('names of stops %s', (_, stops, sides) => expect(labelSides(stops)).toEqual(sides));

// The first leg of the path runs south, so the upward picture turns by 180 degrees. The second
// vehicle is nearest to the path's last point and has nothing to head for.
test.each([
  ['on the nearest point, heading on', [120.001, 29.999], [120, 30], 180],
  ['at its own place near the end', [120.011, 29.991], [120.011, 29.991], 90],
])('a vehicle stands %s', (_, [gCJ02Lng, gCJ02Lat], position, turn) => {
  const marker = vehicleMarker({ gCJ02Lng, gCJ02Lat }, path, 0);
  expect(marker?.position).toEqual(position);
  expect(marker?.content.html).toContain(`rotate(${turn}deg)`);
});

test('each way has its own vehicles; a planned line is grey; clearing takes everything', () => {
  choose({ operate: 0 });
  const data = [{ gCJ02Lng: '120', gCJ02Lat: '30' }];
  page.send({ action: 'bus_maker', data, lineArr: path });
  page.send({ action: 'bus_maker_down', data, lineArr: path });
  // The rider's second place replaces the first, so one picture of it is left.
  page.send({ action: 'set_center', data: stop(0, 0) });
  page.send({ action: 'add_location_marker', data: stop(1, 1) });
  expect(pictures()).toEqual(['tuceng817_gray', 'tuceng817_gray', 'my_l_gray']);
  page.send({ action: 'bus_maker', data: [], lineArr: path });
  expect(pictures()).toEqual(['tuceng817_gray', 'my_l_gray']);
  // The map is cleared before the names' timer runs out, which must then find no stops to draw.
  page.send({ action: 'set_stations', data: line });
  page.send({ action: 'clear_map', data: {} });
  jest.advanceTimersByTime(300);
  expect(pictures()).toEqual([]);
});
