import type { CharterAddress } from '@/api/charterRecords';
import { sameCode, type Numeric } from '@/api/numeric';

/** A row of the form. `xys` is empty until its place is chosen. */
export interface Waypoint {
  id: number;
  name: string;
  xys: string;
}

const unchosen = (id: number): Waypoint => ({ id, name: '请选择途径点', xys: '' });

export const firstWaypoints = [unchosen(-1)];

/** A row's id is the time of its making, or later where that is taken. */
export const withNewRow = (rows: Waypoint[], now: number): Waypoint[] => [
  ...rows,
  unchosen(Math.max(now, ...rows.map(({ id }) => id + 1))),
];

export const withPlace = (rows: Waypoint[], id: Numeric, place: CharterAddress): Waypoint[] =>
  rows.map((row) =>
    sameCode(row.id, id) ? { ...row, name: place.name, xys: place.location } : row,
  );

/** The chosen rows as the server takes them. */
export function middlenodeOf(rows: Waypoint[]): string | undefined {
  const chosen = rows.filter(({ xys }) => xys);
  return chosen.length > 0 ? JSON.stringify(chosen) : undefined;
}
