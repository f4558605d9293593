/*
 * Runs the campaign feed on fake timers against made-up surroundings, to pin down which round may
 * change the state and when. Each test opens a feed through one helper, moves the clock, and then
 * reads the state and counts the calls. The last group covers `justDone`, which keeps a deed from
 * being sent again until a load begun after it has brought data.
 */
import { ScreenLife } from '@/app/ScreenLife';
import { LocationFailure } from '@/platform/LocationFailure';

import { CampaignFeed, ROUND_MS, type CampaignPlan, type Cause } from './CampaignFeed';
import type { Point } from './places';

const HERE = { latitude: 30, longitude: 120 };
/**
 * With 0 ms it only lets waiting promises and timers already due run on.
 */
const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const after = <T>(ms: number, value: T) =>
  new Promise<T>((resolve) => setTimeout(resolve, ms, value));

/**
 * `load` is always a mock, so a test can change its answers later. It is spread in last, or the
 * plan's bare function would replace it. Entries in `own` replace the surroundings of the same
 * name.
 */
function start(plan: Partial<CampaignPlan<string, Point>> = {}, own: object = {}) {
  const load = jest.fn<Promise<string | undefined>, [{ cause: Cause }]>(
    plan.load ?? (async () => 'first'),
  );
  const around = {
    screen: new ScreenLife(),
    isLoggedIn: jest.fn(async () => true),
    position: jest.fn(async () => HERE),
    tell: jest.fn(),
    ...own,
  };
  const feed = new CampaignFeed<string, Point>(
    { ticks: true, survey: ({ locate }) => locate(), ...plan, load },
    around,
  );
  // Not awaited: a load that waits for the fake clock would never end before the test can move it.
  void feed.open();
  // Both steps are needed, as only a change from covered to on top counts as a return.
  const comeBack = () => [false, true].forEach((isOnTop) => feed.setOnTop(isOnTop));
  return { feed, load, around, comeBack, state: feed.state.current };
}

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('the page has its data before the fix, and a slow round is not overtaken by ticks', async () => {
  const { load, state } = start({}, { position: () => after(2.5 * ROUND_MS, HERE) });
  // The fix takes 37.5 s, so the ticks at 15 s and 30 s find the round still running and are
  // dropped. The one at 45 s comes after the fix and loads again.
  await pass(2 * ROUND_MS);
  expect(state()).toEqual({ data: 'first', hasFailed: false });
  expect(load).toHaveBeenCalledTimes(1);
  await pass(ROUND_MS);
  expect(state().found).toEqual(HERE);
  expect(load).toHaveBeenCalledTimes(2);
});

test('a reload overrules the round under way, and nothing counts after closing', async () => {
  const { feed, load, state } = start({ load: () => after(900, 'old') });
  // Lets the opening call its slow load first, so that 'new' is left for the reload.
  await pass();
  load.mockResolvedValueOnce('new');
  expect(await feed.reload()).toBe('new');
  await pass(1000);
  expect(state().data).toBe('new');

  void feed.reload();
  // The load is called only after the login check. Closing before that would leave the count at 2.
  await pass();
  feed.close();
  await pass(3 * ROUND_MS);
  expect(state().data).toBe('new');
  expect(load).toHaveBeenCalledTimes(3);
});

test('data that show nothing by themselves don’t stand in the place of a failure', async () => {
  const { load, comeBack, state } = start({ isSpent: (data) => data === 'first' });
  await pass();
  load.mockImplementation(() => after(900, undefined));
  comeBack();
  // Checked without moving the clock: spent data are cleared before the round first waits.
  expect(state()).toMatchObject({ data: undefined, hasFailed: false });
  await pass(900);
  expect(state()).toMatchObject({ data: undefined, hasFailed: true });
});

test('a failed load leaves what is held to the survey; with nothing held the page has failed', async () => {
  const survey = jest.fn(async () => HERE);
  const { feed, load, state } = start({ load: async () => undefined, survey });
  await pass();
  expect(state().hasFailed).toBe(true);
  expect(survey).not.toHaveBeenCalled();

  load.mockResolvedValueOnce('held');
  await feed.open();
  // A tick falls into this time. Its load gives undefined, so the survey runs on the held data
  // with `isFresh` false.
  await pass(ROUND_MS);
  expect(state()).toMatchObject({ data: 'held', hasFailed: false });
  expect(survey).toHaveBeenLastCalledWith(
    expect.objectContaining({ data: 'held', isFresh: false }),
  );
});

