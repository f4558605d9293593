import { directions, type Direction } from '../city/directions';
import { shuttleDirections } from '../driverless/lines';
import { Refusal } from '../refusal';
import type { Fields } from '../service';

/** A call names a direction by its id, or by the line's id or number and the way it goes. */
export function directionOf({ lineUuid, lineId, lineNum, upDownType = '0' }: Fields): Direction {
  const wanted = String(lineUuid ?? `${String(lineId ?? lineNum)}_${String(upDownType)}`);
  const found = [...directions, ...shuttleDirections].find(
    ({ uuid, line }) => uuid === wanted || `${line.number}_${uuid.slice(-1)}` === wanted,
  );
  if (!found) throw new Refusal('3001', `没有${wanted}这条线路`);
  return found;
}
