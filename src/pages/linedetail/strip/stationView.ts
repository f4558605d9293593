import type { StationInfo } from '@/api/lineRecords';
import { sameCode } from '@/api/numeric';
import { isClosed } from '@/transit/records/stations';
import { stopsAway } from '@/transit/records/vehicles';

import type { LineState, VehicleState } from '../session/LineState';

import { stripVehicles, type StationVehicles } from './stripVehicles';

/** Everything that a station of the strip shows. */
export interface StationView extends StationVehicles {
  name?: string | null;
  isFocus: boolean;
  isLarge: boolean;
  /** The line passes it by for now. */
  isClosed: boolean;
  /** So says its note. */
  isNotServed: boolean;
  note?: string | null;
  /** Names of the metro lines. */
  metros: string[];
  /** A vehicle that the rider can wait for heads here. */
  isNextStop: boolean;
}

const NOT_SERVED = 2;

export function stationView(
  station: StationInfo,
  { stationInfo, stopStates }: LineState,
  { busPosition, busInfoList, tripIds }: VehicleState,
): StationView {
  const { statName, statSeq, details, mtroeList } = station;
  return {
    ...stripVehicles(station, busPosition, tripIds),
    name: statName,
    isFocus: sameCode(statSeq, stationInfo?.statSeq),
    isLarge: station.current === true,
    isClosed: isClosed(station, stopStates),
    isNotServed: Number(details?.showType) === NOT_SERVED,
    note: details?.title,
    metros: (mtroeList ?? []).flatMap(({ lineNum }) => lineNum ?? []),
    isNextStop: busInfoList.some((vehicle) => stopsAway(station, vehicle) === 0),
  };
}

/** The same for blind riders. */
export const spokenStation = (station: StationView): string =>
  [
    station.name,
    station.isFocus && '候车站',
    (station.isClosed || station.isNotServed) && '暂不停靠',
    station.note,
    ...station.metros,
    station.atStop && '有车到站',
    station.before && '有车驶来',
  ]
    .filter(Boolean)
    .join('，');
