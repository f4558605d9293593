import type { Advert } from '@/api/adverts';
import type { Numeric } from '@/api/numeric';
import { OS } from '@/platform/os';
import { parseRecord } from '@/utils/parseRecord';

/** An advert of the advertising SDK has an id for each phone system. */
export interface PlacementIds {
  iOS?: Numeric;
  Android?: Numeric;
}

export const placementIds = (advert: Advert | undefined): PlacementIds =>
  parseRecord<PlacementIds>(advert?.material?.custom);

/** The id on this phone; empty when the advert has none. */
export const placementId = ({ iOS, Android }: PlacementIds): string =>
  String((OS === 'ios' ? iOS : Android) ?? '');
