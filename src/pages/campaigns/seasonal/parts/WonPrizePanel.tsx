import type { Prize } from '@/api/missionRecords';

import { Panel } from '../../kit/looks/Panel';
import { pillOf } from '../../kit/missions/badges';
import { PrizeBlock } from '../../kit/missions/PrizeBlock';
import { codeOfPrize, type CodeDialog } from '../../kit/prizeActions';

import { openPageOf } from './prizePages';
import { wonPrizeBadge } from './wonPrizeBadge';

interface Props {
  prize?: Prize;
  /** Of the page's dialogs. */
  run: (action: () => Promise<CodeDialog | undefined>) => Promise<void>;
  /** For a prize that has yet to be taken. */
  onTake?: () => Promise<void>;
}

export function WonPrizePanel({ prize, run, onTake }: Props) {
  const badge = wonPrizeBadge(prize);
  const collect = () =>
    badge?.does === 'view' ? run(() => codeOfPrize(prize)) : openPageOf(prize);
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
