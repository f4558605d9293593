import { answerOf } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import type { Mission, Prize } from '@/api/missionRecords';
import { getUserDoMission, takePrizeByUserMisId } from '@/api/missions';
import { useTopCheck } from '@/app/useScreenFocus';
import { imgs } from '@/assets/imgs';
import { toastUtil } from '@/components/overlay/toast';
import { useScreenDialog } from '@/components/overlay/useScreenDialog';
import { RulesHtmlModal } from '@/components/RulesHtmlModal';

import type { CampaignPlan } from '../../kit/CampaignFeed';
import { PrizeRewardModal } from '../../kit/dialogs/PrizeRewardModal';
import { entriesOf, missionsOf } from '../../kit/groupView';
import { CampaignPage } from '../../kit/looks/CampaignPage';
import { TextLink } from '../../kit/looks/TextLink';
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
import { ChoiceCard, PrizeCard, Verdict } from './questionnaireViews';
import { useNextStep } from './useNextStep';

const plan: CampaignPlan<Questionnaire> = { load: ({ held }) => loadQuestionnaire(held) };

const REVIEW_OF_STAFF = '系统将在活动结束后完成审核，审核通过后，将有福利赠送，敬请期待!';
const REVIEW = '系统将在7个工作日内完成审核， 审核通过后，将有福利赠送，敬请期待!';

export function SwwQuestionnairePage() {
  const feed = useCampaign(plan);
  const { shown, open, close, run } = useCampaignDialog<RewardDialog | { kind: 'rules' }>(
    feed.reload,
  );
  const ask = useScreenDialog();
  const isOnTop = useTopCheck();
  const { justDone } = feed;
  useNextStep(feed.data);

  const { group, status, isStaff, view, loginName = '' } = feed.data ?? {};
  const [entry] = entriesOf(status);
  const viewOwn = () => openQuestionnaire(feed.data && ownQuestionnaire(feed.data));

  const start = (mission: Mission) =>
    run(async () => {
      const { missionGroupCode, missionId } = mission;
      if (!addressOf(mission)) return;
      // The rider has one choice in the whole group.
      const isStarted = await justDone.once(`report ${missionGroupCode}`, () =>
        getUserDoMission({ missionGroupCode, missionId }),
      );
      if (isStarted && isOnTop()) openQuestionnaire(mission);
    });
  const choose = (mission: Mission) =>
    ask({
      title: '提示',
      content: `您确定选择《${mission.missionName ?? ''}》回答吗？一旦选择不能修改，请根据实际情况谨慎选择`,
      buttons: [{ text: '取消' }, { text: '确定', primary: true, onPress: () => start(mission) }],
    });

  const take = (prize: Prize, at: number) =>
    run(async () => {
      if (entry?.userMissionId == null || justDone.holdsBack(`take ${at}`)) return undefined;
      const { userMissionId, missionGroupCode, missionId } = entry;
      const takePrizeId = prize.prizeId ?? undefined;
      const answer = await answerOf(
        takePrizeByUserMisId({ userMissionId, missionGroupCode, missionId, takePrizeId }),
      );
      if (!answer || !isOnTop()) return undefined;
      if (answer.code !== SUCCESS) return toastUtil.reason(answer);
      justDone.add(`take ${at}`);
      if (!isConsent(prize))
        return { kind: 'reward', prize: answer.data?.prizeVoList?.[0] ?? prize };
      toastUtil.success('您已授权成功');
      return void (await feed.reload());
    });

  return (
    <CampaignPage
      theme={themes.questionnaire}
      scene={{ uri: imgs.question.bg }}
      feed={feed}
      rightView={<HeaderButton label="查看规则" onPress={() => open({ kind: 'rules' })} />}
    >
      {view === 'choice' &&
        missionsOf(group)
          .slice(1)
          .map((one) => (
            <ChoiceCard key={one.missionId} mission={one} onPress={() => choose(one)} />
          ))}
      {view === 'review' && (
        <Verdict
          title="感谢您参与问卷调研!"
          picture={imgs.question.ydt_bg}
          text={isStaff ? REVIEW_OF_STAFF : REVIEW}
          onView={viewOwn}
        />
      )}
      {view === 'rejected' && (
        <Verdict
          title="很遗憾!"
          picture={imgs.question.wzj_bg}
          text="您的问卷此次未能解锁奖励，感谢您的参与!"
          onView={viewOwn}
        />
      )}
      {view === 'accepted' && (
        <>
          {entry?.prizeVoList?.map((prize, at) => (
            <PrizeCard
              key={at}
              prize={prize}
              loginName={loginName}
              onTake={() => take(prize, at)}
            />
          ))}
          <TextLink label="查看问卷 >" name="查看问卷" onPress={viewOwn} />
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
    </CampaignPage>
  );
}
