/*
 * Calls three helpers directly with hand-made records and compares their plain results: the text
 * on stops and distance, the next departure, and the choice of the followed vehicle. Records hold
 * only the fields that a case needs, so each row shows what its result depends on.
 */
import dayjs from 'dayjs';

import type { BusInfo, StationInfo } from '@/api/lineRecords';

import { nextDeparture } from './approaching/nextDeparture';
import { followVehicle } from './follow/followVehicle';
import { vehicleTexts } from './vehicleTexts';

const bus = (fields: Partial<BusInfo>) => fields as BusInfo;

// With the rider at stop 5, a vehicle at '2' is 3 stops away, and one at 7 has passed and shows 0,
// not -2. 999 stays in metres, 1000 is the first value told in kilometres, and a missing distance
// counts as 0.
test.each<[Partial<BusInfo>, string]>([
  [{ lineWstationN: '2', busSemeter: 350 }, '3站 / 350m'],
  [{ lineWstationN: 5, busSemeter: '999' }, '0站 / 999m'],
  [{ lineWstationN: 4, busSemeter: 1000 }, '1站 / 1.00km'],
  [{ lineWstationN: 7, busSemeter: 1234 }, '0站 / 1.23km'],
  [{ lineWstationN: 4 }, '1站 / 0m'],
])('a vehicle at %j is %s from the fifth station', (fields, way) => {
  expect(vehicleTexts(bus(fields), { statSeq: 5 } as StationInfo).way).toBe(way);
});

describe('the next departure', () => {
  const at = (time: string) => dayjs(`2025-03-04 ${time}`).valueOf();
  const next = (now: string, ...plans: (string[] | undefined)[]) =>
    nextDeparture(
      plans.map((timePlans) => ({ timePlans })),
      '2025-03-04 ',
      at(now),
    );

  // A departure is told as a window of five minutes, which may cross midnight. One at exactly the
  // present minute is over, while 08:00:30 is still to come at 08:00. Entries that are no time are
  // passed over.
  test.each([
    ['the first one still to come', next('21:00', ['06:00', '22:00']), '22:00 ~ 22:05'],
    [
      'the first in the list, not in time',
      next('08:00', undefined, ['23:58', '09:00']),
      '23:58 ~ 00:03',
    ],
    ['one told with seconds', next('08:00', [], ['later', '08:00:30']), '08:00 ~ 08:05'],
    ['none after the last', next('22:00', ['06:00', '22:00']), undefined],
  ])('is %s', (_, found, expected) => expect(found).toBe(expected));
});

describe('the followed vehicle', () => {
  // `one` is the vehicle followed before each answer. Once it is gone, the first still coming wins
  // over those that have passed; only without any coming is the last of the passed taken.
  const [one, two, three] = ['1', '2', '3'].map((busGps) => bus({ busGps }));
  test.each([
    ['stays while it comes nearer', { busListBefore: [two, one] }, one, false],
    [
      'stays when it has passed the station',
      { busListAfter: [one], busListBefore: [two] },
      one,
      false,
    ],
    ['gives way to the nearest', { busListAfter: [three], busListBefore: [two, three] }, two, true],
    ['gives way to the last that has passed', { busListAfter: [two, three] }, three, true],
    ['is none on an empty line', {}, undefined, true],
  ])('%s', (_, answer, busInfo, isLost) => {
    const { busListBefore, busListAfter } = answer as {
      busListBefore?: BusInfo[];
      busListAfter?: BusInfo[];
    };
    expect(followVehicle({ busListBefore, busListAfter }, one)).toMatchObject({ busInfo, isLost });
  });

  test('is lost once only', () => {
    // A loss needs a vehicle followed before, so the answer after it, with nobody followed,
    // reports none.
    expect(followVehicle({}, undefined).isLost).toBe(false);
    expect(followVehicle({ busListBefore: [two!] }, undefined)).toMatchObject({
      busInfo: two,
      isLost: false,
    });
  });
});
