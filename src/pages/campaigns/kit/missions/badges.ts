import type { Prize, UserGroupStatus, UserMissionStatus } from '@/api/missionRecords';
import { sameCode } from '@/api/numeric';
import { RunStatus, TakeStatus } from '@/missions/codes';

import { runStatusOf } from '../groupView';
import type { CampaignPillProps } from '../looks/CampaignPill';

/** What stands under a prize. One that does nothing is a label. */
export interface Badge extends Pick<CampaignPillProps, 'label' | 'tone'> {
  does?: 'claim' | 'draw' | 'view';
}

export const CLAIM: Badge = { label: '去领取', does: 'claim' };
export const DRAW: Badge = { label: '去抽奖', does: 'draw' };
export const VIEW: Badge = { label: '去查看', does: 'view' };
export const TAKEN: Badge = { label: '已领取', tone: 'outline' };
export const COLLECTED: Badge = { label: '已领取', tone: 'grey' };
export const ALL_GONE: Badge = { label: '已领完', tone: 'grey' };
export const NOT_YET: Badge = { label: '暂不符合条件', tone: 'grey' };

/** The badge as a pill. `of` is what a blind rider hears after a button's label. */
export const pillOf = (
  { does, ...face }: Badge,
  onPress: CampaignPillProps['onPress'],
  of?: string | null,
): CampaignPillProps => ({ ...face, name: `${face.label}${of ?? ''}`, onPress: does && onPress });

/** None for a mission that is not done, or in a state of a campaign's own. */
export function entryBadge(entry: UserMissionStatus | undefined, noneLeft: Badge | undefined) {
  const byState: Record<number, Badge | undefined> = {
    [RunStatus.toTake]: CLAIM,
    [RunStatus.toPickUp]: CLAIM,
    [RunStatus.taken]: TAKEN,
    [RunStatus.noneLeft]: noneLeft,
  };
  return byState[runStatusOf(entry)];
}

export const isUncollected = (prize: Prize | undefined): boolean =>
  sameCode(prize?.takeStatus, TakeStatus.waiting) || sameCode(prize?.takeStatus, 1);

/** Where campaigns differ about their group's prize. */
export interface GroupPrizeRules {
  /** A gift that waits without a draw can be picked up. */
  picksUpUndrawn?: boolean;
  /** The lottery's page is that of the status's first prize: without one there is no draw. */
  drawsByPrize?: boolean;
  noneLeft?: Badge;
}

export function groupPrizeBadge(status: UserGroupStatus, rules: GroupPrizeRules = {}) {
  const prize = status.prizeVoList?.[0];
  const claim = isUncollected(prize) ? CLAIM : undefined;
  const byState: Record<number, Badge | undefined> = {
    [RunStatus.notDone]: NOT_YET,
    [RunStatus.toTake]: rules.drawsByPrize && !prize ? undefined : DRAW,
    [RunStatus.toPickUp]: rules.picksUpUndrawn ? claim : undefined,
    [RunStatus.taken]: sameCode(prize?.takeStatus, TakeStatus.collected) ? COLLECTED : claim,
    [RunStatus.noneLeft]: rules.noneLeft,
  };
  return byState[runStatusOf(status)];
}
