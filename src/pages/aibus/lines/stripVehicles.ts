import type { DriverlessStop, DriverlessVehicle } from '@/api/driverlessRecords';
import { sameCode } from '@/api/numeric';
import { metresBetween } from '@/transit/position/geo';

const AT_STOP_METRES = 120;
const NEAR_STOP_METRES = 200;

export interface StripVehicles {
  up: DriverlessVehicle[];
  down: DriverlessVehicle[];
  /** The stops of the down half. Without any, the up vehicles show along the whole strip. */
  downStops: number;
}

const metresFrom = (stop: DriverlessStop, { gCJ02Lng, gCJ02Lat }: DriverlessVehicle) =>
  metresBetween(
    [Number(stop.longitudeGc || stop.longitude), Number(stop.latitudeGc || stop.latitude)],
    [Number(gCJ02Lng), Number(gCJ02Lat)],
  );

/** Those that stand at a stop or head for it. The down half begins where the up half ends. */
export function vehiclesAt(stop: DriverlessStop, { up, down, downStops }: StripVehicles) {
  const isDown = downStops > 0 && stop.statSeq > downStops;
  const counted = isDown ? stop.statSeq - downStops + 1 : stop.statSeq;
  return (isDown ? down : up)
    .filter(({ lineWstationN }) => sameCode(lineWstationN, counted))
    .map((vehicle) => ({ isAtStop: metresFrom(stop, vehicle) < AT_STOP_METRES }));
}

/** Place of the first stop with a vehicle close by, or -1. */
export const firstBusyStop = (stops: DriverlessStop[], vehicles: DriverlessVehicle[]): number =>
  stops.findIndex((stop) =>
    vehicles.some(
      (one) =>
        sameCode(one.lineWstationN, stop.statSeq) && metresFrom(stop, one) < NEAR_STOP_METRES,
    ),
  );
