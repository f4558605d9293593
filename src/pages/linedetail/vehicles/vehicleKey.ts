import type { BusInfo } from '@/api/lineRecords';

/** A row stays its vehicle's while that moves. The service may list one number twice. */
export function vehicleKey(vehicles: readonly BusInfo[], index: number): string {
  const { busGps, busGpsxy } = vehicles[index]!;
  const isFirst = vehicles.findIndex((other) => other.busGps === busGps) === index;
  return isFirst ? String(busGps) : [busGps, busGpsxy, index].join();
}
