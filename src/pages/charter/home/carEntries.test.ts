/*
 * Checks which price rows a car gets under a search and a filter, which discount is stored with
 * it, and how the filter's tags read.
 */
import type { CharterCar, CharterPackage } from '@/api/charterRecords';

import { priceOf } from '../priceList';

import { carEntries, carsToKeep } from './carEntries';
import { distances, durations, filterTags, widestFilter, type Filter } from './filter';

/**
 * Ids and class codes mix numbers and strings, so the cases also rely on `sameCode` matching 5
 * with '5'.
 */
const packages: CharterPackage[] = [
  { id: 3, title: '日租', shichang: 0, licheng: '0' },
  { id: '5', title: '日租', shichang: '1', licheng: 0 },
  { id: 6, title: '长途', shichang: 1, licheng: 1 },
];
/**
 * The third car has no price and yields no entry, which is why each expected list below has two
 * items.
 */
const cars: CharterCar[] = [
  { car_id: 1, car_name: '豪华MPV', money: '3-500,5-900' },
  { car_id: 2, car_name: '大巴', money: '6-1000' },
  { car_id: 3, car_name: '停运', money: 'null' },
];
const group = { type: '全部', cars };

// An empty string is a car that stays listed without rows. With a limit of 500 the first car fits
// by its first price, 500, and then shows its 900 package too.
test.each<[string, string, Partial<Filter> | undefined, string[]]>([
  ['no filter has no limit', '', undefined, ['3:500 5:900', '6:1000']],
  ['the highest price is a limit', '', {}, ['3:500 5:900', '']],
  [
    'the limit looks at the first price',
    '',
    { priceLimit: 500, duration: durations[2] },
    ['5:900', ''],
  ],
  ['a limit of 0', '', { priceLimit: 0 }, ['', '']],
  ['a distance', '', { priceLimit: 1000, distance: distances[2] }, ['', '6:1000']],
  ['both classes', '', { duration: durations[1], distance: distances[1] }, ['3:500', '']],
  ['a search ignores case', 'mpv', undefined, ['3:500 5:900', '']],
])('%s', (_, text, filter, expected) => {
  // An undefined filter stays undefined, while `{}` becomes the widest filter with its limit of
  // 800.
  const entries = carEntries(group, packages, text, filter && { ...widestFilter, ...filter });
  const rows = entries.map((entry) => entry.rows.map((row) => `${row.baocheType.id}:${row.price}`));
  expect(rows.map((row) => row.join(' '))).toEqual(expected);
});

test('cars are stored with their first price, where a known package prices them', () => {
  // Only package 5 is known here, yet the first car stores 500, its price for package 3.
  const discounts = carsToKeep([group], [packages[1]!]).map(({ discount }) => discount);
  expect(discounts).toEqual(['500', '---', undefined]);
});

// '0' is a price and an empty text is none; of two entries for one package the later wins, and 33
// must not pass for 3.
test.each([
  ['3-0', '0'],
  ['3-', undefined],
  ['3-500,3-600-x', '600'],
  ['33-500', undefined],
])('the price of package 3 in %s', (money, price) => {
  expect(priceOf({ car_id: 1, money }, packages[0]!)).toBe(price);
});

test('a shortened tag is spoken whole', () => {
  const tags = filterTags({ ...widestFilter, duration: durations[2]! });
  expect(tags.map(({ text }) => text)).toEqual(['筛 选', '￥800', '6小时以...', '行驶里程']);
  expect(tags[2]?.spoken).toBe('用车时长，6小时以上');
});
