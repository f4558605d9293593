import { useState } from 'react';

import { routerHelper } from '@/app/navigation/routerHelper';
import { TripEnds } from '@/components/TripEnds';
import type { LatLng } from '@/transit/position/homePoint';

import { tripRows } from './tripRows';

/** Where from and where to: a tap leads to the choice of that end. */
export function TripPlanning({ getPosition }: { getPosition: () => LatLng }) {
  const [swap, setSwap] = useState(false);
  const [start, end] = tripRows(swap).map(({ label, paramsFrom }) => ({
    label,
    onPress: () =>
      routerHelper.navigate({ name: 'TravelPlanningPage', params: paramsFrom(getPosition()) }),
  }));
  return <TripEnds start={start!} end={end!} onSwap={() => setSwap(!swap)} />;
}
