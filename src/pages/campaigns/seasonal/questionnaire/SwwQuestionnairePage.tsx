/*
 * Shows a campaign questionnaire from choice to prize. `useCampaign` loads the data through
 * `plan`, and the `view` in that data decides which panels appear. `useNextStep` acts on the same
 * data by itself: it leaves, starts a questionnaire or reminds the rider of one. Choosing a card
 * asks for confirmation, reports the mission and then opens its address. Taking a prize ends in a
 * reward dialog or, for a consent, in a toast and a reload.
 */
import { SUCCESS } from '@/api/envelope';
import type { Mission, Prize, UserMissionStatus } from '@/api/missionRecords';
import { getUserDoMission, takePrizeByUserMisId } from '@/api/missions';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { toastUtil } from '@/components/overlay/toast';
import { RulesHtmlModal } from '@/components/RulesHtmlModal';

import type { CampaignPlan } from '../../kit/CampaignFeed';
import { PrizeRewardModal } from '../../kit/dialogs/PrizeRewardModal';
import { entriesOf, missionsOf } from '../../kit/groupView';
import { CampaignPage } from '../../kit/looks/CampaignPage';
import { CampaignLink } from '../../kit/looks/CampaignLink';
import type { RewardDialog } from '../../kit/prizeActions';
import { useCampaign } from '../../kit/useCampaign';
import { useCampaignDialog } from '../../kit/useCampaignDialog';
import { HeaderButton } from '../parts/HeaderButton';
import { themes } from '../themes';

import {
  addressOf,
  isConsent,
  loadQuestionnaire,
  openQuestionnaire,
  ownQuestionnaire,
  type Questionnaire,
} from './questionnaire';
import { ChoiceCard, OutcomePanel, UnlockedPrize } from './questionnaireViews';
import { useNextStep } from './useNextStep';

const plan: CampaignPlan<Questionnaire> = {
  // The held data goes to the loader so that the last known `view` can outlive a load that yields
  // none.
  load: ({ held }) => loadQuestionnaire(held),
  // `view` is missing where there is nothing to show, such as for a rider off the white list who
  // has not started, or an entry at -1 with no earlier view held.
  isSpent: ({ view }) => !view,
};

export function SwwQuestionnairePage() {
  const feed = useCampaign(plan);
  const { shown, open, close, run } = useCampaignDialog<RewardDialog | { kind: 'rules' }>(
    feed.reload,
  );
  const screen = useScreenLife();
  const { justDone } = feed;
  // Needs the loaded data as it is, since each new object lets the hook judge the next step again.
  useNextStep(screen, feed.data);

  const start = (mission: Mission) =>
    run(async () => {
      const { missionGroupCode, missionId } = mission;
      // Checked before the report: the choice can't be changed later, so a mission with nothing to
      // open must not use it up.
      if (!addressOf(mission)) return;
      // The rider has one choice in the whole group.
      const report = () => getUserDoMission({ missionGroupCode, missionId });
      // The key names the group and not the mission, so two different cards share one report.
      const isStarted = await justDone.once(`report ${missionGroupCode}`, report);
      if (isStarted) screen.leave(() => openQuestionnaire(mission));
    });
  // Nothing is sent until the rider confirms; cancelling leaves the choice open.
  const choose = (mission: Mission) =>
    screen.ask({
      title: '提示',
      content: `您确定选择《${mission.missionName ?? ''}》回答吗？一旦选择不能修改，请根据实际情况谨慎选择`,
      buttons: [{ text: '取消' }, { text: '确定', primary: true, onPress: () => start(mission) }],
    });

  const take = (entry: UserMissionStatus, prize: Prize, at: number) =>
    run(async () => {
      const { userMissionId, missionGroupCode, missionId } = entry;
      // Without the id of the rider's own entry there is nothing to take from. The loose
      // comparison catches null and undefined but lets 0 through.
      if (userMissionId == null) return undefined;
      const takePrizeId = prize.prizeId ?? undefined;
      // Keyed by the prize's position in the entry, so that several prizes of one mission are
      // taken independently.
      const taken = await justDone.once(`take ${at}`, async () => {
        const answer = await takePrizeByUserMisId({
          ...{ userMissionId, missionGroupCode, missionId, takePrizeId },
        });
        if (answer.code !== SUCCESS) toastUtil.reason(answer);
        return answer;
      });
      // A rider who has moved to another screen meanwhile gets no dialog or toast from this one.
      if (!taken || !screen.isOnTop()) return undefined;
      // The prize in the answer is preferred; the one on the card stands in when the answer lists
      // none.
      if (!isConsent(prize))
        return { kind: 'reward', prize: taken.data?.prizeVoList?.[0] ?? prize };
      toastUtil.success('您已授权成功');
      // `void` makes the result undefined, so no dialog opens, while the action still lasts until
      // the reload is over.
      return void (await feed.reload());
    });

  return (
    <CampaignPage
      theme={themes.questionnaire}
      scene={{ uri: imgs.question.bg }}
      feed={feed}
      rightView={
        feed.data && <HeaderButton label="查看规则" onPress={() => open({ kind: 'rules' })} />
      }
    >
      {(questionnaire) => {
        const { group, status, isStaff, view, loginName } = questionnaire;
        // Only the first entry counts, as in `viewOf`. It can be absent while a held `view` is
        // still shown, and then no prizes are listed.
        const [entry] = entriesOf(status);
        const viewOwn = () => openQuestionnaire(ownQuestionnaire(questionnaire));
        // The order of the group's missions matters: the first is the one started for riders off
        // the white list, so the choice skips it. The rules follow the same split, from the second
        // mission for staff and from the first for the others.
        return (
          <>
            {view === 'choice' &&
              missionsOf(group)
                .slice(1)
                .map((one) => (
                  <ChoiceCard key={one.missionId} mission={one} onPress={() => choose(one)} />
                ))}
            {(view === 'review' || view === 'rejected') && (
              <OutcomePanel view={view} isStaff={isStaff} onView={viewOwn} />
            )}
            {view === 'accepted' && (
              <>
                {entry?.prizeVoList?.map((prize, at) => (
                  <UnlockedPrize
                    key={at}
                    prize={prize}
                    loginName={loginName}
                    onTake={() => take(entry, prize, at)}
                  />
                ))}
                <CampaignLink label="查看问卷 >" name="查看问卷" onPress={viewOwn} />
              </>
            )}
            {shown?.kind === 'reward' && (
              <PrizeRewardModal prize={shown.prize} showsPicture onClose={close} />
            )}
            <RulesHtmlModal
              shareVisible={shown?.kind === 'rules'}
              closeShare={close}
              text={missionsOf(group)[isStaff ? 1 : 0]?.reachDesc}
              height={500}
            />
          </>
        );
      }}
    </CampaignPage>
  );
}
