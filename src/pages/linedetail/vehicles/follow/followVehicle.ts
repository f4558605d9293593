import type { BusInfo, LineVehicles } from '@/api/lineRecords';
import { sameCode } from '@/api/numeric';

interface Followed {
  /** All of the line, those that have passed the rider's station first. */
  vehicles: BusInfo[];
  /** Missing when the line has none at all. */
  busInfo?: BusInfo;
  /** The vehicle followed so far is no longer among them. */
  isLost: boolean;
}

/** Keeps to the rider's vehicle as long as the line has it, then takes the one nearest to the station. */
export function followVehicle(
  { busListBefore, busListAfter }: LineVehicles,
  followed: BusInfo | undefined,
): Followed {
  const [coming, gone] = [busListBefore ?? [], busListAfter ?? []];
  const vehicles = [...gone, ...coming];
  const same = vehicles.find(({ busGps }) => sameCode(busGps, followed?.busGps));
  return { vehicles, busInfo: same ?? coming[0] ?? gone.at(-1), isLost: !!followed && !same };
}
