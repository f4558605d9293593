import type { StationInfo } from '@/api/lineRecords';
import { metresBetween } from '@/transit/position/geo';
import { stopsAway } from '@/transit/records/vehicles';

import type { LineVehicle } from '../session/LineState';

/** The vehicles at one place of the strip, drawn as one. */
export interface MarkedVehicles {
  picture: 'razode_car' | 'double_car' | 'bus_car';
  /** One of them turns before the end of the line. */
  isShortTurn: boolean;
  /** Told from 2 on. */
  count: number;
}

export interface StationVehicles {
  atStop?: MarkedVehicles;
  /** On the way from the station before. */
  before?: MarkedVehicles;
}

/** Metres from the station up to which a vehicle is drawn there, and up to which it is counted there. */
const DRAWN_AT_STOP = 120;
const COUNTED_AT_STOP = 200;

const pictureOf = ({ isRazOdeBus, isDoubleBus }: LineVehicle) => {
  if (isRazOdeBus) return 'razode_car';
  return isDoubleBus ? 'double_car' : 'bus_car';
};

/** The vehicles that head to a station or stand there. */
export function stripVehicles(
  station: StationInfo,
  vehicles: LineVehicle[],
  tripIds: string[],
): StationVehicles {
  const place = ({ gCJ02Lng, gCJ02Lat }: StationInfo | LineVehicle): [number, number] => [
    Number(gCJ02Lng),
    Number(gCJ02Lat),
  ];
  const heading = vehicles
    .filter((vehicle) => stopsAway(station, vehicle) === 0)
    .map((vehicle) => ({ vehicle, metres: metresBetween(place(station), place(vehicle)) }));
  const counted = heading.filter(({ metres }) => metres < COUNTED_AT_STOP).length;

  const markOf = (drawn: typeof heading, count: number): MarkedVehicles | undefined => {
    const top = drawn.at(-1);
    if (!top) return undefined;
    const isShortTurn = drawn.some(({ vehicle }) => tripIds.includes(String(vehicle.busGps)));
    return { picture: pictureOf(top.vehicle), isShortTurn, count };
  };
  return {
    atStop: markOf(
      heading.filter(({ metres }) => metres < DRAWN_AT_STOP),
      counted,
    ),
    before: markOf(
      heading.filter(({ metres }) => !(metres < DRAWN_AT_STOP)),
      heading.length - counted,
    ),
  };
}
