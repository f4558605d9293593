import dayjs from 'dayjs';

import { successOf } from '@/api/endpoint';
import type { RideSummary } from '@/api/missionRecords';
import { queryConsumerDetail } from '@/api/missions';
import type { Group } from '@/missions/groups';

type Time = string | null | undefined;
type Rides = RideSummary['consDetail'];

/** Whether a window's first and last moment belong to it. */
export type Bounds = 'included' | 'excluded';

/** A time that is missing is no number, like one that can't be read. */
const momentOf = (time: Time) => dayjs(time || null).valueOf();

/** A time or a bound that is missing or unreadable lies in no window. */
export function isInWindow(time: Time, [start, end]: [Time, Time], bounds: Bounds): boolean {
  const [moment, first, last] = [momentOf(time), momentOf(start), momentOf(end)];
  return bounds === 'included'
    ? first <= moment && moment <= last
    : first < moment && moment < last;
}

/** The server sends one ride as a text, or several as a list. */
export const rideList = (rides: Rides): string[] => (rides ? [rides].flat() : []);

/** Whether any of the rides was made while the group runs. A ride's time is its second field. */
export const rodeDuring = (group: Group, rides: Rides, bounds: Bounds): boolean =>
  rideList(rides).some((ride) =>
    isInWindow(String(ride).split(',')[1], [group.actStartTime, group.actEndTime], bounds),
  );

/** Nothing where the call failed. */
export async function loadRides(): Promise<RideSummary | undefined> {
  const answer = await successOf(queryConsumerDetail({ data: '' }));
  return answer && (answer.data || {});
}