test('for a guest only the first showing loads', async () => {
  const { feed, load, around, comeBack } = start({}, { isLoggedIn: async () => false });
  await pass();
  comeBack();
  await feed.reload();
  await pass(3 * ROUND_MS);
  // The opening skips the login check; the return, the reload and the ticks all stop at it.
  expect(load).toHaveBeenCalledTimes(1);
  expect(around.position).not.toHaveBeenCalled();
});

test('a failed fix is told once in a round, and only while the page is on top', async () => {
  const { feed, load, around } = start(
    {},
    { position: () => Promise.reject(LocationFailure.notPermitted()) },
  );
  await pass();
  feed.setOnTop(false);
  await pass(2 * ROUND_MS);
  // The opening and two ticks. All three fixes fail, but only the first does so while the page is
  // on top.
  expect(load).toHaveBeenCalledTimes(3);
  expect(around.tell.mock.calls).toEqual([['定位失败，请开启手机中的定位权限']]);
  feed.setOnTop(true);
  await pass();
  expect(around.tell).toHaveBeenCalledTimes(2);
});

test('a gate stands before each showing, and not before a reload', async () => {
  const gate = jest.fn(async () => false);
  const { feed, load, comeBack } = start({ gate, ticks: false });
  await pass();
  expect(load).not.toHaveBeenCalled();
  gate.mockResolvedValue(true);
  comeBack();
  await pass();
  await feed.reload();
  // The gate is asked at the opening and the return; the loads are those of the return and the
  // reload.
  expect([gate.mock.calls.length, load.mock.calls.length]).toEqual([2, 2]);
});

describe('what the server has just done', () => {
  async function opened() {
    const started = start({ ticks: false });
    await pass();
    const send = jest.fn(async () => ({ code: '9000', data: 'done' }));
    const { justDone } = started.feed;
    return { ...started, send, tap: async () => (await justDone.once('take 1', send))?.data };
  }

  test('is not sent again while the reload is held, and does not restart it', async () => {
    const { feed, load, send, tap } = await opened();
    send.mockResolvedValueOnce({ code: '6006', data: '' });
    // The answer with code 6006 is not kept as done, so the second tap sends again.
    expect([await tap(), await tap()]).toEqual([undefined, 'done']);
    load.mockReturnValueOnce(after(5000, 'new'));
    void feed.reload();
    await pass(4999);
    expect(await tap()).toBeUndefined();
    // Deeds are kept by key: another one still goes out during the same load.
    expect(await feed.justDone.once('take 2', send)).toEqual({ data: 'done' });
    await pass(1);
    expect(load).toHaveBeenCalledTimes(2);
    expect(await tap()).toBe('done');
  });

  test('is not known to a load that was asked for before it', async () => {
    const { feed, load, state, tap } = await opened();
    load.mockReturnValueOnce(after(900, 'early'));
    void feed.reload();
    await tap();
    await pass(1000);
    expect(state().data).toBe('early');
    // The load brought data, but it began before the tap, so it does not release the key.
    expect(await tap()).toBeUndefined();
  });

  test('outlasts an overruled and a failed reload; then the old button asks for another', async () => {
    const { feed, load, state, send, tap } = await opened();
    await tap();
    load.mockReturnValueOnce(after(900, 'overruled')).mockResolvedValueOnce(undefined);
    void feed.reload();
    // Lets the first reload reach its load. Otherwise it would be overruled before that, and the
    // second reload would get the slow answer.
    await pass();
    await feed.reload();
    await pass(1000);
    load.mockResolvedValueOnce('new');
    // Nothing is sent here: the key is still held and no load is running, so the tap starts a
    // reload.
    await tap();
    await pass();
    expect(send).toHaveBeenCalledTimes(1);
    expect(state().data).toBe('new');
  });
});
