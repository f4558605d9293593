/*
 * Checks the map sessions and the loading of lines against a gateway connected anew for each test,
 * whose next answers can be set by path. Sessions are put on a recording map by onMap, and the
 * tests then look at the posted commands, the session's state or the messages told to the rider.
 * The session is closed after each test.
 */
import { toastUtil } from '@/components/overlay/toast';
import type { AiBusMapCommand } from '@/maps/AiBusMapV2';
import { pause } from '@/utils/pause';

import { connectGateway } from '../../../../gateway/createGateway';
import { BookedLine } from '../detail/BookedLine';
import { loadLines } from '../lines/lineCalls';
import { asChosen } from '../lines/lineRecords';
import type { MappedLine } from '../lines/MappedLine';

import { ReservationMap } from './ReservationMap';

const SERVICE = '/ewm-driverless/driverless/v2';
const PLACES = '/alchemy/nextbus-alchemy/v2';
const VEHICLES = '/nextbus/nextbus/v2/getLineInfoById';

const fail = jest.spyOn(toastUtil, 'fail').mockImplementation();
let gateway: ReturnType<typeof connectGateway>;
let session: MappedLine | undefined;
let commands: AiBusMapCommand[];

beforeEach(() => {
  gateway = connectGateway();
  commands = [];
  // The spy outlives a single test, so without this lastCall could find a message told in an
  // earlier one.
  fail.mockClear();
});
// A test that makes no session closes the former one once more, so close has to bear a second
// call.
afterEach(() => session?.close());

/**
 * The attached object only records. It looks up the variable at each command, so a test that sets
 * commands to a new array starts a new recording.
 */
function onMap<Session extends MappedLine>(one: Session): Session {
  one.attach({ postMessage: (command) => commands.push(command) });
  return (session = one);
}

/**
 * An id that isn't listed makes this throw inside asChosen, not go on with an empty line.
 */
const listed = async (lineUuid: string) =>
  asChosen((await loadLines())!.find((line) => line.lineUuid === lineUuid)!);

async function showing(lineUuid: string) {
  const map = onMap(new ReservationMap());
  await map.show(await listed(lineUuid));
  return map;
}

/**
 * Sums up the vehicle commands, as in 'bus_maker 2' for two buses. Other commands are left out.
 */
const buses = () =>
  commands.flatMap(({ action, data }) =>
    action.startsWith('bus_maker') ? `${action} ${(data as unknown[]).length}` : [],
  );

/**
 * One bus in each list, which makes the 2 of the expected commands.
 */
const two = { data: { busListAfter: [{ busGps: '1' }], busListBefore: [{ busGps: '2' }] } };
/**
 * Without its second list the whole answer counts as lacking, and nothing is drawn for it, not
 * even 0 buses.
 */
const lacking = { data: { busListAfter: [] } };

// Answers are given in the order up, down. A lacking up answer keeps both directions from being
// drawn, while a lacking down answer leaves the up buses. A failed second call draws nothing,
// though the first answer was good.
test.each([
  ['both halves', '3002_0', [two, two], ['bus_maker 2', 'bus_maker_down 2']],
  ['no down half', '3001_0', [two, two], ['bus_maker 2']],
  ['an up answer without a list', '3002_0', [lacking, two], []],
  ['a down answer without a list', '3002_0', [two, lacking], ['bus_maker 2']],
  ['a failed call', '3002_0', [two, { code: '4001' }], []],
])('vehicles with %s', async (_, lineUuid, answers, drawn) => {
  gateway.next(VEHICLES, ...answers);
  await showing(lineUuid);
  expect(buses()).toEqual(drawn);
});

test('turned round, each bus is drawn once and the line is still operating', async () => {
  gateway.always(VEHICLES, two);
  const map = await showing('3002_0');
  // Forgets the drawing of the first direction, so that only commands caused by the turn are
  // compared.
  commands = [];
  await map.turnRound();
  expect(buses()).toEqual(['bus_maker 0', 'bus_maker_down 2']);
  expect(map.current()).toMatchObject({ lineBasic: { lineUuid: '3002_1' }, operate: 1 });
});

// Each answer ends turnRound at another step: the empty list has no opposite line, '9000' comes
// through without data, and '4001' gives no answer at all.
test.each([
  [{ data: [] }, '未找到对应方向的线路'],
  [{ code: '9000' }, '获取线路列表失败'],
  [{ code: '4001' }, '换向操作失败'],
])('a turn answered with %j leaves the line', async (answer, told) => {
  const map = await showing('3002_0');
  gateway.next(`${SERVICE}/queryAllLine`, answer);
  await map.turnRound();
  expect([fail.mock.lastCall?.[0], map.current().selLine?.lineUuid]).toEqual([told, '3002_0']);
});

