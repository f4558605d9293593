import { getNearLineByQuery, queryLinePoint, queryPlan } from '@/api/driverless';
import type { DriverlessLine, DriverlessStop, LineGeometry } from '@/api/driverlessRecords';
import { successOf } from '@/api/endpoint';
import { SUCCESS, type ResponseEnvelope } from '@/api/envelope';
import { getLineSingleDir } from '@/api/lineData';
import { store } from '@/app/store';
import type { LatLng } from '@/transit/position/homePoint';

import { downHalfOf, upHalfOf, type Halves } from './lineRecords';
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

/** A line's path and stops with both halves; nothing where it has none, or any call fails. */
export async function loadGeometry(lineUuid: string): Promise<Geometry | undefined> {
  try {
    const own = await pointsOf(lineUuid);
    const upPoint = await pointsOf(upHalfOf(lineUuid));
    const downPoint = await pointsOf(downHalfOf(lineUuid));
    if (!own) return undefined;
    return { linePoints: own.linePoints ?? [], statList: own.statList ?? [], upPoint, downPoint };
  } catch {
    return undefined;
  }
}

/** Nothing where the call fails. */
export async function loadSchedule({ lineUuid }: DriverlessLine) {
  try {
    const planData = dataIn(await queryPlan({ lineUuid }));
    return { planData, nearestTime: nextDeparture(planData, Date.now()) ?? '' };
  } catch {
    return undefined;
  }
}

export const askNearestStops = ({ lng, lat }: LatLng, lineUuid?: string) =>
  getNearLineByQuery({ lon: lng, lat, radius: '500', lineUuid, ctype: 'gcj02' });

/** The lines without a second direction: as the server has them, else as they were stored. */
export async function fetchLineSingleDir() {
  const answer = await successOf(getLineSingleDir());
  if (!answer) return (await store.get('lineSingleDir')) ?? [];
  await store.save('lineSingleDir', answer.data ?? []);
  return answer.data ?? [];
}
