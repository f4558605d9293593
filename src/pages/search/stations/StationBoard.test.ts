/*
 * Drives `StationBoard` with stubbed calls and records each view that it reports. The tests look
 * at the last view: whose lines it has when a second station is opened during the first, and which
 * state and message an empty result leads to.
 */
import { RequestFailure } from '@/api/envelope';
import type { TransferLine } from '@/api/lineRecords';

import { StationBoard, type BoardCalls, type BoardView } from './StationBoard';

const line = (lineUuid: string): TransferLine => ({
  lineUuid,
  lineId: lineUuid,
  lineNum: lineUuid,
  statSequ: 1,
});

/**
 * By default each station has one line named after its id, so a test replaces just the call that
 * it is about.
 */
function open(calls: Partial<BoardCalls>) {
  const views: BoardView[] = [];
  const tell = jest.fn();
  const all: BoardCalls = {
    getLines: async (id) => [line(String(id))],
    addVehicles: async (lines) => lines,
    tell,
    ...calls,
  };
  const board = new StationBoard(all, (view) => views.push(view));
  const shown = () => {
    const { station, lines, state } = views.at(-1)!;
    return [station.name, lines.map(({ lineUuid }) => lineUuid), state];
  };
  return { board, shown, tell };
}

test('another station empties the board, and the answers of the one before no longer count', async () => {
  const answers: ((lines: TransferLine[]) => void)[] = [];
  const addVehicles = () => new Promise<TransferLine[]>((resolve) => answers.push(resolve));
  const { board, shown } = open({ addVehicles });
  const first = board.show({ stationZhpid: 'Z1', name: 'A' });
  // Lets the first load get as far as `addVehicles`. If the second station came sooner, the first
  // would give up before that call and leave no resolver in `answers`.
  await new Promise(process.nextTick);
  const second = board.show({ stationZhpid: 'Z2', name: 'B' });
  await new Promise(process.nextTick);
  expect(shown()).toEqual(['B', [], 'loading']);
  answers[1]!([line('2')]);
  answers[0]!([line('1')]);
  expect(await Promise.all([first, second])).toEqual([false, true]);
  expect(shown()).toEqual(['B', ['2'], 'idle']);
});

test.each<[string, Partial<BoardCalls>, BoardView['state'], string[]]>([
  ['no line calls there', { getLines: async () => [] }, 'idle', ['没有线路经过此公交站']],
  ['the service does not know it', { getLines: async () => undefined }, 'idle', []],
  ['the vehicles are missing', { addVehicles: async () => undefined }, 'failed', []],
  [
    'it is refused',
    { getLines: () => Promise.reject(new RequestFailure('坏了', '5000')) },
    'failed',
    ['5000'],
  ],
  [
    'there is no network',
    { getLines: () => Promise.reject(new RequestFailure('x')) },
    'failed',
    ['网络开小差了，请稍后再试'],
  ],
])('the board is empty when %s', async (_, calls, state, told) => {
  const { board, shown, tell } = open(calls);
  // False stands for no lines and for a failure alike. The state tells them apart: an empty list
  // ends as "idle", undefined as "failed".
  expect(await board.show({ stationZhpid: 'Z1', name: 'A' })).toBe(false);
  expect(shown()).toEqual(['A', [], state]);
  // A refusal is told by its code, here 5000, and not by its message; without a code the network
  // text is told.
  expect(tell.mock.calls.flat()).toEqual(told);
});

test('a station without an id is not asked for', async () => {
  const getLines = jest.fn();
  const { board } = open({ getLines });
  await board.show({ name: 'A' });
  expect(getLines).not.toHaveBeenCalled();
});
