import type { Numeric } from '@/api/numeric';
import { myConfig } from '@/app/config';
import { settings } from '@/app/settings/settings';
import { md5Sign } from '@/utils/md5Sign';

/** The partner's discount page, signed so that it lets the rider in. `now` in milliseconds. */
export function partnerAddress(uid: Numeric, umobile: string, now: number): string {
  const { stationId, signingKey } = settings.partnerShop;
  const timestamp = Math.floor(now / 1000);
  const station = `station_id=${stationId}`;
  const rider = `uid=${uid}&umobile=${umobile}`;
  // The fields are signed in the order of their names.
  const sign = md5Sign(`${station}&timestamp=${timestamp}&${rider}&${signingKey}`);
  return `${myConfig.request.peripheryUrl}?${station}&${rider}&timestamp=${timestamp}&sign=${sign}`;
}
