import type { CollectionItem, NearbyStation } from '@/api/lineRecords';
import type { BroadcastLine } from '@/app/events';

import { ALL_LINES } from '../../broadcastTypes';

/** The lines to announce at a station: all of them, or the favourites in their own order. */
export function broadcastLines(
  { transitionLine }: NearbyStation,
  broadcastType: number,
  favourites: readonly CollectionItem[],
): BroadcastLine[] {
  const lines = transitionLine ?? [];
  if (broadcastType === ALL_LINES) return lines;
  return favourites.flatMap(
    ({ lineUuid }) => lines.find((line) => line.lineUuid === lineUuid) ?? [],
  );
}

/** What the rider hears as a broadcast starts. Silence alone would read as "no bus yet". */
export function confirmation(
  stationName: string,
  broadcastType: number,
  lines: readonly BroadcastLine[],
  areKnown: boolean,
): string[] {
  if (broadcastType === ALL_LINES) return [`已为${stationName}开启全部线路播报`];
  const started = `已为${stationName}开启收藏线路播报`;
  if (!areKnown) return [started, '获取收藏线路失败'];
  return lines.length > 0 ? [started] : [started, '本站没有收藏线路'];
}
