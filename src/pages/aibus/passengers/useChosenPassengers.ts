/*
 * Keeps a booking screen's passengers in React state and in step with the store's `checkedUser`
 * entry. Each run of the useReturn callback reads that entry back, and removals and trims are
 * written to it.
 */
import { useEffect, useState } from 'react';

import type { Passenger } from '@/api/driverlessRecords';
import { answerOf } from '@/api/endpoint';
import { store } from '@/app/store';
import { useReturn } from '@/app/useReturn';
import { useLatest } from '@/utils/latest';

import { MOST_PASSENGERS, storedPassengers } from './chosenPassengers';

/** The passengers of a booking screen: none at first, then those that the chooser has stored. */
export function useChosenPassengers() {
  const [passengers, setPassengers] = useState<Passenger[]>([]);
  const reads = useLatest();
  // The empty dependency list clears the entry once per mount, so an earlier booking's choice is
  // not picked up.
  useEffect(() => void answerOf(store.delete('checkedUser')), []);

  const keep = (kept: Passenger[]) => {
    // Without this, a read still under way could put the older list back.
    reads.cancel();
    setPassengers(kept);
    void answerOf(store.save('checkedUser', kept));
  };
  useReturn(() => {
    const counts = reads.begin();
    void storedPassengers().then((stored) => {
      if (!stored || !counts()) return;
      if (stored.length > MOST_PASSENGERS) keep(stored.slice(0, MOST_PASSENGERS));
      else setPassengers(stored);
    });
  });

  // Compares by reference: pass the very object from `passengers`, not a copy.
  const remove = (passenger: Passenger) => keep(passengers.filter((one) => one !== passenger));
  return { passengers, remove };
}
