/*
 * Picks one of two faces for a group's prize by the run status of the rider's group. Until the
 * prize is taken it shows a fixed box picture, the name of the group's first prize and a bar of
 * lit missions against all of the group's.
 */
import { imgs } from '@/assets/imgs';
import { RunStatus } from '@/missions/codes';
import type { GroupWithStatus } from '@/missions/loadGroup';

import { litCount, missionsOf, runStatusOf } from '../groupView';
import type { CampaignPillProps } from '../looks/CampaignPill';

import { LightUpProgressBar } from './LightUpProgressBar';
import { PrizeBlock } from './PrizeBlock';

/** The group's prize and the way to it; after the draw, what the rider has won. */
export function GroupPrizePanel({
  group,
  status,
  badge,
}: GroupWithStatus & { badge?: CampaignPillProps }) {
  if (runStatusOf(status) === RunStatus.taken) {
    // Only the first prize counts. Without one the picture's place stays empty and the name blank.
    const won = status.prizeVoList?.[0];
    return <PrizeBlock picture={won?.imgUrl} name={won?.prizeName} badge={badge} />;
  }
  const name = group.groupPrizes?.[0]?.prizeName;
  return (
    <PrizeBlock picture={imgs.eighthBridges.price_box} name={name} badge={badge}>
      <LightUpProgressBar
        title="点亮进度"
        num={litCount(status)}
        total={missionsOf(group).length}
      />
    </PrizeBlock>
  );
}
