/*
 * Checks how load rates become levels, how an answer becomes levels by vehicle and for the line,
 * and that failures end in the empty value. The request is mocked; `answer` queues one reply, and
 * the replies are used up in the order they were queued.
 */
import { getBusCrowded } from '@/api/lineData';
import type { VehicleLoad } from '@/api/lineRecords';

import {
  EMPTY_LINE_CROWDING,
  fetchLineCrowding,
  getCrowdingLevel,
  pickBusCrowdingLevel,
} from './crowding';

jest.mock('@/api/lineData', () => ({ getBusCrowded: jest.fn() }));

// 50 and 80 still belong to the lower level. An empty text must not pass as the number 0, which
// would be level 1.
test.each([
  [-3, 1],
  [50, 1],
  [50.5, 2],
  ['75', 2],
  [80, 2],
  [80.5, 3],
  [null, null],
  ['', null],
  ['满', null],
])('a load of %j is level %j', (rate, level) => expect(getCrowdingLevel(rate)).toBe(level));

const answer = (data: VehicleLoad | VehicleLoad[] | undefined, code = '9000') =>
  jest.mocked(getBusCrowded).mockResolvedValueOnce({ code, data });

test('each vehicle has the level last told of it, and the line the first', async () => {
  answer([
    { vehicleCode: '0811', passengerLoadRate: null },
    { vehicleCode: '', passengerLoadRate: 90 },
    { vehicleCode: 812, passengerLoadRate: 20 },
    { vehicleCode: '812', passengerLoadRate: 60 },
  ]);
  const crowding = await fetchLineCrowding('12_0');
  // The null rate drops out. The 90 without a code counts only for the line, as level 3. The codes
  // 812 and '812' share one key, where 60 replaces 20.
  expect(crowding).toEqual({ vehicleMap: new Map([['812', 2]]), overallLevel: 3 });

  expect(pickBusCrowdingLevel(crowding, { busGps: '812', vehicleCode: '1' })).toBe(2);
  expect(pickBusCrowdingLevel(crowding, { vehicleCode: 812 })).toBe(2);
  // An empty `busGps` is not null, so `vehicleCode` is not tried.
  expect(pickBusCrowdingLevel(crowding, { busGps: '', vehicleCode: '812' })).toBeNull();
});

test('one vehicle may come without a list around it', async () => {
  answer({ vehicleCode: '0812', passengerLoadRate: 20 });
  expect((await fetchLineCrowding('12_0')).vehicleMap.get('0812')).toBe(1);
});

test('whatever goes wrong, the levels are empty', async () => {
  answer(undefined);
  answer([{ vehicleCode: '0812', passengerLoadRate: 20 }], '6006');
  jest.mocked(getBusCrowded).mockRejectedValueOnce(new Error('offline'));
  for (const lineUuid of ['12_0', '12_0', '12_0', '', undefined])
    expect(await fetchLineCrowding(lineUuid)).toEqual(EMPTY_LINE_CROWDING);
  // Calls add up over the file: one in each of the two tests before, three here. The empty and the
  // undefined id ask nothing.
  expect(getBusCrowded).toHaveBeenCalledTimes(5);
});
