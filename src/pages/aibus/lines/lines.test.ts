/*
 * Checks the pure rules behind the line screens: listing and turning, hours and card texts, the
 * next departure, and the placing of vehicles on a strip. The cases sit on the borders where a
 * rule changes its answer, such as a departure at this very minute or a vehicle exactly 120 metres
 * away.
 */
import type { DriverlessStop, DriverlessVehicle } from '@/api/driverlessRecords';

import { canTurn, isListed, oppositeOf } from './lineRecords';
import { hoursOf, listTexts, mapTexts, switcherTexts } from './lineTexts';
import { placed } from './mapCommands';
import { nextDeparture } from './nextDeparture';
import { firstBusyStop, vehiclesAt } from './stripVehicles';

test('a line with two directions is listed once, and turns unless it is known as one-way', () => {
  // Type and direction come as text and as numbers, and both forms have to match.
  const kinds = [
    ['1', '0'],
    [1, 1],
    [2, 1],
  ];
  expect(
    kinds.map(([lineType, lineDir]) => isListed({ lineUuid: 'X_0', lineType, lineDir })),
  ).toEqual([true, false, true]);
  // Only direction 0 turns to 1; any other, such as 2, turns to 0.
  expect(['X_0', 'X_1', 'X_2'].map(oppositeOf)).toEqual(['X_1', 'X_0', 'X_0']);
  const line = { lineUuid: 'X_0', lineType: 1 };
  expect(canTurn(line, undefined, [{ lineName: '7' }])).toBe(true);
  // The number is missing on the line and is taken from the basic record; the next case matches by
  // id instead.
  expect(canTurn(line, { s2eNum: '7' }, [{ lineName: '7' }])).toBe(false);
  expect(canTurn(line, undefined, [{ lineName: '7', lineUuid: 'X_0' }])).toBe(false);
});

test.each([
  [{ lineStart: '08:00', lineEnd: '17:00', workTime: '6:30-21:00' }, '08:00-17:00'],
  [{ lineStart: '08:00', workTime: '每天 6:30 ~ 21:00' }, '6:30-21:00'],
  [{ workTime: '节假日 运营' }, '节假日运营'],
  [{}, '07:00-22:00'],
])('the hours of %j read %s', (line, hours) => expect(hoursOf(line)).toBe(hours));

test('each card words a line in its own way', () => {
  // `line_name` and `line_meter` are read by the list alone. So the switcher falls back to 'Z1'
  // without a length, and the map shows 30 kilometres instead of 4.
  const line = { lineUuid: 'X_0', operate: 1, s2eNum: 'Z1', line_name: 'A(甲-乙)', line_meter: 4 };
  const statList = [{ statName: '甲' }, { statName: '乙' }] as DriverlessStop[];
  // '环线' has no hyphen, so the ends come from the stops.
  expect(listTexts({ ...line, statList, s2eName: '环线' })).toEqual({
    name: 'A',
    hours: '07:00-22:00 | 全程4公里·约30分钟',
    start: '甲',
    end: '乙',
  });
  expect(switcherTexts(line)).toEqual({ name: 'Z1', hours: '运营时间: 07:00-22:00' });
  expect(mapTexts(line, { lineName: 'B(丙-丁)', s2eName: '丙-丁' }, true)).toEqual({
    name: 'B',
    hours: '运营时间：07:00-22:00   |   全程30公里·约30分钟',
    start: '丙',
    end: '丁',
  });
});

test.each([
  [15, 7, '2026-03-15 08:00:00'],
  [15, 8, '2026-03-15 09:00:00'],
  [15, 9, ''],
  [14, 7, undefined],
])('on March %d at %d the next departure is %j', (day, hour, next) => {
  // The later departure stands first, so taking the first one ahead would fail at 7. At 8 the
  // 08:00 bus no longer counts, as a departure must lie after now.
  const routeResps = ['09', '08'].map((id) => ({ id, beginTime: `2026-03-15 ${id}:00:00` }));
  const now = new Date(2026, 2, day, hour).getTime();
  expect(nextDeparture([{ dateStr: '2026-03-15', routeResps }], now)).toBe(next);
});

describe('vehicles on a strip', () => {
  const stop = (statSeq: number) => ({ statSeq, stationNo: '', longitudeGc: 120, latitudeGc: 30 });
  // Moves the bus north by the given metres, with about 111,319.5 metres to a degree of latitude.
  const bus = (lineWstationN: number, metres: number) =>
    placed({
      lineWstationN,
      longitudeGc: 120,
      latitudeGc: 30 + metres / 111_319.5,
    } as DriverlessVehicle);
  // With five stops in the down half, stop 6 counts as 6 - 5 + 1 = 2 there and finds the bus at
  // 120 metres, which is not yet at the stop; 119 is.
  const vehicles = { up: [bus(5, 119), bus(6, 0)], down: [bus(1, 0), bus(2, 120)] };

  test.each([
    [5, 5, [true]],
    [5, 6, [false]],
    [5, 1, []],
    [0, 6, [true]],
  ])('with %d stops in the down half, stop %d has %j', (downStops, seq, atStop) =>
    expect(vehiclesAt(stop(seq), { ...vehicles, downStops }).map((one) => one.isAtStop)).toEqual(
      atStop,
    ),
  );

  // Stop 1 has its bus 250 metres away, too far, so stop 2 at place 1 wins, although the bus at
  // stop 3 is nearer and listed first.
  test('the strip goes to the first stop with one under 200 m away', () =>
    expect(firstBusyStop([1, 2, 3].map(stop), [bus(3, 0), bus(1, 250), bus(2, 150)])).toBe(1));
});
