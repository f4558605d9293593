/*
 * Fetches the badge lists once on mount and returns a function that tells a line's badge from
 * them. Both start empty, so until they arrive every line counts as neither discounted nor
 * stopped.
 */
import { useEffect, useState } from 'react';

import type { LineDetail } from '@/api/lineRecords';
import { sameCode } from '@/api/numeric';
import { getLineState } from '@/components/getLineState';

import type { BadgeLists } from '../nearby/Nearby';
import { nearbyCalls } from '../nearby/nearbyCalls';

type Line = Pick<LineDetail, 'lineUuid' | 's2eNum'>;

/** Tells the badge of a line from the lists that the phone keeps. */
export function useBadges() {
  const [lists, setLists] = useState<BadgeLists>({ discountsLine: [], lineOutage: [] });
  useEffect(() => void nearbyCalls.getBadgeLists().then(setLists), []);

  // A discount is found by the line's number, an outage by its `lineUuid`.
  return ({ lineUuid, s2eNum }: Line) =>
    getLineState({
      isDiscounts: lists.discountsLine.some(({ lineName }) => sameCode(lineName, s2eNum)),
      isStop: lists.lineOutage.some((stopped) => stopped.lineUuid === lineUuid),
    });
}
