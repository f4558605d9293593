import type { SafetyTransfer } from '../../src/api/tripRecords';
import { directions } from '../city/directions';
import { toDegrees } from '../city/places';
import type { Endpoint } from '../service';

import { lineSummary } from './lineRecords';

function direction(uuid: string) {
  const found = directions.find((one) => one.uuid === uuid);
  if (!found) throw new Error(`There is no direction ${uuid}`);
  const { s2eNum, s2eName } = lineSummary(found);
  return { uuid, name: `${s2eNum}(${s2eName})`, stops: found.stops };
}

/** The officer gets off the one line at `stationName`, and on the other. */
function transfer(fromUuid: string, toUuid: string, stationName: string): SafetyTransfer {
  const [from, to] = [direction(fromUuid), direction(toUuid)];
  const stopOf = ({ stops }: typeof from) => stops.find(({ name }) => name === stationName)!;
  const { gCJ02Lat, gCJ02Lng } = toDegrees(stopOf(to));
  return {
    lineUuid: from.uuid,
    lineName: from.name,
    endLineUuid: to.uuid,
    endLineName: to.name,
    stationName,
    statSeqSub: stopOf(from).seq,
    statSeq: stopOf(to).seq,
    latitudeGc: String(gCJ02Lat),
    longitudeGc: String(gCJ02Lng),
  };
}

/** A safety officer's day: out on two lines, and back on the first. */
export const officerPlan: Endpoint = () => [
  transfer('12_0', '103_0', '澈港医院'),
  transfer('103_0', '12_1', '会展中心'),
];
