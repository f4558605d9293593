/*
 * Drives Nearby through its methods with mocked calls and fake timers, so that answers can be held
 * back and minutes pass at once. Each test begins with a new instance and, unless it says
 * otherwise, three stations of five lines each, of which the first two open by themselves. The
 * tests then read current() or look at which stations were asked for. After each one, closing must
 * leave no timer behind.
 */
import { RequestFailure } from '@/api/envelope';
import type { NearbyStation, TransferLine } from '@/api/lineRecords';
import type { LiveLine } from '@/transit/live/mergeLive';
import type { Finding } from '@/transit/position/findPosition';
import { homePoint } from '@/transit/position/homePoint';

import { Nearby, type NearbyCalls } from './Nearby';
import { isLoadingMore, shownLines } from './StationEntry';

/**
 * The id doubles as the name. A station without a distance stays in the list, which the tests that
 * give none rely on.
 */
const station = (stationZhpid: string | undefined, stationDist?: number) =>
  ({ stationZhpid, stationDist, stationName: stationZhpid }) as NearbyStation;

/**
 * An odd number, so that steps of two end on a step that is not full.
 */
const lines = Array.from({ length: 5 }, (_, at) => ({ lineUuid: `${at}_0` }) as TransferLine);

/**
 * An empty list means that the service answered for the line, undefined that it did not: with a
 * count of 2 only 0_0 and 1_0 have an answer.
 */
const withVehicles = (asked: TransferLine[], count: number): LiveLine[] =>
  asked.map((line, at) => ({ ...line, busListBefore: at < count ? [] : undefined }));

/**
 * With satisfies the object is checked against NearbyCalls but keeps its mock types, so the tests
 * can still set answers on it.
 */
const calls = {
  findPosition: jest.fn<ReturnType<NearbyCalls['findPosition']>, []>(),
  getStations: jest.fn<Promise<NearbyStation[] | undefined>, []>(),
  getBadgeLists: async () => ({ discountsLine: [], lineOutage: [] }),
  getLines: jest.fn<Promise<TransferLine[]>, [NearbyStation]>(),
  addVehicles: jest.fn<Promise<LiveLine[] | undefined>, [TransferLine[], number]>(),
  tell: jest.fn(),
} satisfies NearbyCalls;

let nearby: Nearby;

/** Answers under way arrive, and the next seconds pass. */
const pass = (seconds = 0) => jest.advanceTimersByTimeAsync(seconds * 1000);
const entry = (index: number) => nearby.current().nearbyStationList[index]!;
const rows = (index: number) => shownLines(entry(index)).length;
const askedStations = () => calls.getLines.mock.calls.map(([{ stationZhpid }]) => stationZhpid);

/** A promise that a test answers when it wants to. */
function held<T>() {
  // The Promise constructor runs its callback at once, so answer is already the real resolve when
  // held returns.
  let answer: (value: T) => void = () => {};
  const promise = new Promise<T>((resolve) => (answer = resolve));
  return { promise, answer };
}

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the recorded calls but not the answers an earlier test has set; the lines below put
  // those back.
  jest.clearAllMocks();
  calls.findPosition.mockResolvedValue({ isPermitted: true, position: { lat: 1, lng: 2 } });
  calls.getStations.mockResolvedValue([station('A', 10), station('B', 20), station('C', 30)]);
  calls.getLines.mockResolvedValue(lines);
  calls.addVehicles.mockImplementation(async (...asked) => withVehicles(...asked));
  nearby = new Nearby(calls);
});

afterEach(() => {
  nearby.close();
  // A refresh that outlives close fails here, whatever the test was about.
  expect(jest.getTimerCount()).toBe(0);
});

