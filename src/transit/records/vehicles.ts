import type { BusInfo, StationInfo, VehicleKindList } from '@/api/lineRecords';

/** What a vehicle looks like on the strip and on the map. */
export interface VehicleLook {
  /** One of the yaoyao fleet. */
  isRazOdeBus: boolean;
  isDoubleBus: boolean;
}

const numbersOf = (kinds: VehicleKindList, kind: string): string[] =>
  kinds[kind]?.busNo?.split(',') ?? [];

/** Adds to each vehicle what it looks like. */
export function withLooks(vehicles: BusInfo[], kinds: VehicleKindList): (BusInfo & VehicleLook)[] {
  const [yaoyao, doubleDeckers] = [numbersOf(kinds, '99'), numbersOf(kinds, '2')];
  return vehicles.map((vehicle) => ({
    ...vehicle,
    isRazOdeBus: yaoyao.includes(String(vehicle.busGps)),
    isDoubleBus: doubleDeckers.includes(String(vehicle.busGps)),
  }));
}

/** Stops up to the station; 0 is its next one. Below 0 it has passed, and riders are shown 0. */
export const stopsAway = (
  { statSeq }: Pick<StationInfo, 'statSeq'>,
  { lineWstationN }: Pick<BusInfo, 'lineWstationN'>,
): number => Number(statSeq) - Number(lineWstationN);