test('another line clears the map, loads its missing halves and voids late answers', async () => {
  const map = await showing('3002_0');
  const { lineInfo, ...other } = await listed('3003_0');
  gateway.next(`${PLACES}/queryLinePoint`, { delay: 150 });
  const late = map.loadPath();
  // Gives the old line's call time to take the delayed answer. Otherwise the call for the new
  // line, on the same path, could take it.
  await pause(20);
  commands = [];
  await map.show({
    ...other,
    lineInfo: { ...lineInfo!, upPoint: undefined, downPoint: undefined },
  });
  await late;
  expect(commands[0]?.action).toBe('clear_map');
  expect(map.current().upPoint?.statList?.at(-1)?.stationName).toBe('澈港大学');
  expect(map.current().statList).toHaveLength(7);
});

test('without a network the polls go on, and the rider is told once', async () => {
  const told = jest.spyOn(toastUtil, 'reason').mockReturnValue(undefined);
  jest.spyOn(console, 'warn').mockImplementation();
  const line = await listed('3002_0');
  // The clock is faked only after the line has been fetched.
  jest.useFakeTimers();
  gateway.next(VEHICLES, { dropped: true }, { dropped: true }, { dropped: true }, two, two);
  // Not awaited, since its timers move only when the faked clock is advanced below.
  void onMap(new ReservationMap()).show(line);
  await jest.advanceTimersByTimeAsync(61_000);
  jest.useRealTimers();
  expect(told).toHaveBeenCalledTimes(1);
  expect(buses()).toEqual(['bus_maker 2', 'bus_maker_down 2']);
});

test('what could not be loaded of a line can be asked for again', async () => {
  jest.spyOn(toastUtil, 'reason').mockReturnValue(undefined);
  const map = onMap(new ReservationMap());
  gateway.next(`${SERVICE}/queryAllLine`, { code: '4001' });
  await map.show();
  expect(map.current()).toMatchObject({ hasFailed: true, selLine: undefined });

  // The first retry gets the line but no schedule, so it still counts as failed. The second gets
  // the rest.
  gateway.next(`${SERVICE}/queryPlan`, { code: '4001' });
  await map.retry();
  expect(map.current()).toMatchObject({ hasFailed: true, planData: undefined });
  await map.retry();
  expect(map.current()).toMatchObject({ hasFailed: false, planData: expect.any(Array) });
  expect(map.current().selLine).toBeDefined();
});

// The same refusal is weighed differently here: a BookedLine has not failed without its schedule,
// but has without its line points.
test("a reservation's map misses its line, but no schedule", async () => {
  jest.spyOn(toastUtil, 'reason').mockReturnValue(undefined);
  const line = onMap(new BookedLine());
  gateway.next(`${SERVICE}/queryPlan`, { code: '4001' });
  await line.show('智驾1号线');
  expect(line.current().hasFailed).toBe(false);
  gateway.next(`${PLACES}/queryLinePoint`, { code: '4001' });
  await line.show('智驾1号线');
  expect(line.current().hasFailed).toBe(true);
});

test('a closed screen asks for no vehicles', async () => {
  const map = onMap(new ReservationMap());
  const opening = map.show(await listed('3002_0'));
  // Closes while show is still under way. The requests are looked at only after it has ended, so a
  // late call would be noticed.
  map.close();
  await opening;
  expect(gateway.requests.map(({ path }) => path)).not.toContain(VEHICLES);
});

test('a line without instructions cannot be booked', async () => {
  const map = await showing('3002_0');
  // This code counts as a success without data, which has a message of its own.
  gateway.next(`${SERVICE}/queryLineRichText`, { code: '9000' });
  expect(await map.getInstructions()).toBeUndefined();
  expect(fail).toHaveBeenLastCalledWith('乘车须知不存在');
});

test('a line whose schedule fails stays listed, without stops', async () => {
  gateway.next(`${SERVICE}/queryAllLine`, { data: [{ lineUuid: '3002_0', operate: '1' }] });
  gateway.next(`${SERVICE}/queryPlan`, { code: '4001' });
  expect(await loadLines()).toMatchObject([{ operate: 0, nearestTime: '', statList: [] }]);
});

// The ends in the name pick the direction. Ends that don't fit still leave the right line, and an
// unknown name falls back to 3002_0.
test.each([
  ['智驾1号线(会展中心-湖滨公园)', '3002_1'],
  ['智驾2号线(别处-别处)', '3003_0'],
  ['停运线', '3002_0'],
])('a reservation on %s shows line %s', async (name, lineUuid) => {
  const line = onMap(new BookedLine());
  await line.show(name);
  expect(line.current().selLine?.lineUuid).toBe(lineUuid);
});
