import { matchLiveLine } from './matchLiveLine';

it.each([
  ['its own id', '12_0', ['12_1', '12_0'], '12_0'],
  ['its alias, where that comes first', '48_0', ['48_1', '48_0'], '48_1'],
  ['its own id, where that comes first', '48_0', ['48_0', '48_1'], '48_0'],
  ['never the other direction', '12_0', ['12_1'], undefined],
])('takes the answer under %s', (_, lineUuid, answered, expected) => {
  const live = answered.map((id) => ({ lineUuid: id }));
  expect(matchLiveLine(lineUuid, live)?.lineUuid).toBe(expected);
});
