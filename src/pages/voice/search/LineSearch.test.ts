/*
 * Runs LineSearch against a gateway that answers in its place, with fake timers for both the
 * typing pause and the answer's delay. Each step types a text, moves the clock on and reads the
 * observed state.
 */
import { connectGateway, type Gateway } from '../../../../gateway/createGateway';

import { LineSearch } from './LineSearch';

const SEARCH = '/nextbus/nextbus/v2/searchLineAndStatInfo';

let gateway: Gateway;
let search: LineSearch;

/**
 * Undefined means that there is no list, which differs from an empty one, where a search found
 * nothing.
 */
const found = () => search.state.current().linesList?.map(({ lineUuid }) => lineUuid);

async function type(text: string, ms: number): Promise<void> {
  search.type(text);
  await jest.advanceTimersByTimeAsync(ms);
}

beforeEach(() => {
  jest.useFakeTimers();
  gateway = connectGateway();
  search = new LineSearch();
});

test('quick typing asks once, for lines; a cleared field empties the list and asks nothing', async () => {
  // 340 ms is too short for the typing pause, so "K" is never asked for.
  await type('K', 340);
  await type('K1', 400);
  expect(found()).toEqual(['901_0', '901_1']);
  await type('', 400);
  expect(found()).toBeUndefined();
  expect(gateway.requests.map(({ data }) => data)).toEqual([{ name: 'K1', type: 0 }]);
});

test.each([
  ['another text', '24', ['24_0']],
  ['a cleared field', '', undefined],
])('a late answer does not overrule %s', async (_, text, expected) => {
  // "12" is asked for within its 400 ms, and its answer comes due during the 3000 ms after the
  // next text.
  gateway.next(SEARCH, { delay: 2000 });
  await type('12', 400);
  await type(text, 3000);
  expect([found(), search.state.current().isSearching]).toEqual([expected, false]);
});

test('a refusal empties the list without claiming that there is no such line, and can be tried again', async () => {
  await type('1', 400);
  gateway.next(SEARCH, { code: '5000' });
  await type('12', 400);
  expect([found(), search.state.current().isSearching]).toEqual([undefined, false]);

  // A retry skips the typing pause, so 100 ms are enough for its answer.
  void search.state.current().onRetry?.();
  await jest.advanceTimersByTimeAsync(100);
  expect(found()).toEqual(['12_0', '12_1']);
  expect(search.state.current().onRetry).toBeUndefined();
});
