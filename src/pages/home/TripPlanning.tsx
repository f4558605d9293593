import { useState } from 'react';

import type { Routes } from '@/app/navigation/routeTable';
import { routerHelper } from '@/app/navigation/routerHelper';
import { TripEnds } from '@/components/TripEnds';
import type { LatLng } from '@/transit/position/homePoint';

interface TripRow {
  label: string;
  /** What the choice of this end starts with. */
  paramsFrom: (position: LatLng) => Routes['TravelPlanningPage'];
}

const HERE = '当前位置';

/** The two ends of a trip from the rider's position, or to it. */
const tripRows = (swap: boolean): TripRow[] => {
  const toHere = (position: LatLng) => ({ end: { ...position, name: HERE } });
  return swap
    ? [
        { label: '出发位置', paramsFrom: (position) => ({ ...toHere(position), edit: 'start' }) },
        { label: HERE, paramsFrom: (position) => ({ ...toHere(position), edit: 'end' }) },
      ]
    : [
        { label: HERE, paramsFrom: () => ({ end: {}, edit: 'start' }) },
        { label: '您要去的位置', paramsFrom: (start) => ({ start, edit: 'end' }) },
      ];
};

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