describe('the list', () => {
  it('holds what lies within 500 m, and opens the first two stations that can be asked for', async () => {
    // 500 is still near and 500.1 is not. The station without an id is listed but stays closed and
    // uses up neither of the two openings. The order is that of the answer: A at 500 comes before
    // B at 1.
    calls.getStations.mockResolvedValue([
      station(undefined),
      station('A', 500),
      station('far', 500.1),
      station('B', 1),
      station('C', 2),
    ]);
    await nearby.locate();
    await pass();
    const list = nearby.current().nearbyStationList;
    expect(list.map((one) => [one.station.stationZhpid, one.isOpen])).toEqual([
      [undefined, false],
      ['A', true],
      ['B', true],
      ['C', false],
    ]);
    expect(askedStations()).toEqual(['A', 'B']);
    expect(nearby.current()).toMatchObject({ isFirstLoaded: true, awaitsVehicles: false });
  });

  it('is that of the newest position, whichever answer comes last', async () => {
    // The first request hangs while the second brings three stations; the late answer with its
    // single station must not replace them.
    const old = held<NearbyStation[]>();
    calls.getStations.mockReturnValueOnce(old.promise);
    void nearby.getList();
    await nearby.getList();
    old.answer([station('old')]);
    await pass();
    expect(nearby.current().nearbyStationList).toHaveLength(3);
  });

  it('takes no answer that was asked for the list before', async () => {
    await nearby.getList();
    await pass();
    // The vehicles for A are still awaited when a list with only D takes over. Index 0 now means
    // D, so an answer stored by index alone would give D the lines of A.
    const late = held<LiveLine[]>();
    calls.addVehicles.mockReturnValueOnce(late.promise);
    nearby.moreLines(0);
    await pass();
    calls.getStations.mockResolvedValue([station('D')]);
    calls.getLines.mockResolvedValue([]);
    await nearby.getList();
    late.answer(withVehicles(lines, 4));
    await pass();
    expect(entry(0).lines).toEqual([]);
  });

  // A failure leaves the three stations and is told to the rider. Without the permission there is
  // still a position, so the one station around it replaces them and nothing is told.
  it.each<[string, Finding, number]>([
    ['stays where the phone can’t be located', { isPermitted: true, failure: '定位失败' }, 3],
    [
      'is that around the stored position without the permission',
      { isPermitted: false, position: homePoint },
      1,
    ],
  ])('%s', async (_, finding, length) => {
    await nearby.getList();
    calls.getStations.mockResolvedValue([station('home')]);
    calls.findPosition.mockResolvedValue(finding);
    await nearby.locate();
    expect(nearby.current()).toMatchObject({
      isFirstLoaded: true,
      isLocationAllowed: finding.isPermitted,
      nearbyStationList: { length },
    });
    expect(calls.tell.mock.calls).toEqual(finding.failure ? [[finding.failure]] : []);
  });
});

it('says how its load stands, and is empty after one that failed', async () => {
  const seen = () => [nearby.current().load, nearby.current().nearbyStationList.length];
  // Looks before the work, right after its start and after its end. An async function runs to its
  // first await before it returns, so the second look sees what is set at once.
  const look = async (work: () => Promise<void>) => {
    const before = seen();
    const looking = work();
    const meanwhile = seen();
    await looking;
    return [before, meanwhile, seen()];
  };
  const [loading, failed, there] = [
    ['loading', 0],
    ['failed', 0],
    ['there', 3],
  ];
  calls.findPosition.mockResolvedValueOnce({ isPermitted: true, failure: '定位失败' });
  expect(await look(() => nearby.locate())).toEqual([loading, loading, failed]);
  expect(await look(() => nearby.locate())).toEqual([failed, loading, there]);
  // Reloading a list that is there keeps saying 'there' until the answer comes; only a load with
  // nothing to show, as after a failure, says 'loading'.
  calls.getStations.mockResolvedValueOnce(undefined);
  expect(await look(() => nearby.getList())).toEqual([there, there, failed]);
  expect(await look(() => nearby.getList())).toEqual([failed, loading, there]);
});

