import dayjs from 'dayjs';

import type { PlanDay } from '../../src/api/driverlessRecords';

import { routes, type Route } from './lines';

export const HEADWAY_MS = 10 * 60_000;
const SEATS = 6;
const DAYS = 7;

export interface Departure {
  route: Route;
  /** Milliseconds since 1970. */
  leaves: number;
}

export const timeText = (ms: number): string => dayjs(ms).format('YYYY-MM-DD HH:mm:ss');

export const nextLeaving = (now: number): number => (Math.floor(now / HEADWAY_MS) + 1) * HEADWAY_MS;

/** The id holds the time, and in its last two digits the route. */
export const planIdOf = ({ route, leaves }: Departure): number =>
  (leaves / HEADWAY_MS) * 100 + routes.indexOf(route);

export function departureOf(planId: unknown): Departure | undefined {
  const route = routes[Number(planId) % 100];
  return route && { route, leaves: Math.floor(Number(planId) / 100) * HEADWAY_MS };
}

/** Seats that others have left. The third departure from now is always sold out. */
export const seatsOf = ({ leaves }: Departure, now: number): number =>
  leaves === nextLeaving(now) + 2 * HEADWAY_MS ? 0 : SEATS;

/** The coming departures of today and six more days. */
export function schedule(route: Route, now: number, freeSeats: (one: Departure) => number) {
  const days: PlanDay[] = [];
  const end = dayjs(now).startOf('day').add(DAYS, 'day').valueOf();
  for (let leaves = nextLeaving(now); leaves < end; leaves += HEADWAY_MS) {
    const beginTime = timeText(leaves);
    const dateStr = beginTime.slice(0, 10);
    if (days.at(-1)?.dateStr !== dateStr) days.push({ dateStr, routeResps: [] });
    const one = { route, leaves };
    days.at(-1)?.routeResps?.push({ id: planIdOf(one), beginTime, hasOnline: freeSeats(one) });
  }
  return days;
}
