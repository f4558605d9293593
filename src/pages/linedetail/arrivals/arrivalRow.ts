/*
 * Turns the state of the line and of its vehicles into one row to show. The order of the checks is
 * the rule: a suspended line comes before a closed station, both before missing data, and vehicles
 * count only once they belong to the rider's station.
 */
import type { LineDetail } from '@/api/lineRecords';
import { sameCode } from '@/api/numeric';
import { pickBusCrowdingLevel, type CrowdingLevel } from '@/transit/crowding/crowding';
import { isClosed } from '@/transit/records/stations';
import { untilLast } from '@/utils/serviceHours';

import type { LineState, VehicleState } from '../session/LineState';

import { arrivalCard, type ArrivalCard } from './arrivalCard';

/** What stands over the strip of stations. */
export type ArrivalRow =
  /** Nobody needs to wait here. */
  | { closed: string }
  | { cards: (ArrivalCard & { level: CrowdingLevel | null })[] }
  /** No vehicle is on its way. */
  | { wait: string };

const SHOWN = 2;

/**
 * An exact 0 gives an empty text, so the row stays but claims neither that a vehicle will come nor
 * that the last has left.
 */
function waitText(line: LineDetail, now: number): string {
  const left = untilLast(line, now);
  if (left > 0) return '等候发车';
  return left < 0 ? '已过末班时间' : '';
}

export function arrivalRow(
  line: LineState,
  vehicles: VehicleState,
  isOutOfService: boolean,
  now = Date.now(),
): ArrivalRow {
  const { lineDetail, stationInfo } = line;
  const { busInfoList, crowding } = vehicles;
  if (isOutOfService) return { closed: '该线路暂时停运' };
  if (stationInfo && isClosed(stationInfo, line.stopStates)) {
    return { closed: '该站点暂不停靠，恢复时间未定' };
  }
  // Until they are asked for this station, the times are those of another.
  if (!lineDetail || !stationInfo || !sameCode(vehicles.seenFrom, stationInfo.statSeq)) {
    // With a station chosen, only the vehicles' failure counts; an older failure of the line must
    // not hide that the new times are still loading.
    const { failure } = stationInfo ? vehicles : line;
    return { wait: failure || '加载中...' };
  }
  // The times are for this station by now, so an empty list means that no vehicle is coming, not
  // that loading goes on. An old list also outlives a failed refresh.
  if (busInfoList.length === 0) return { wait: waitText(lineDetail, now) };
  const cards = busInfoList.slice(0, SHOWN).map((bus) => ({
    ...arrivalCard(bus, stationInfo),
    level: pickBusCrowdingLevel(crowding, bus),
  }));
  return { cards };
}
