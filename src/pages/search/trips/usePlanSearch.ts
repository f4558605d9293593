/*
 * Starts the search when the screen mounts and mirrors its view into React state: `PlanSearch`
 * gets `setView` to report through, and the caller gets the latest view along with the search.
 */
import { useEffect, useState } from 'react';

import { dataOf } from '@/api/dataOf';
import { NETWORK_FAILURE } from '@/api/http';
import { searchBusTransfer } from '@/api/lineData';
import type { TripAnswer, TripRequest } from '@/api/tripRecords';
import { toastUtil } from '@/components/overlay/toast';
import { useCloseable } from '@/utils/useCloseable';

import type { Trip } from '../routes';

import { PlanSearch, type PlansView } from './PlanSearch';

const find = async (request: TripRequest): Promise<TripAnswer> =>
  (await dataOf(searchBusTransfer(request))) ?? {};

/** The ways of a trip, from the moment that its screen opens until it closes. */
export function usePlanSearch(trip: Trip) {
  const [view, setView] = useState<PlansView>({ trip, strategy: 0 });
  const search = useCloseable(
    () => new PlanSearch(view, find, setView, () => toastUtil.message(NETWORK_FAILURE)),
  );
  // `void` makes the effect return nothing; React would take a returned promise for a cleanup.
  useEffect(() => void search.search(), [search]);
  return { view, search };
}
