import dayjs from 'dayjs';

/** What the timetable tells: departures as times of day. */
interface Plan {
  timePlans?: string[] | null;
}

const FORM = 'HH:mm';
/** Minutes by which a vehicle may leave late. */
const TOLERANCE = 5;

/** When the next vehicle leaves, as in "22:00 ~ 22:05"; nothing after the last one. `day`: "2025-01-31 ". */
export function nextDeparture(plans: Plan[], day: string, now = Date.now()): string | undefined {
  const times = plans.flatMap(({ timePlans }) => timePlans ?? []).map((time) => dayjs(day + time));
  const next = times.find((time) => time.isAfter(now));
  return next && `${next.format(FORM)} ~ ${next.add(TOLERANCE, 'minute').format(FORM)}`;
}
