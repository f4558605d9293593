import { successOf } from '@/api/answers';
import type { Mission, Prize, UserMissionStatus } from '@/api/missionRecords';
import { getNearStation } from '@/api/missions';
import { sameCode, type Numeric } from '@/api/numeric';
import { myConfig } from '@/app/config';
import { routerHelper } from '@/app/navigation/routerHelper';
import { toastUtil } from '@/components/overlay/toast';
import { settingsOf } from '@/missions/groups';
import type { JustDone } from '@/missions/JustDone';
import { openLottery } from '@/missions/prizeAddress';

import { askInvitation, type InviteDialog } from '../../kit/invitations/invitations';
import {
  claimPrize,
  codeOfPrize,
  reportMission,
  takeLitPrize,
  type PrizeDialog,
} from '../../kit/prizeActions';
import type { CampaignDialogs } from '../../kit/useCampaignDialog';

import { evidenceFor, mayLight } from './decisions';
import type { StationCampaign } from './stationCampaigns';
import type { Standing } from './stationPlan';

export type StationDialog =
  | PrizeDialog
  | InviteDialog
  | { kind: 'info'; mission: Mission }
  | { kind: 'rules' }
  | { kind: 'jump' };

/** The stations around a place; nothing where it names none, or the call failed. */
async function loadStations(mission: Mission): Promise<unknown[] | undefined> {
  const { busXy, busStation } = settingsOf<{ busXy: string; busStation: string[] }>(mission);
  if (typeof busXy !== 'string' || !Array.isArray(busStation)) return undefined;
  const [lon = '', lat = ''] = busXy.split('_');
  const names = { statname: busStation.join(','), size: busStation.length };
  const answer = await successOf(
    getNearStation({ lon, lat, ...names, lineSize: 4, ctype: 'gcj02' }),
  );
  return answer && (answer.data?.stations ?? []);
}

/** What the taps on a campaign's page do. `beginSearch` gives the check that its answer still counts. */
export function stationActions(
  campaign: StationCampaign,
  { situation, decision }: Standing,
  { open, run }: CampaignDialogs<StationDialog>,
  justDone: JustDone,
  beginSearch: () => () => boolean,
) {
  const { groupCode, special, jumps, lightsByRecord, lottery } = campaign;
  const jump = () => open({ kind: 'jump' });
  const isSpecial = ({ missionId }: Mission) => sameCode(missionId, special);
  const isActive = ({ missionId }: Mission) =>
    mayLight(missionId, decision, situation, lightsByRecord);
  const describe = (mission: Mission) => open({ kind: 'info', mission });

  const prizes = {
    claim: (entry: UserMissionStatus) => run(() => claimPrize(justDone, entry)),
    collect: (prize: Prize | undefined) => run(() => codeOfPrize(prize)),
    draw(chance: Prize | undefined, missionGroupCode: Numeric): void {
      if (lottery === 'own') return openLottery(chance, { missionGroupCode });
      const params = { missionGroupCode, urlLink: myConfig.request.awardh5 };
      routerHelper.navigate({ name: 'EightBridgeWebView', params });
    },
  };

  return {
    ...(jumps?.for === 'everything' ? { claim: jump, collect: jump, draw: jump } : prizes),
    isActive,
    describe,
    take: (mission: Mission) => run(() => takeLitPrize(justDone, mission, situation.status)),
    invite: (invitations: number) => run(() => askInvitation(invitations)),

    async light(mission: Mission): Promise<void> {
      if (!isActive(mission)) return toastUtil.message('当前不符合点亮条件');
      if (jumps && (jumps.for !== 'special' || isSpecial(mission))) return jump();
      const evidence = evidenceFor(mission.missionId, decision, situation);
      await run(() => reportMission(justDone, mission, evidence, groupCode));
    },

    async showDetails(mission: Mission): Promise<void> {
      const isCurrent = beginSearch();
      if (isSpecial(mission)) return describe(mission);
      const areaStationsInfo = await loadStations(mission);
      if (!areaStationsInfo || !isCurrent()) return;
      const params = { areaStationsInfo, areaInfoModelInfo: mission };
      routerHelper.navigate({ name: 'LabourWebViewPage', params });
    },
  };
}

export type StationActions = ReturnType<typeof stationActions>;
