import { dataOr } from '@/api/answers';
import { getBusCrowded } from '@/api/lineData';
import type { Numeric } from '@/api/numeric';

/** How full a vehicle is: 1 half full at most, 2 up to 80 %, 3 fuller. */
export type CrowdingLevel = 1 | 2 | 3;

/** How full a line's vehicles are. */
export interface LineCrowding {
  vehicleMap: ReadonlyMap<string, CrowdingLevel>;
  /** The first level that the server told, also of a vehicle that it did not name. */
  overallLevel: CrowdingLevel | null;
}

export const EMPTY_LINE_CROWDING: LineCrowding = { vehicleMap: new Map(), overallLevel: null };

type Maybe<T> = T | null | undefined;

/** `rate`: percent. */
export function getCrowdingLevel(rate: Maybe<Numeric>): CrowdingLevel | null {
  const percent = rate == null || rate === '' ? NaN : Number(rate);
  if (Number.isNaN(percent)) return null;
  if (percent <= 50) return 1;
  return percent <= 80 ? 2 : 3;
}

/** Never fails: what nobody can tell is empty. */
export async function fetchLineCrowding(lineUuid: Maybe<string>): Promise<LineCrowding> {
  if (!lineUuid) return EMPTY_LINE_CROWDING;
  const loads = [await dataOr(getBusCrowded({ lineUuid }), [])].flat();
  const levels = loads.flatMap(({ vehicleCode, passengerLoadRate }) => {
    const level = getCrowdingLevel(passengerLoadRate);
    return level ? [[String(vehicleCode ?? ''), level] as const] : [];
  });
  return {
    vehicleMap: new Map(levels.filter(([code]) => code)),
    overallLevel: levels[0]?.[1] ?? null,
  };
}

export const fetchLineCrowdingLevel = async (lineUuid: Maybe<string>) =>
  (await fetchLineCrowding(lineUuid)).overallLevel;

interface NumberedVehicle {
  busGps?: Maybe<Numeric>;
  vehicleCode?: Maybe<Numeric>;
}

export const pickBusCrowdingLevel = (
  crowding: Maybe<LineCrowding>,
  { busGps, vehicleCode }: NumberedVehicle,
): CrowdingLevel | null => crowding?.vehicleMap.get(String(busGps ?? vehicleCode ?? '')) ?? null;
