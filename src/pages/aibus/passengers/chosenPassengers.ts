import type { Passenger } from '@/api/driverlessRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import { store } from '@/app/store';

export const MOST_PASSENGERS = 3;
export const NO_PASSENGER = '请先添加位乘车人！';

/** Those for whom a booking is under way, in tick order. Nothing where they can't be read. */
export async function storedPassengers(): Promise<Passenger[] | undefined> {
  try {
    const entries = (await store.get('checkedUser')) ?? [];
    return entries.map((entry) => (typeof entry === 'object' ? entry : { id: entry }));
  } catch {
    return undefined;
  }
}

/** The records of those ticked, in tick order. An id without a record is no tick. */
export const recordsOf = (ids: Numeric[], records: Passenger[]): Passenger[] =>
  ids.flatMap((id) => records.find((record) => sameCode(record.id, id)) ?? []);
