import { successOf } from '@/api/answers';
import type { RideSummary } from '@/api/missionRecords';
import { queryConsumerDetail } from '@/api/missions';
import { isInWindow, type Bounds } from '@/missions/activityWindow';
import type { Group } from '@/missions/groups';

type Rides = RideSummary['consDetail'];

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
