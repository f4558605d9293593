/*
 * Checks how parseLines finds the end stops, in which order lines come out, and when it gives up a
 * whole group.
 */
import { parseLines } from './parseLines';

const text = (s2eName: string, s2eNum = '1') =>
  JSON.stringify({ lineUuid: '1_0', s2eNum, s2eName });

test.each([
  ['市民广场-澈港东站', '市民广场', '澈港东站'],
  ['A(B)-C-D', 'AB', 'C'],
  ['A（B）（C）-D', 'AB（C）', 'D'],
  ['A', 'A', ''],
])('the end stops of %s', (s2eName, startName, endName) => {
  expect(parseLines({ a: text(s2eName) })).toMatchObject([{ startName, endName }]);
});

test('whole numbers lead, in rising order', () => {
  // The order is that of Object.values: integer-like keys rise first, the rest follow as inserted,
  // so "01" stays behind "b".
  const lines = parseLines({
    b: text('', 'b'),
    '01': text('', '01'),
    20: text('', '20'),
    3: text('', '3'),
  });
  expect(lines?.map(({ s2eNum }) => s2eNum)).toEqual(['3', '20', 'b', '01']);
});

// The last text is valid JSON but lacks s2eName.
test.each(['', 'null', '{"s2eNum":"1"}'])(
  '%j among the lines leaves the group unread',
  (broken) => {
    expect(parseLines({ a: text('A-B'), b: broken })).toBeUndefined();
  },
);
