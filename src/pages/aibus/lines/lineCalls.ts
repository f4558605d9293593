import { answerOf, rowsOf, successOf } from '@/api/answers';
import {
  getNearLineByQuery,
  queryAllLine,
  queryLineBasic,
  queryLinePoint,
  queryPlan,
} from '@/api/driverless';
import type { DriverlessLine, DriverlessStop, LineGeometry } from '@/api/driverlessRecords';
import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import { getLineSingleDir } from '@/api/lineData';
import { store } from '@/app/store';
import type { LatLng } from '@/transit/position/homePoint';

import { answerOrTell } from '../shared/answerOrTell';

import {
  downHalfOf,
  isListed,
  isOperating,
  operateOf,
  upHalfOf,
  type ChosenLine,
  type Halves,
  type LoadedLine,
} from './lineRecords';
import { nextDeparture } from './nextDeparture';

export interface Geometry extends Halves {
  linePoints: NonNullable<LineGeometry['linePoints']>;
  statList: DriverlessStop[];
}

export const noGeometry: Geometry = {
  linePoints: [],
  statList: [],
  upPoint: undefined,
  downPoint: undefined,
};

const dataIn = <Data>({ code, data }: ResponseEnvelope<Data>) =>
  (code === SUCCESS && data) || undefined;

/** The path and stops of a line or a half. Rejects where the call fails. */
export const pointsOf = async (lineUuid: string) => dataIn(await queryLinePoint({ lineUuid }));

/** A line's path and stops with both halves: null where it has none, nothing where any call fails. */
export async function loadGeometry(lineUuid: string): Promise<Geometry | null | undefined> {
  try {
    const own = await pointsOf(lineUuid);
    const upPoint = await pointsOf(upHalfOf(lineUuid));
    const downPoint = await pointsOf(downHalfOf(lineUuid));
    if (!own) return null;
    return { linePoints: own.linePoints ?? [], statList: own.statList ?? [], upPoint, downPoint };
  } catch {
    return undefined;
  }
}

/** Nothing where the call fails. */
async function loadSchedule({ lineUuid }: DriverlessLine) {
  try {
    const planData = dataIn(await queryPlan({ lineUuid }));
    return { planData, nearestTime: nextDeparture(planData, Date.now()) ?? '' };
  } catch {
    return undefined;
  }
}

async function loadWhole(line: DriverlessLine): Promise<LoadedLine> {
  const schedule = await loadSchedule(line);
  const geometry = (schedule && (await loadGeometry(line.lineUuid))) ?? noGeometry;
  return { ...line, nearestTime: '', ...schedule, ...geometry, operate: isOperating(line) ? 1 : 0 };
}

/** Each with all that the map needs to draw it at once. Nothing where the list can't be had. */
export async function loadLines(): Promise<LoadedLine[] | undefined> {
  const lines = await rowsOf(queryAllLine());
  return lines && Promise.all(lines.filter(isListed).map(loadWhole));
}

/** With their schedules alone: each card of the switcher loads its own strip. */
export async function loadSwitcherLines(
  isCurrent: () => boolean,
): Promise<LoadedLine[] | undefined> {
  const answer = await answerOrTell(queryAllLine(), isCurrent, '获取路线列表失败');
  if (!answer?.isSuccess) return undefined;
  return Promise.all(
    (answer.data ?? []).filter(isListed).map(async (line) => ({
      ...line,
      operate: operateOf(line.operate, line),
      nearestTime: '',
      ...(await loadSchedule(line)),
    })),
  );
}

async function withGeometry(line: LoadedLine): Promise<LoadedLine> {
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

/** What the map needs of a line from the switcher. It goes without whatever fails. */
export async function completeLine(line: LoadedLine): Promise<ChosenLine> {
  const lineInfo = await withGeometry(line);
  const basic = await successOf(queryLineBasic({ lineUuid: line.lineUuid }));
  return { lineInfo, lineBasic: basic?.data ?? undefined, operate: line.operate };
}

export const askNearestStops = ({ lng, lat }: LatLng, lineUuid?: string) =>
  getNearLineByQuery({ lon: lng, lat, radius: '500', lineUuid, ctype: 'gcj02' });

/** The lines without a second direction: as the server has them, else as they were stored. */
export async function loadOneWayLines() {
  const lines = await rowsOf(getLineSingleDir());
  if (!lines) return (await store.get('lineSingleDir')) ?? [];
  await store.save('lineSingleDir', lines);
  return lines;
}