describe('the refresh', () => {
  beforeEach(async () => {
    await nearby.getList();
    await pass();
    // Forgets the requests of the first load, so that the tests count only what follows.
    calls.getLines.mockClear();
  });

  // A and B were answered at 0 s and would be due at 30. Opening C at 20 moves the common refresh
  // to 50: at 49 only C has been asked for, at 50 all three are.
  it('comes 30 s after the last answer of any open station', async () => {
    await pass(20);
    nearby.toggleStation(2);
    await pass(29);
    expect(askedStations()).toEqual(['C']);
    await pass(1);
    expect(askedStations()).toEqual(['C', 'A', 'B', 'C']);
  });

  it('keeps no open card waiting for slow ones', async () => {
    await nearby.locate();
    nearby.toggleStation(2);
    await pass();
    // No request for lines is answered from here on. All three stations are asked for all the
    // same, where a loop that awaited each card would stop at A.
    calls.getLines.mockClear().mockReturnValue(held<TransferLine[]>().promise);
    await pass(30);
    expect(askedStations()).toEqual(['A', 'B', 'C']);
  });

  it('rests while the tab is not in front, also after a late answer', async () => {
    // The refresh at 30 s hangs on its vehicles, and they come only after the stop. They must not
    // set the next refresh going: 120 s bring no request. After the return a full 30 s pass before
    // A and B are asked for again.
    const late = held<LiveLine[]>();
    calls.addVehicles.mockReturnValue(late.promise);
    await pass(30);
    nearby.stopRefreshing();
    late.answer(withVehicles(lines, 2));
    await pass(120);
    expect(askedStations()).toEqual(['A', 'B']);

    nearby.startRefreshing();
    await pass(29);
    expect(askedStations()).toHaveLength(2);
    await pass(1);
    expect(askedStations()).toHaveLength(4);
  });

  it('says nothing of buses that nobody has seen for minutes, and asks at once on a return', async () => {
    const isFresh = () => entry(0).liveAt !== undefined;
    // Refreshes go on but bring no vehicles. The times of the first load still count at 120 s and
    // are gone at 150, while the two rows stay.
    calls.addVehicles.mockResolvedValue(undefined);
    await pass(120);
    expect(isFresh()).toBe(true);
    await pass(30);
    expect([isFresh(), rows(0)]).toEqual([false, 2]);

    calls.addVehicles.mockImplementation(async (...asked) => withVehicles(...asked));
    await pass(30);
    expect(isFresh()).toBe(true);
    nearby.stopRefreshing();
    await pass(600);
    calls.getLines.mockClear();
    // No time passes before the check: the call itself drops the old times and asks for both
    // stations, without the wait that follows a shorter absence.
    nearby.startRefreshing();
    expect([isFresh(), askedStations()]).toEqual([false, ['A', 'B']]);
  });

  it('keeps the rows where the service does not answer, and tells a refusal’s code', async () => {
    // A gets its lines but no vehicles, and B is refused with a code. Both keep their two rows,
    // and only the code is told.
    calls.addVehicles.mockResolvedValueOnce(undefined);
    calls.getLines.mockResolvedValueOnce(lines);
    calls.getLines.mockRejectedValueOnce(new RequestFailure('no', '3002'));
    await pass(30);
    expect([rows(0), rows(1)]).toEqual([2, 2]);
    expect(calls.tell.mock.calls).toEqual([['3002']]);

    // A failure without a code is not told, so the count stays at one.
    calls.getLines.mockRejectedValue(new RequestFailure('offline'));
    await pass(30);
    expect(calls.tell).toHaveBeenCalledTimes(1);
  });
});

it('waits for no lines that could not be loaded, until the rider tries again', async () => {
  // Two ways to fail: the lines of A are rejected, while those of B come without vehicles. Neither
  // card may keep the page waiting.
  calls.getLines.mockRejectedValueOnce(new RequestFailure('offline'));
  calls.addVehicles.mockResolvedValueOnce(undefined);
  await nearby.locate();
  await pass();
  expect([entry(0).hasFailed, entry(1).hasFailed]).toEqual([true, true]);
  expect(nearby.current().awaitsVehicles).toBe(false);

  nearby.reloadLines(0);
  // The mark goes with the press, before any answer.
  expect(entry(0).hasFailed).toBe(false);
  await pass();
  expect(rows(0)).toBe(2);

  // No lines is an answer too: the next refresh clears the mark of B though it brings nothing to
  // show.
  calls.getLines.mockResolvedValue([]);
  await pass(30);
  expect(entry(1)).toMatchObject({ lines: [], hasFailed: false });
});

describe('a card', () => {
  beforeEach(async () => {
    await nearby.getList();
    await pass();
  });

  it('shows two more lines with each press, and after the last ones the first two', async () => {
    const seen = [rows(0)];
    for (let press = 0; press < 3; press++) {
      nearby.moreLines(0);
      await pass();
      seen.push(rows(0));
    }
    // The counts asked for are 4, 6 and 2. Six goes past the five lines, so five rows show, and
    // the next press begins again at two.
    expect(seen).toEqual([2, 4, 5, 2]);
    expect(calls.addVehicles.mock.calls.slice(-3).map(([, count]) => count)).toEqual([4, 6, 2]);
  });

  it('waits for more lines until an answer comes, if need be that of the next refresh', async () => {
    // The press asks for four lines and gets no vehicles, so two rows stay and the card keeps
    // loading. The refresh 30 s later asks again and fills all four.
    calls.addVehicles.mockResolvedValueOnce(undefined);
    nearby.moreLines(0);
    await pass();
    expect([rows(0), isLoadingMore(entry(0))]).toEqual([2, true]);
    await pass(30);
    expect([rows(0), isLoadingMore(entry(0))]).toEqual([4, false]);
  });

  it('opens with two lines again', async () => {
    nearby.moreLines(0);
    await pass();
    // Four rows show before the card closes. Nothing is awaited after it opens again, so the two
    // rows come from what the entry already holds.
    nearby.toggleStation(0);
    nearby.toggleStation(0);
    expect([entry(0).isOpen, rows(0)]).toEqual([true, 2]);
  });
});
