/*
 * Plays the map's side against `StationMap`: messages go in through `hear`, the commands sent back
 * are collected, and marker queries stay open until a test answers them. The tests are about
 * order: which point is asked around, which answer may still be drawn, and what calls off a
 * planned move.
 */
import type { MapPoint } from '@/maps/MapMessage';

import type { StationMarker } from '../records';

import type { HomeMapCommand } from './HomeMap';
import { StationMap } from './StationMap';

/**
 * `home` is the last position and `rider` the new fix; they differ so that a sent point shows
 * where it came from.
 */
const home = { lng: 120, lat: 30 };
const rider = { lng: 120.5, lat: 30.5 };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Moves no time, but lets promises that are due settle.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);

function open(found?: MapPoint) {
  const sent: HomeMapCommand[] = [];
  // Keeps the resolver of each query, so that a test can answer them in any order.
  const queries: { around: MapPoint; answer: (markers?: StationMarker[]) => void }[] = [];
  const calls = {
    findMarkers: (around: MapPoint) =>
      new Promise<StationMarker[] | undefined>((answer) => queries.push({ around, answer })),
    lastPosition: async () => home,
    riderPosition: async () => found,
  };
  const map = { current: { postMessage: (command: HomeMapCommand) => void sent.push(command) } };
  const stations = new StationMap(map, calls, { before: 500, after: 0 });
  const moveTo = (data: string) => stations.hear({ action: 'mapMoveend', data });
  return { stations, sent, queries, moveTo };
}

test.each([
  [
    { lng: '120.1', lat: '30.1' },
    { lng: '120.1', lat: '30.1' },
  ],
  [{ lng: '', lat: '' }, home],
  [{}, home],
])('opened at %j it begins at %j', async (place, point) => {
  // A fix is on offer, yet opening with empty or missing coordinates takes the last position.
  const { stations, sent, queries } = open(rider);
  await stations.open(place);
  expect(queries.map(({ around }) => around)).toEqual([point]);
  expect(sent).toEqual([{ action: 'add_current_position_marker', data: point }]);
});

test('only the newest stations are drawn, and a failure leaves those on the map', async () => {
  const { sent, queries, moveTo } = open(rider);
  moveTo('120.1,30.1');
  moveTo('120.2,30.2');
  moveTo('120.3,30.3');
  expect(queries.at(-1)!.around).toEqual({ lng: '120.3', lat: '30.3' });
  // The third query is the newest, so its empty list is drawn. The two older answers come after
  // it, one with a station and one failed, and send nothing.
  queries[2]!.answer([]);
  queries[0]!.answer([{ type: '1', name: 'A', ...home }]);
  queries[1]!.answer(undefined);
  await settle();
  expect(sent).toEqual([{ action: 'set_stations', data: [] }]);
});

test('the map moves to the rider a moment after they were found', async () => {
  const { stations, sent, queries } = open(rider);
  void stations.locate();
  // The stations around the rider are asked for at once; the move alone waits for the full 500 ms
  // of `before`.
  await jest.advanceTimersByTimeAsync(499);
  expect(queries.map(({ around }) => around)).toEqual([rider]);
  expect(sent).toEqual([]);
  await jest.advanceTimersByTimeAsync(1);
  expect(sent).toEqual([{ action: 'add_current_position_marker', data: rider }]);
});

test.each<[string, (opened: ReturnType<typeof open>) => void]>([
  ['the rider moves the map', ({ moveTo }) => moveTo('120.1,30.1')],
  ['the rider begins to drag', ({ stations }) => stations.hear({ action: 'mapDragstart' })],
  ['the screen closes', ({ stations }) => stations.close()],
])('the map stays where it is when %s meanwhile', async (_, happen) => {
  const opened = open(rider);
  const locating = opened.stations.locate();
  // Lets the fix arrive first, so that the interruption falls into the pause before the move.
  await settle();
  happen(opened);
  await jest.advanceTimersByTimeAsync(500);
  await locating;
  expect(opened.sent).toEqual([]);
});

test('the map goes to a station with its lines, unless the rider goes elsewhere before', async () => {
  const { stations, sent, moveTo } = open(rider);
  const station = { lng: 120.2, lat: 30.2 };
  // Of three calls this one moves the map: the second has no lines, and during the third the map
  // is moved before its promise is awaited.
  await stations.follow(station, Promise.resolve(true));
  await stations.follow(home, Promise.resolve(false));
  const late = stations.follow(home, Promise.resolve(true));
  moveTo('120.1,30.1');
  await late;
  expect(sent).toEqual([{ action: 'add_current_position_marker', data: station }]);
});

test('without a fix nothing happens', async () => {
  const { stations, sent, queries } = open();
  // The clock stands still here, so `locate` has to end without waiting for a pause when there is
  // no fix.
  await stations.locate();
  expect([...sent, ...queries]).toEqual([]);
});
