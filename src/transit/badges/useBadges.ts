/*
 * Keeps a copy of the stored badge lists, read after mounting and again at each `upDateTimeOut`,
 * and answers from that copy without waiting.
 */
import { useCallback, useEffect, useState } from 'react';

import type { LineDetail } from '@/api/lineRecords';
import { useEvent } from '@/app/useEvent';

import { getBadgeLists, type BadgeLists } from './getBadgeLists';
import { lineBadge } from './lineBadge';

type Line = Pick<LineDetail, 'lineUuid' | 's2eNum'>;

/** Tells the badge of a line from the lists that the phone keeps. */
export function useBadges() {
  const [lists, setLists] = useState<BadgeLists>({ discountsLine: [], lineOutage: [] });
  // The empty dependencies keep `read` the same function, or the effect would read again after
  // every render.
  const read = useCallback(() => void getBadgeLists().then(setLists), []);
  useEffect(read, [read]);
  useEvent('upDateTimeOut', read);

  return ({ lineUuid, s2eNum }: Line) => lineBadge(lists, lineUuid, s2eNum);
}
