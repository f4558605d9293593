/*
 * Words the labels that a screen reader gets for a station's card, a line's row and the broadcast
 * switch. They are joined by `sentence`, which leaves out what is missing.
 */
import type { NearbyStation } from '@/api/lineRecords';
import { formatDistance } from '@/utils/formatDistance';

import { FAVOURITE_LINES } from '../../broadcastTypes';

export const NEAREST = '距我最近';

/**
 * Every falsy part is dropped before the joining, so callers can pass `isNearest && NEAREST` or an
 * absent badge: 'K1路', undefined, '等候发车' becomes 'K1路，等候发车'.
 */
const sentence = (...parts: (string | false | null | undefined)[]) =>
  parts.filter(Boolean).join('，');

export interface RowTexts {
  lineNum: string;
  badge?: string;
  arrival?: string;
  stName: string;
  etName: string;
}

export const origin = (stName: string): string => `起点 ${stName}`;
export const destination = (etName: string): string => `终点 ${etName}`;

/** All that a line's row shows. */
export const rowSentence = ({ lineNum, badge, arrival, stName, etName }: RowTexts): string =>
  sentence(`${lineNum}路`, badge, arrival, origin(stName), destination(etName));

export const headerSentence = (
  { stationName, stationDist }: NearbyStation,
  isNearest: boolean,
): string => sentence(stationName, isNearest && NEAREST, formatDistance(stationDist ?? 0));

/** A card's broadcast switch. `broadcastType`: missing where the station is not announced. */
export function switchTexts(stationName?: string | null, broadcastType?: number) {
  const texts = (caption: string, state: string) => ({
    caption,
    label: sentence(stationName, state),
  });
  // Has to come before the comparison below, where undefined would count as "not the favourites"
  // and be read as all lines.
  if (broadcastType === undefined) return texts('关闭', '关闭');
  return broadcastType === FAVOURITE_LINES
    ? texts('收藏', '仅播报收藏线路')
    : texts('全部', '全部线路播报');
}
