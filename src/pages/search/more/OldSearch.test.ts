import { OldSearch, type OldSearchCalls } from './OldSearch';

const line = { lineUuid: '12_0', s2eNum: '12', s2eName: 'A-B', startName: 'A', endName: 'B' };

function open(calls: Partial<OldSearchCalls> = {}) {
  const asked: [string, number][] = [];
  const all: OldSearchCalls = {
    find: async (text, type) => {
      asked.push([text, type]);
      return type === 0
        ? { lines: [line], stations: [] }
        : { lines: [], stations: [{ name: text, statusId: 'Z1' }] };
    },
    findPlaces: async (text) => [`${text}路口`],
    tell: jest.fn(),
    ...calls,
  };
  const search = new OldSearch(all);
  // Set after construction, as the page does it; with it the text 快速公交 counts as a line although
  // it has no digits.
  search.groups = [{ lineNum: '快速公交' }];
  return { search, asked, view: search.current };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
/**
 * The async form also lets pending promises settle while the clock moves, so one call covers the
 * pause and the answers after it.
 */
const rest = () => jest.advanceTimersByTimeAsync(350);

test.each([
  ['12', 0],
  ['快速公交', 0],
  ['12路', 1],
])('%s is searched for once the typing rests, as type %s', async (text, type) => {
  const { search, asked, view } = open();
  // Types letter by letter. Each call starts the pause afresh, so only the full text reaches
  // `find`.
  for (let end = 1; end <= text.length; end++) search.type(text.slice(0, end));
  await rest();
  expect(asked).toEqual([[text, type]]);
  expect(view()).toMatchObject({ mode: type, places: [`${text}路口`], isSearching: false });
});

test('without a text, or an answer, only the places stay', async () => {
  const find = jest.fn<ReturnType<OldSearchCalls['find']>, []>();
  find.mockResolvedValue({ lines: [line], stations: [] });
  const { search, view } = open({ find });
  search.type('12');
  await rest();
  // A refused `find` empties the lines and ends the run before places are asked for, so those of
  // 12 remain.
  find.mockRejectedValueOnce(new Error('refused'));
  search.type('13');
  await rest();
  expect(view()).toMatchObject({ lines: [], places: ['12路口'] });

  search.type('12');
  await rest();
  search.type('');
  await rest();
  expect(view()).toMatchObject({ lines: [], places: ['12路口'] });
  // Once each for 12, 13 and 12 again; the empty text returns before `find`.
  expect(find).toHaveBeenCalledTimes(3);
});

test('another text, or closing, ends a search', async () => {
  // Holds the answers back until the test lets them go, after both runs have lost their turn.
  const answers: (() => void)[] = [];
  const find = () =>
    new Promise<{ lines: []; stations: [] }>((resolve) =>
      answers.push(() => resolve({ lines: [], stations: [] })),
    );
  const findPlaces = jest.fn(async () => []);
  const { search, view } = open({ find, findPlaces });
  search.type('1');
  await rest();
  expect(view().isSearching).toBe(true);
  search.type('12');
  // The new text ends the running search at once, before its own pause is over.
  expect(view().isSearching).toBe(false);
  await rest();
  search.close();
  answers.forEach((answer) => answer());
  await rest();
  expect(findPlaces).not.toHaveBeenCalled();
});
