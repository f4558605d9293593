import dayjs from 'dayjs';

import type { PlanDay, PlanDeparture } from '@/api/driverlessRecords';
import { sameCode, type Numeric } from '@/api/numeric';

/** What the form offers, and what is chosen. The choice is kept by date and id, never by place. */
export interface Schedule {
  days: PlanDay[];
  dateStr?: string;
  departures: PlanDeparture[];
  planId?: Numeric;
}

export const noSchedule: Schedule = { days: [], departures: [] };

export const hasSeats = ({ hasOnline }: PlanDeparture): boolean => (hasOnline ?? 0) > 0;

/** With its first departure that has seats. Of a sold-out day the first is sent: the server decides. */
export function withDay({ days }: Pick<Schedule, 'days'>, dateStr?: string): Schedule {
  const departures = days.find((day) => day.dateStr === dateStr)?.routeResps ?? [];
  return { days, dateStr, departures, planId: (departures.find(hasSeats) ?? departures[0])?.id };
}

/** Fresh seat counts. A choice that has dropped out is never replaced by another departure. */
export function withAnswer(schedule: Schedule, answer?: PlanDay[]): Schedule {
  if (!answer) return { ...schedule, days: [] };
  const days = answer.filter(({ dateStr }) => dateStr);
  if (!schedule.dateStr) return withDay({ days }, days[0]?.dateStr);
  const day = days.find(({ dateStr }) => dateStr === schedule.dateStr) ?? days[0];
  const kept = day?.routeResps?.find(({ id }) => sameCode(id, schedule.planId));
  const planId = day?.dateStr === schedule.dateStr ? kept?.id : undefined;
  return { ...withDay({ days }, day?.dateStr), planId };
}

export function dayTexts(dateStr: string, now = Date.now()) {
  const day = dayjs(dateStr);
  const ahead = day.diff(dayjs(now).startOf('day'), 'day');
  const label = ['今天', '明天'][ahead] ?? `周${'日一二三四五六'.charAt(day.day())}`;
  return { label, date: day.format('D'), month: day.format('M月') };
}
