/*
 * Puts the panels and dialogs of the campaign together and ties their taps to one
 * `FortuneCampaign`. `useFortune` creates it, loads it and hands on its observed state, from which
 * the panels are drawn. A tap opens a dialog, moves to another page or has the campaign act. At
 * most one dialog shows at a time, picked by the `kind` of `shown`. `campaign.init` is the one
 * load shared by opening, return, the panels and the dialog hook.
 */
import { useEffect } from 'react';

import { routerHelper } from '@/app/navigation/routerHelper';
import { useReturn } from '@/app/useReturn';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { useObserved } from '@/utils/Observed';
import { useCloseable } from '@/utils/useCloseable';

import { missionsOf } from '../kit/groupView';
import { askInvitation, type InviteDialog } from '../kit/invitations/invitations';
import { CampaignPage } from '../kit/looks/CampaignPage';
import { partsOf } from '../kit/looks/Panel';
import { RulesPanel } from '../kit/looks/RulesPanel';
import type { CodeDialog } from '../kit/prizeActions';
import { realNameGate } from '../kit/realNameGate';
import { useCampaignDialog } from '../kit/useCampaignDialog';

import { CardBoard } from './CardBoard';
import type { CardKind } from './cardKinds';
import {
  ErliuExchangeConfirmModal,
  ErliuFuCardModal,
  ErliuInviteShareModal,
  ErliuPosterModal,
  ErliuPrizeCodeModal,
  ErliuRankPrizeModal,
  ErliuShareModal,
  ErliuSynthesisSuccessModal,
} from './fortuneDialogs';
import { FortuneCampaign } from './FortuneCampaign';
import { getRankingInfo } from './fortuneView';
import { INVITATION } from './missionKeys';
import { RankingPanel, RankingPrizes } from './rankingPanels';
import { CardTasks, FortuneTasks } from './taskBoards';
import { theme } from './theme';

/**
 * `kind` decides which dialog is drawn and what data comes with it. No tap below opens
 * `synthesised` or `code` by name: these are left to the outcome of a call.
 */
type Dialog =
  | { kind: 'synthesised' | 'exchange' | 'poster' | 'share' | 'rankPrize' }
  | { kind: 'card'; card: CardKind }
  | InviteDialog
  | CodeDialog;

/** The campaign while its screen is open. The first load does not wait for the gate; later ones do. */
function useFortune() {
  const screen = useScreenLife();
  const campaign = useCloseable(() => new FortuneCampaign());

  useEffect(() => {
    // Started before the gate, so the page can fill while the gate is still busy.
    void campaign.init();
    void realNameGate('opening', () => void campaign.init(), screen);
  }, [campaign, screen]);

  useReturn(() => {
    const load = () => void campaign.init();
    // The load is given to the gate and also run here once the promise tells that the rider has
    // passed. If it resolves to false, this line loads nothing.
    void realNameGate('return', load, screen).then((hasPassed) => hasPassed && load());
  });

  return { campaign, state: useObserved(campaign.state) };
}

/** New Year: five fortune cards for a poster and for draws, and a ranking by fortune. */
export function ErliuYearActPage() {
  const { campaign, state } = useFortune();
  // `init` is handed over without its object, as are `handleDailySign` and `handleExchangeLottery`
  // below. They must keep working that way: as ordinary methods that use `this` they would fail.
  const { shown, open, close, run } = useCampaignDialog<Dialog>(campaign.init, ['invite']);
  // The prize is read from the current state and not kept with the dialog. If a later load takes
  // it away, the open `rankPrize` dialog disappears too.
  const { prizeInfo } = getRankingInfo(state);

  // The window is checked at the moment of the tap, not when the page is drawn, so a page left
  // open past the end stops acting. Looking at a card, the poster or the ranking prize is not tied
  // to it.
  const inWindow = (action: () => void | Promise<void>) => () =>
    campaign.isInWindow() ? action() : undefined;
  // Only what the server grants waits for its turn (`run`).
  const taps = {
    onRide: inWindow(() => routerHelper.navigate('RideCodePage')),
    onInvite: inWindow(async () => {
      const dialog = await askInvitation(...INVITATION);
      // Without an invitation nothing opens.
      if (dialog) open(dialog);
    }),
  };
  // One loading flag and one reload serve all the panels; what tells them apart is the data that
  // each passes in.
  const part = partsOf(state.isLoading, campaign.init);

  return (
    <CampaignPage
      theme={theme}
      scene={{ uri: imgs.erliuYearAct.dbj }}
      subtitle="2026年2月5日-2月11日"
    >
      <CardBoard
        part={part}
        state={state}
        justDone={campaign.justDone}
        onCard={(card) => open({ kind: 'card', card })}
        onSynthesize={(missionId) => run(() => campaign.handleSynthesize(missionId))}
        onPoster={() => open({ kind: 'poster' })}
        onExchange={inWindow(() => open({ kind: 'exchange' }))}
      />
      <CardTasks
        {...taps}
        of={part(state.collectFuCardStatusData)}
        state={state}
        onSignIn={campaign.handleDailySign}
        onShare={inWindow(() => open({ kind: 'share' }))}
      />
      <RankingPanel
        of={part(state.rankingData)}
        state={state}
        onViewPrize={() => open({ kind: 'rankPrize' })}
      />
      <FortuneTasks {...taps} />
      <RankingPrizes
        of={part(state.activityRulesData)}
        places={missionsOf(state.activityRulesData)}
      />
      <RulesPanel html={state.activityRulesData?.groupRoleDesc} />

      {shown?.kind === 'synthesised' && <ErliuSynthesisSuccessModal onClose={close} />}
      {shown?.kind === 'exchange' && (
        <ErliuExchangeConfirmModal
          onConfirm={() => {
            // Closed before the exchange starts: closing afterwards would also shut a dialog
            // opened in the meantime.
            close();
            return run(campaign.handleExchangeLottery);
          }}
          onClose={close}
        />
      )}
      {shown?.kind === 'poster' && <ErliuPosterModal onClose={close} />}
      {shown?.kind === 'share' && (
        <ErliuShareModal
          onLeave={() => {
            // Leaving this dialog is what counts as having shared. It goes first, and then the
            // campaign is told.
            close();
            return campaign.doShareComplete();
          }}
        />
      )}
      {shown?.kind === 'invite' && (
        <ErliuInviteShareModal invitation={shown.invitation} onClose={close} />
      )}
      {shown?.kind === 'card' && <ErliuFuCardModal card={shown.card} onClose={close} />}
      {shown?.kind === 'rankPrize' && prizeInfo && (
        <ErliuRankPrizeModal
          entry={prizeInfo}
          onConfirm={() => run(() => campaign.userTakePrize(prizeInfo, close))}
          onClose={close}
        />
      )}
      {shown?.kind === 'code' && <ErliuPrizeCodeModal code={shown.code} onClose={close} />}
    </CampaignPage>
  );
}
