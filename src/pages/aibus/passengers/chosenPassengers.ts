import { useEffect, useState } from 'react';

import { answerOf } from '@/api/answers';
import type { Passenger } from '@/api/driverlessRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import { store } from '@/app/store';
import { useReturn } from '@/app/useReturn';
import { useLatest } from '@/utils/latest';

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

/** The passengers of a booking screen: none at first, then those that the chooser has stored. */
export function useChosenPassengers() {
  const [passengers, setPassengers] = useState<Passenger[]>([]);
  const reads = useLatest();
  useEffect(() => void answerOf(store.delete('checkedUser')), []);

  const keep = (kept: Passenger[]) => {
    reads.cancel();
    setPassengers(kept);
    void answerOf(store.save('checkedUser', kept));
  };
  useReturn(() => {
    const isCurrent = reads.begin();
    void storedPassengers().then((stored) => {
      if (!stored || !isCurrent()) return;
      if (stored.length > MOST_PASSENGERS) keep(stored.slice(0, MOST_PASSENGERS));
      else setPassengers(stored);
    });
  });

  const remove = (passenger: Passenger) => keep(passengers.filter((one) => one !== passenger));
  return { passengers, remove };
}
