import type { Prize } from '@/api/missionRecords';
import { sameCode } from '@/api/numeric';
import { PrizeType, TakeStatus } from '@/missions/codes';
import { openPrizePage } from '@/missions/prizeAddress';

import { Panel } from '../../kit/looks/Panel';
import { ALL_GONE, CLAIM, pillOf, VIEW, type Badge } from '../../kit/missions/badges';
import { PrizeBlock } from '../../kit/missions/PrizeBlock';
import { codeOfPrize, type CodeDialog } from '../../kit/prizeActions';

import { JOINT } from './openDraw';

/** What is left to do about a prize that has been won: claim it on its page, or view its code. */
function badgeOf(prize: Prize | undefined): Badge | undefined {
  const stands = (status: number) => sameCode(prize?.takeStatus, status);
  if (sameCode(prize?.prizeType, PrizeType.page)) {
    return stands(TakeStatus.collected) ? undefined : CLAIM;
  }
  if (!sameCode(prize?.prizeType, PrizeType.gift)) return undefined;
  if (stands(TakeStatus.waiting)) return VIEW;
  return stands(TakeStatus.noneLeft) ? ALL_GONE : undefined;
}

interface Props {
  prize?: Prize;
  /** Of the page's dialogs. */
  run: (action: () => Promise<CodeDialog | undefined>) => Promise<void>;
  /** For a prize that has yet to be taken. */
  onTake?: () => Promise<void>;
}

export function WonPrizePanel({ prize, run, onTake }: Props) {
  const badge = badgeOf(prize);
  const collect = () =>
    badge?.does === 'view' ? run(() => codeOfPrize(prize)) : openPrizePage(prize, JOINT);
  return (
    <Panel title="我的奖品">
      <PrizeBlock
        picture={prize?.imgUrl}
        name={prize?.prizeName}
        badge={onTake ? { label: '去领取', onPress: onTake } : badge && pillOf(badge, collect)}
      />
    </Panel>
  );
}
