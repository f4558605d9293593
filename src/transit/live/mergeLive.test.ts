/*
 * Checks the text that asks for several lines at once, and how the answers are laid over those
 * lines.
 */
import type { BusInfo, TransferLine } from '@/api/lineRecords';

import { lineStatIds, mergeLive } from './mergeLive';

const line = (lineUuid: string, statSequ: number) =>
  ({ lineUuid, statSequ, lineNum: lineUuid.split('_')[0] }) as TransferLine;

const lines = [line('12_0', 3), line('47_1', 5), line('8_1', 2)];

it('asks for each line at its own place of the station', () => {
  expect(lineStatIds(lines)).toBe('12_0,3;47_1,5;8_1,2');
});

it('lays an answer over its line, also under the id that the service has for it', () => {
  const busListBefore: BusInfo[] = [];
  // The answers come in another order than the lines, and 48_1 belongs to 47_1: its id wins
  // because the answer is spread last. 8_1 has no answer and stays unchanged.
  const live = ['48_1', '12_0'].map((lineUuid) => ({ lineUuid, busListBefore }));
  expect(mergeLive(lines, live)).toEqual([
    { ...lines[0], busListBefore },
    { ...lines[1], lineUuid: '48_1', busListBefore },
    lines[2],
  ]);
});
