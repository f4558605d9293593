import type { BusInfo, StationInfo } from '@/api/lineRecords';
import { stopsAway } from '@/transit/records/vehicles';
import { formatTime } from '@/utils/formatTime';

const distance = (metres: number) =>
  metres < 1000 ? `${metres}m` : `${(metres / 1000).toFixed(2)}km`;

/** A vehicle as the lists of vehicles tell it, seen from the rider's station. */
export const vehicleTexts = (bus: BusInfo, station: StationInfo) => ({
  time: formatTime(bus.busCal, 'H:mm'),
  way: `${Math.max(0, stopsAway(station, bus))}站 / ${distance(Number(bus.busSemeter ?? 0))}`,
  number: `编号 ${bus.busGps}`,
});

export const hasCooling = ({ busNoaircond }: BusInfo): boolean => String(busNoaircond) === '0';
