import { sameCode, type Numeric } from '@/api/numeric';
import { getLineState, type LineBadge } from '@/components/getLineState';

import type { BadgeLists } from './getBadgeLists';

/** The badge of a line, by the lists that the phone keeps. `lineNum`: as riders know it. */
export const lineBadge = (
  { discountsLine, lineOutage }: BadgeLists,
  lineUuid: string,
  lineNum?: Numeric | null,
): LineBadge | null =>
  getLineState({
    isDiscounts: discountsLine.some(({ lineName }) => sameCode(lineName, lineNum)),
    isStop: lineOutage.some((stopped) => stopped.lineUuid === lineUuid),
  });
