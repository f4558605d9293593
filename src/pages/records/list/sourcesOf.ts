import type { City } from '@/codes/cities';

import { homeBus, lanheBus, qiyuanBus, thirdCityBus } from './gatewaySources';
import type { RideSource } from './RideSource';
import { district, metro } from './sdkSources';

/** Opens on the metro's rides or on the district's, else on the buses of the rider's city. */
export type RideRecordParams = { isDT?: boolean; isXw?: boolean } | undefined;

/** Which rides are on view. */
export interface Shelf {
  city?: City['code'];
  /** Index among the city's sources. */
  tab: number;
}

const sources: Record<City['code'], RideSource[]> = {
  1: [homeBus, metro, district],
  2: [qiyuanBus],
  3: [lanheBus],
  4: [thirdCityBus(4)],
  5: [thirdCityBus(5)],
  6: [thirdCityBus(6)],
};

/** The tabs of a city. */
export const sourcesOf = (city: Shelf['city']): RideSource[] => (city ? sources[city] : []);

/** Only the home city has a metro and a district, whichever city is the rider's own. */
export function firstShelf(params: RideRecordParams, ownCity: Shelf['city']): Shelf {
  const asked = (params?.isDT === true && metro) || (params?.isXw === true && district);
  return asked ? { city: '1', tab: sources[1].indexOf(asked) } : { city: ownCity, tab: 0 };
}
