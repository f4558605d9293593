/*
 * Gathers the data of the switcher in two steps: the listed lines with their schedules, then
 * geometry and basic data for the one line that is chosen. Without an answer the list is empty,
 * and a chosen line keeps the geometry it had.
 */
import { queryAllLine, queryLineBasic } from '@/api/driverless';
import { answerOf, successOf } from '@/api/endpoint';

import { loadSchedule, pointsOf } from '../lines/lineCalls';
import {
  downHalfOf,
  isListed,
  operateOf,
  upHalfOf,
  type ChosenLine,
  type LoadedLine,
} from '../lines/lineRecords';
import { answerOrTell } from '../shared/answerOrTell';

/** The lines with their schedules. Each card loads its own strip. */
export async function loadSwitcherLines(counts: () => boolean): Promise<LoadedLine[]> {
  const answer = await answerOrTell(queryAllLine(), counts, '获取路线列表失败');
  // The schedules load side by side, and the list waits for the slowest. Each is spread last, so
  // its fields win over the empty `nearestTime`.
  return Promise.all(
    (answer?.data ?? []).filter(isListed).map(async (line) => ({
      ...line,
      operate: operateOf(line.operate, line),
      nearestTime: '',
      ...(await loadSchedule(line)),
    })),
  );
}

async function withGeometry(line: LoadedLine): Promise<LoadedLine> {
  // Both must be there: a line with stops but no points is fetched anew.
  if (line.linePoints?.length && line.statList?.length) return line;
  const own = await answerOf(pointsOf(line.lineUuid));
  if (!own) return line;
  return {
    ...line,
    linePoints: own.linePoints ?? [],
    statList: own.statList ?? [],
    upPoint: await answerOf(pointsOf(upHalfOf(line.lineUuid))),
    downPoint: await answerOf(pointsOf(downHalfOf(line.lineUuid))),
  };
}

/** What the map needs of a line. It goes without whatever fails. */
export async function completeLine(line: LoadedLine): Promise<ChosenLine> {
  const lineInfo = await withGeometry(line);
  const basic = await successOf(queryLineBasic({ lineUuid: line.lineUuid }));
  return { lineInfo, lineBasic: basic?.data ?? undefined, operate: line.operate };
}
