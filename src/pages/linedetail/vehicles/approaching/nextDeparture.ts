import dayjs from 'dayjs';

/** What the timetable tells: departures as times of day. */
export interface Plan {
  timePlans?: string[] | null;
}

const FORM = 'HH:mm';
/** Minutes by which a vehicle may leave late. */
const TOLERANCE = 5;

/**
 * When the next vehicle leaves, as in "22:00 ~ 22:05". The last one stays for as long as it may leave
 * late; then there is nothing. `day`: "2025-01-31 ".
 */
export function nextDeparture(plans: Plan[], day: string, now = Date.now()): string | undefined {
  const times = plans.flatMap(({ timePlans }) => timePlans ?? []).map((time) => dayjs(day + time));
  const next =
    times.find((time) => time.isAfter(now)) ??
    times.find((time) => time.add(TOLERANCE, 'minute').isAfter(now));
  return next && `${next.format(FORM)} ~ ${next.add(TOLERANCE, 'minute').format(FORM)}`;
}
