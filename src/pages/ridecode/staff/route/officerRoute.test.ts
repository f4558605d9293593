/*
 * Pins down what officerRoute makes of a plan: the arrival wording, the rides of a day and the
 * labels of a line, plus the link that navigationLink builds. The rides are compared as short
 * strings, so a failing case shows line, stations and stop count at once.
 */
import type { SafetyTransfer } from '@/api/tripRecords';

import { navigationLink } from './navigateTo';
import { arrivalText, labelsOf, ridesOf, type Ride } from './officerRoute';

// The officer's stop is always '5', and numbers and numeric strings must match alike. Minutes are
// rounded: 29 s gives 0 and 30 s gives 1, while 150 s is 2.5 and gives 3.
test.each([
  ['no vehicle', undefined, '等候发车'],
  ['a vehicle that has not left', { lineWstationN: 0, busTime: 60 }, '等候发车'],
  ['45 s to the last stretch’s end', { lineWstationN: '5', busTime: '45' }, '1分钟·即将到站'],
  ['100 s', { lineWstationN: 5, busTime: 100 }, '2分钟·即将到站'],
  ['30 s', { lineWstationN: 5, busTime: 30 }, '30秒·即将到站'],
  ['an unknown time', { lineWstationN: 5 }, '30秒·即将到站'],
  ['29 s from further away', { lineWstationN: 2, busTime: 29 }, '即将抵达'],
  ['30 s from further away', { lineWstationN: 2, busTime: 30 }, '还剩1分钟抵达'],
  ['150 s from further away', { lineWstationN: 2, busTime: 150 }, '还剩3分钟抵达'],
  ['an unknown time from further away', { lineWstationN: 2 }, '等候发车'],
])('%s', (_, vehicle, text) => expect(arrivalText('5', vehicle)).toBe(text));

/**
 * `seqs` holds the change station's place on the line being left, then on the line being joined.
 */
const change = (from: string, to: string, stationName: string, seqs: [number, number]) =>
  ({
    lineUuid: `${from}_0`,
    lineName: `${from}(甲-乙)`,
    endLineUuid: `${to}_0`,
    endLineName: `${to}(丙-丁)`,
    stationName,
    statSeqSub: seqs[0],
    statSeq: seqs[1],
    latitudeGc: 30,
    longitudeGc: 120,
  }) satisfies SafetyTransfer;

const plan = [change('12', '8', '文化宫', [5, 3]), change('8', '24', '科技园', [7, 2])];
const nearestStation = { name: '市民广场', statSeq: '1', lat: 30, lng: 120 };
const start = { lineUuid: '12_0', walkDistance: '', nearestStation };

const draw = ({ lineUuid, statSeq, from, to = '-', stops }: Ride) =>
  `${lineUuid} ${from}(${statSeq}) ${to} ${stops ?? '?'}`;

test.each([
  [
    'a day with two changes',
    plan,
    start,
    ['12_0 市民广场(1) 文化宫 4', '8_0 文化宫(3) 科技园 4', '24_0 科技园(2) - ?'],
  ],
  ['a day with one', plan.slice(0, 1), start, ['12_0 市民广场(1) 文化宫 4', '8_0 文化宫(3) - ?']],
  [
    'no station near the officer',
    plan.slice(0, 1),
    undefined,
    ['12_0 文化宫(5) 文化宫 ?', '8_0 文化宫(3) - ?'],
  ],
  ['no plan', [], undefined, []],
])('%s', (_, entries, from, rides) => expect(ridesOf(entries, from).map(draw)).toEqual(rides));

test('a line is named as sign-ins name it', () => {
  const [ride] = ridesOf(plan);
  expect(labelsOf(ride!)).toEqual({ label: '12路', direction: '(甲-乙)' });
  expect(labelsOf({ ...ride!, lineName: '12' })).toEqual({ label: '12路', direction: '' });
});

test('a station’s name neither cuts the link nor adds to it', () => {
  const link = navigationLink({ name: 'A&dlat=1 #2(东)', lat: '30.1', lng: 120 });
  expect(link).toBe(
    'amapuri://route/plan/?sid=&slat=&slon=&sname=我的位置&did=&dlat=30.1&dlon=120' +
      '&dname=A%26dlat=1%20%232(东)&dev=0&t=2',
  );
});
