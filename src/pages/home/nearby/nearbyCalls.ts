import { dataOr } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import { getLineInfoByIds, getNearLineByQuery, getNearTransitionInfo } from '@/api/lineData';
import { store } from '@/app/store';
import { toastUtil } from '@/components/overlay/toast';

import { findPosition } from './findPosition';
import { lineStatIds, mergeLive } from './mergeLive';
import type { NearbyCalls } from './Nearby';

/** The line-data service, the store and the phone behind the nearby stations. */
export const nearbyCalls: Omit<NearbyCalls, 'getWeatherInfo'> = {
  findPosition,

  async getStations({ lat, lng }) {
    const query = { lon: lng, lat, radius: '500', ctype: 'gcj02' } as const;
    const { stations } = await dataOr(getNearLineByQuery(query), {});
    return stations ?? [];
  },

  async getBadgeLists() {
    const [discountsLine, lineOutage] = await Promise.all([
      store.get('discountsLine'),
      store.get('lineOutage'),
    ]);
    return { discountsLine: discountsLine ?? [], lineOutage: lineOutage ?? [] };
  },

  async getLines({ stationZhpid }) {
    const { code, data } = await getNearTransitionInfo({ chzhids: String(stationZhpid) });
    return (code === SUCCESS && data?.retList?.[0]?.lineList) || [];
  },

  async _getLineInfoByIds(lines, count) {
    const asked = { lineStatIds: lineStatIds(lines.slice(0, count)) };
    try {
      const { code, data } = await getLineInfoByIds(asked);
      return code === SUCCESS ? mergeLive(lines, Object.values(data ?? {})) : undefined;
    } catch {
      return undefined;
    }
  },

  tell: toastUtil.message,
};
