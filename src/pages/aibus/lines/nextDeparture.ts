import dayjs from 'dayjs';

import type { PlanDay } from '@/api/driverlessRecords';

/** Today's next departure: the empty text when all have left, nothing when today is not planned. */
export function nextDeparture(days: PlanDay[] | undefined, now: number): string | undefined {
  const today = dayjs(now).format('YYYY-MM-DD');
  const day = days?.find(({ dateStr }) => dateStr === today);
  if (!day) return undefined;
  const coming = (day.routeResps ?? [])
    .map(({ beginTime }) => dayjs(beginTime).valueOf())
    .filter((time) => time > now);
  return coming.length > 0 ? dayjs(Math.min(...coming)).format('YYYY-MM-DD HH:mm:ss') : '';
}
