import type { Prize } from '@/api/missionRecords';
import { sameCode } from '@/api/numeric';
import { PrizeType, TakeStatus } from '@/missions/codes';

import { ALL_GONE, CLAIM, type Badge } from '../../kit/missions/badges';

export const VIEW: Badge = { label: '去查看', does: 'view' };

/** What is left to do about a prize that has been won: claim it on its page, or view its code. */
export function wonPrizeBadge(prize: Prize | undefined): Badge | undefined {
  const stands = (status: number) => sameCode(prize?.takeStatus, status);
  if (sameCode(prize?.prizeType, PrizeType.page)) {
    return stands(TakeStatus.collected) ? undefined : CLAIM;
  }
  if (!sameCode(prize?.prizeType, PrizeType.gift)) return undefined;
  if (stands(TakeStatus.waiting)) return VIEW;
  return stands(TakeStatus.noneLeft) ? ALL_GONE : undefined;
}
