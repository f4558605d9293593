/*
 * Puts position, server, toasts and clock behind one interface, through which `VoiceStations`
 * reaches them. A load that fails gives undefined and one that finds nothing may give an empty
 * list; the caller treats the two differently, so they must not be merged.
 */
import { answerOf } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import { getLineInfoByIds, getLineInfoByUuid, getNearLineByQueryNew } from '@/api/lineData';
import type { NearbyStation } from '@/api/lineRecords';
import { toastUtil } from '@/components/overlay/toast';
import { getBadgeLists, type BadgeLists } from '@/transit/badges/getBadgeLists';
import { lineStatIds } from '@/transit/live/mergeLive';
import { findPosition, type Finding } from '@/transit/position/findPosition';
import type { LatLng } from '@/transit/position/homePoint';

import { tellingOnce } from '../tellingOnce';

import { byNumber, linesOf, type LiveRecord, type VoiceLine } from './VoiceLine';

/** Metres around the rider. */
export const RADIUS = 500;

/** The three loads give nothing where they fail. */
export interface StationCalls {
  findPosition(): Promise<Finding>;
  stations(position: LatLng): Promise<NearbyStation[] | undefined>;
  lines(station: NearbyStation): Promise<VoiceLine[] | undefined>;
  vehicles(lines: VoiceLine[]): Promise<LiveRecord[] | undefined>;
  badges(): Promise<BadgeLists>;
  tell(text: string): void;
  now(): number;
}

/** The calls of one tab: they remember which failures its rider has heard of. */
export function stationCalls(): StationCalls {
  // Each wrapper remembers its own failure, so a failing station search does not silence the first
  // toast about lines. The memory lasts as long as this returned object.
  const askStations = tellingOnce(getNearLineByQueryNew);
  const askLines = tellingOnce(getLineInfoByUuid);
  return {
    findPosition,
    async stations({ lat, lng }) {
      // The coordinates are declared as GCJ-02 and not converted here, so `position` must be in
      // that system already. A success without `data` becomes an empty list.
      const answer = await askStations({ lon: lng, lat, radius: String(RADIUS), ctype: 'gcj02' });
      return answer && (answer.data?.stations ?? []);
    },
    async lines(station) {
      const lineUuids = (station.transitionLine ?? []).map(byNumber).join();
      // A station without lines needs no request and is no failure.
      if (!lineUuids) return [];
      // An answer without records counts as a failure, so `VoiceStations` falls back on the rows
      // it knows.
      const records = (await askLines({ lineUuids }))?.data;
      return records?.length ? linesOf(station, records) : undefined;
    },
    async vehicles(lines) {
      // A success without vehicles gives an empty list, with which the rows still get their
      // waiting or closing texts; undefined makes `VoiceStations` strip the arrivals.
      const answer = await answerOf(getLineInfoByIds({ lineStatIds: lineStatIds(lines) }));
      return answer?.code === SUCCESS ? Object.values(answer.data ?? {}) : undefined;
    },
    badges: getBadgeLists,
    tell: toastUtil.message,
    now: () => Date.now(),
  };
}
