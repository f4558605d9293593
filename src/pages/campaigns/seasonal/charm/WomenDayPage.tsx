/*
 * Runs the charm campaign page: the challenge, the ranking's rewards, the sale and the points
 * exchange. One load brings the points and all four groups, and the panels draw from that single
 * result. The rider's actions go through the dialog hook's run, which also holds the feed's
 * reload, and the dialog it shows is drawn last in the page. Panels get callbacks only and send no
 * reports from this page's code by themselves.
 */
import type { Mission, UserMissionStatus } from '@/api/missionRecords';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { withProgress } from '@/components/overlay/progress';
import { toastUtil } from '@/components/overlay/toast';
import { RunStatus } from '@/missions/codes';
import { isNoGroup } from '@/missions/groups';

import type { CampaignPlan } from '../../kit/CampaignFeed';
import { OfflinePrizeCodeModal } from '../../kit/dialogs/OfflinePrizeCodeModal';
import { PrizeRewardModal } from '../../kit/dialogs/PrizeRewardModal';
import { entriesOf, runStatusOf } from '../../kit/groupView';
import { askInvitation, type InviteDialog } from '../../kit/invitations/invitations';
import { InviteShareModal } from '../../kit/invitations/InviteShareModal';
import { CampaignPage } from '../../kit/looks/CampaignPage';
import { reportOnce, type CodeDialog, type RewardDialog } from '../../kit/prizeActions';
import { realNameGate } from '../../kit/realNameGate';
import { useCampaign } from '../../kit/useCampaign';
import { useCampaignDialog } from '../../kit/useCampaignDialog';
import { RulesPanel } from '../../kit/looks/RulesPanel';
import { claim, reportAndClaim } from '../parts/claims';
import { WonPrizePanel } from '../parts/WonPrizePanel';
import { themes } from '../themes';

import { ChallengePanel } from './ChallengePanel';
import { loadCharm, type Charm } from './charm';
import { ExchangePanel, RewardsPanel, SalePanel } from './offerPanels';

type Dialog = CodeDialog | RewardDialog | InviteDialog;

/**
 * With held set, the load is wrapped in the progress overlay; otherwise it runs bare, so the
 * overlay does not double what the page shows for its first load.
 */
const plan: CampaignPlan<Charm> = {
  gate: realNameGate,
  // The page tells of its first load by itself.
  load: ({ held }) => (held ? withProgress('', loadCharm()) : loadCharm()),
};

export function WomenDayPage() {
  const feed = useCampaign(plan);
  const { shown, close, run } = useCampaignDialog<Dialog>(feed.reload, [
    'code',
    'reward',
    'invite',
  ]);
  const screen = useScreenLife();

  // Starting a challenge reports the mission, tells of success and then reloads, so that the
  // challenge panel gets the new state.
  const start = ({ missionGroupCode, missionId }: UserMissionStatus) =>
    run(async () => {
      // A report that did not go through ends here, with neither toast nor reload. feed.justDone
      // is shared with the claims below through feed.
      if (!(await reportOnce(feed.justDone, { missionGroupCode, missionId }))) return;
      // The toast comes before the reload, so the rider does not wait for fresh data to hear of
      // the success.
      screen.leave(() => toastUtil.success('您已开启活动挑战！'));
      await feed.reload();
    });
  const take = (entry: UserMissionStatus) => run(() => claim(feed, entry));
  // An exchange has to be reported before its prize can be claimed, so this uses the combined step
  // under a progress overlay, while take only claims what is already won.
  const buy = (entry: UserMissionStatus) =>
    run(() => screen.withProgress('', reportAndClaim(feed, entry)));
  const invite = ({ missionGroupCode, missionId }: Mission) =>
    run(() => askInvitation(missionGroupCode, missionId));

  // The page counts as empty only when all four groups are missing; one that exists is enough to
  // draw it. The sale is a bare group, while the other three carry theirs in a group field.
  return (
    <CampaignPage
      theme={themes.charm}
      scene={imgs.womenDay.dbj}
      feed={feed}
      isNone={({ tasks, ranking, sale, exchange }) =>
        [tasks.group, ranking.group, sale, exchange.group].every(isNoGroup)
      }
    >
      {(charm) => {
        const { group, status } = charm.ranking;
        // Only the first ranking entry counts as the rider's place. Without entries it is
        // undefined and the prize panel stays away. A status above notDone shows the panel, but
        // only toTake gives it a claim handler, so a prize already taken is shown without one.
        const [place] = entriesOf(status);
        return (
          <>
            <ChallengePanel {...charm} onStart={start} onInvite={invite} />
            <RewardsPanel group={group} />
            {place && runStatusOf(place) > RunStatus.notDone && (
              <WonPrizePanel
                prize={place.prizeVoList?.[0]}
                run={run}
                onTake={runStatusOf(place) === RunStatus.toTake ? () => take(place) : undefined}
              />
            )}
            <SalePanel sale={charm.sale} />
            <ExchangePanel {...charm} onExchange={buy} onTake={take} />
            <RulesPanel html={charm.tasks.group.groupRoleDesc} keepsPictures />
            {shown && <CharmDialog dialog={shown} onClose={close} />}
          </>
        );
      }}
    </CampaignPage>
  );
}

/**
 * The kind picks the modal. After the code and reward branches only an invitation is left in the
 * union, which is what lets the last lines read dialog.invitation; a new kind needs its own branch
 * above them.
 */
function CharmDialog({ dialog, onClose }: { dialog: Dialog; onClose: () => void }) {
  if (dialog.kind === 'code') {
    return <OfflinePrizeCodeModal code={dialog.code} hasBanner onClose={onClose} />;
  }
  if (dialog.kind === 'reward') {
    return <PrizeRewardModal prize={dialog.prize} showsPicture onClose={onClose} />;
  }
  const { url, title = '', img } = dialog.invitation;
  const description = '下载澈港公交APP，更多好礼等你拿';
  return <InviteShareModal {...{ url, title, description, onClose }} thumb={img} />;
}
