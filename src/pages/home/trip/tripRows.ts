import type { Routes } from '@/app/navigation/routeTable';
import type { LatLng } from '@/transit/position/homePoint';

interface TripRow {
  label: string;
  /** What the choice of this end starts with. */
  paramsFrom: (position: LatLng) => Routes['TravelPlanningPage'];
}

const HERE = '当前位置';

/** The two ends of a trip from the rider's position, or to it. */
export const tripRows = (swap: boolean): TripRow[] => {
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
