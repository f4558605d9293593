/*
 * Gets the list of lines and completes each listed one with schedule and geometry, then shapes a
 * line for the map screen's params.
 */
import { queryAllLine } from '@/api/driverless';
import type { DriverlessLine } from '@/api/driverlessRecords';
import { successOf } from '@/api/endpoint';

import { loadGeometry, loadSchedule, noGeometry } from '../lines/lineCalls';
import { isListed, isOperating, type ChosenLine, type LoadedLine } from '../lines/lineRecords';

async function loadLine(line: DriverlessLine): Promise<LoadedLine> {
  const schedule = await loadSchedule(line);
  // Geometry is asked for only once a schedule is there; lacking either, noGeometry fills in.
  const geometry = (schedule && (await loadGeometry(line.lineUuid))) ?? noGeometry;
  // Later entries win: the empty time gives way to the schedule's, and operate ends as 1 or 0.
  return { ...line, nearestTime: '', ...schedule, ...geometry, operate: isOperating(line) ? 1 : 0 };
}

/** Each with all that the map needs to draw it at once. Nothing where the list can't be had. */
export async function loadLines(): Promise<LoadedLine[] | undefined> {
  // An answer without data gives an empty list, a failed one undefined.
  const answer = await successOf(queryAllLine());
  return answer && Promise.all((answer.data ?? []).filter(isListed).map(loadLine));
}

export function asChosen(line: LoadedLine): ChosenLine {
  const { statList, lineUuid, lineName, s2eName, workTime, lineMeter, lineStart, lineEnd } = line;
  return {
    lineInfo: line,
    lineBasic: { statList, lineUuid, lineName, s2eName, workTime, lineMeter, lineStart, lineEnd },
    operate: line.operate,
  };
}
