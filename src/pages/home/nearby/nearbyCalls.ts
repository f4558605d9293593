/*
 * Binds the calls that `Nearby` needs to the real services, fitting the two line-data answers to
 * the shapes it expects.
 */
import { successOf } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import { getNearLineByQuery, getNearTransitionInfo } from '@/api/lineData';
import { toastUtil } from '@/components/overlay/toast';
import { getBadgeLists } from '@/transit/badges/getBadgeLists';
import { addVehicles } from '@/transit/live/addVehicles';
import { findPosition } from '@/transit/position/findPosition';

import type { NearbyCalls } from './Nearby';

/** The line-data service, the store and the phone behind the nearby stations. */
export const nearbyCalls: NearbyCalls = {
  findPosition,
  getBadgeLists,
  addVehicles,

  async getStations({ lat, lng }) {
    // `Nearby` filters by its own limit of 500 metres as well, so a wider radius here alone would
    // show no more stations.
    const query = { lon: lng, lat, radius: '500', ctype: 'gcj02' } as const;
    const answer = await successOf(getNearLineByQuery(query));
    // No answer stays undefined, which `Nearby` takes as a failure; an answer without stations
    // becomes an empty list.
    return answer && (answer.data?.stations ?? []);
  },

  async getLines({ stationZhpid }) {
    const { code, data } = await getNearTransitionInfo({ chzhids: String(stationZhpid) });
    return (code === SUCCESS && data?.retList?.[0]?.lineList) || [];
  },

  tell: toastUtil.message,
};
