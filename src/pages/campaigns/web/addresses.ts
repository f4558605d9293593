import type { Mission } from '@/api/missionRecords';
import type { Numeric } from '@/api/numeric';
import { myConfig } from '@/app/config';
import { isListed } from '@/app/listedOrigins';
import { settings } from '@/app/settings/settings';

/** Any advert can name the lottery's screen: the rider's token goes to listed sites only. */
export function lotteryAddress(
  urlLink: string | undefined,
  group: Numeric | undefined,
  token: string | null,
) {
  if (urlLink !== myConfig.request.awardh5 && !isListed(urlLink)) return undefined;
  const [code, rider] = [group ?? '', token].map((value) => encodeURIComponent(String(value)));
  return `${urlLink}?missionGroupCode=${code}&token=${rider}&source=app`;
}

/** The page reads plain JSON from its address: only what would cut or change it is encoded. */
const inAddress = (value: unknown) =>
  JSON.stringify(value).replace(/[%&#+\s]/g, encodeURIComponent);

export function stationsAddress(stations: unknown[], { customObj, missionName }: Mission): string {
  const query = `areaStationsInfo=${inAddress(stations)}&areaInfo=${inAddress({ customObj, missionName })}`;
  return `${settings.pages.labourCampaign}?${query}`;
}
