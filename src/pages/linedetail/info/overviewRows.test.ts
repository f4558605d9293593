/*
 * Checks the values of the overview's rows: how metres become kilometres, and which source wins.
 */
import { overviewRows } from './overviewRows';

/**
 * Has no `endName`, so that one must come from the description, while its price of 2 has to beat
 * the 9 there.
 */
const line = { startName: '市民广场', lineStart: '05:30', lineEnd: '23:00', price: 2 };
const values = (...args: Parameters<typeof overviewRows>) =>
  overviewRows(...args).map(({ value }) => value);

test.each([
  [12_000, '12'],
  ['12340', '12.34'],
  [12_500, '12.5'],
  [undefined, '0'],
])('a line of %s m', (lineMeter, length) => {
  // Index 2 is the length row. Both names are empty here, so it begins with "至"; 12340 m gives
  // 1234 / 100 = 12.34.
  expect(values({}, { lineMeter })[2]).toBe(`至全程${length}公里`);
});

test('the description adds what the line itself does not tell', () => {
  const description = { price: 9, endName: '东站', ticketTypeName: '一票制', lineMeter: 800 };
  expect(values(line, description)).toEqual([
    '2元',
    '05:30 ~ 23:00',
    '市民广场至东站全程0.8公里',
    '一票制',
  ]);
});
