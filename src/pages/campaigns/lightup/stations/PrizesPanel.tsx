import type { Mission } from '@/api/missionRecords';
import { sameCode } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import { PrizeType } from '@/missions/codes';
import { entryOf, missionById } from '@/missions/groups';
import type { GroupWithStatus } from '@/missions/loadGroup';

import { litFirst, missionsOf, runStatusOf } from '../../kit/groupView';
import { Panel } from '../../kit/looks/Panel';
import { DRAW, entryBadge, groupPrizeBadge, pillOf, TAKEN } from '../../kit/missions/badges';
import { GroupPrizePanel } from '../../kit/missions/GroupPrizePanel';
import { MissionPrizeGrid, type PrizeCell } from '../../kit/missions/MissionPrizeCell';
import { prizeTypeIcon } from '../../kit/missions/prizeTypeIcon';

import type { StationActions } from './stationActions';
import type { StationCampaign } from './stationCampaigns';

export interface PanelProps extends GroupWithStatus {
  campaign: StationCampaign;
  actions: StationActions;
}

/** The prize of each place, and the one for all of them. */
export function PrizesPanel({ campaign, actions, group, status }: PanelProps) {
  const { perRow, withSpecial, noneLeft } = campaign.cells;
  const cells = litFirst(status)
    .filter(({ missionId }) => withSpecial || !sameCode(missionId, campaign.special))
    .map((entry): PrizeCell => {
      const isLit = runStatusOf(entry) !== 0;
      const badge = entryBadge(entry, noneLeft);
      const name = missionById(group, entry.missionId)?.missionName;
      return {
        id: entry.missionId,
        isLit,
        picture: prizeTypeIcon(isLit ? entry.prizeVoList?.[0]?.prizeType : undefined),
        badge: badge && pillOf(badge, () => actions.claim(entry), name),
      };
    });

  const prize = status.prizeVoList?.[0];
  const badge = groupPrizeBadge(status, campaign.groupPrize);
  const act = () =>
    badge === DRAW
      ? actions.draw(prize, status.missionGroupCode ?? campaign.groupCode)
      : actions.collect(prize);
  return (
    <Panel title="打卡好礼">
      <MissionPrizeGrid cells={cells} perRow={perRow} />
      <GroupPrizePanel group={group} status={status} badge={badge && pillOf(badge, act)} />
    </Panel>
  );
}

const openHall = () => routerHelper.navigate('CollectionHallPage');

/** Prizes that are a group of their own, one mission each. */
export function PrizeGroupPanel({ campaign, actions, group, status }: PanelProps) {
  function pillFor({ missionId, missionName }: Mission) {
    const entry = entryOf(status, missionId);
    const badge = entryBadge(entry, campaign.cells.noneLeft);
    if (!entry || !badge) return undefined;
    return badge === TAKEN && sameCode(entry.prizeVoList?.[0]?.prizeType, PrizeType.picture)
      ? pillOf({ label: '去查看', does: 'view' }, openHall, missionName)
      : pillOf(badge, () => actions.claim(entry), missionName);
  }

  const cells = missionsOf(group).map((mission): PrizeCell => ({
    id: mission.missionId,
    isLit: runStatusOf(entryOf(status, mission.missionId)) !== 0,
    title: mission.missionName,
    picture: mission.missionPrizes?.[0]?.imgUrl,
    caption: mission.missionPrizes?.[0]?.prizeName,
    badge: pillFor(mission),
  }));
  return (
    <Panel title="打卡好礼">
      <MissionPrizeGrid cells={cells} perRow={campaign.cells.perRow} />
    </Panel>
  );
}
