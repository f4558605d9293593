import type { LineSummary, NearbyStation } from '../../src/api/lineRecords';
import { callsAt } from '../city/directions';
import { stops, type Stop } from '../city/plan';
import type { Call, Service } from '../service';

import { around } from './around';
import { directionOf } from './directionOf';
import { lineDetail, lineSummary, nearbyStation } from './lineRecords';

/** Both directions call at its one pole. */
const SINGLE = '湖滨公园';
/** Metres from one side of a street to the other. */
const STREET = 12;

/** A stop as its poles: one on each side of the street, with the lines that go that way. */
const poles = (stop: Stop): (Stop & { way: string })[] =>
  stop.name === SINGLE
    ? [{ ...stop, way: '' }]
    : [
        { ...stop, way: '_0' },
        { ...stop, way: '_1', x: stop.x + STREET },
      ];

const nearPoles = ({ data }: Call): { stations: NearbyStation[] } => ({
  stations: around(data, stops.flatMap(poles)).map((pole) => ({
    ...nearbyStation(pole),
    stationZhpid: pole.id + pole.way,
    transitionLine: callsAt(pole.id)
      .filter(({ direction }) => direction.uuid.endsWith(pole.way))
      .map(({ direction: { uuid, line }, seq }) => ({
        lineUuid: uuid,
        s2eNum: line.number,
        statSeq: seq,
      })),
  })),
});

/** Asked and answered by a line's number and direction: "K1_0". Under its id it is unknown here. */
const linesByNumber = ({ data }: Call): LineSummary[] =>
  String(data.lineUuids)
    .split(',')
    .flatMap((lineUuid) => {
      const direction = directionOf({ lineUuid });
      const { s2eNum, s2eName } = lineSummary(direction);
      const { lineStart, lineEnd } = lineDetail(direction);
      const workTime = `${lineStart}-${lineEnd}`;
      return lineUuid.startsWith(`${s2eNum}_`) ? [{ lineUuid, s2eName, workTime }] : [];
    });

/** What the voice mode asks: it tells the two sides of a street apart. */
export const nextbusVoice: Service = {
  '/v2/getNearLineByQueryNew': nearPoles,
  '/v2/getLineInfoByUuid': linesByNumber,
};
