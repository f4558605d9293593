/*
 * Shows the treasure hunt: the prizes of the pieces, two syntheses, the lottery prize, the path of
 * digs and the rules. The feed supplies both mission groups and the rider's position, from which
 * the code for a dig is worked out. Taps go through run, whose callback returns the dialog to show
 * next, or undefined for none. Digging, taking a prize and joining pieces each start a reload once
 * the call has succeeded, so that the sections are drawn from new statuses.
 */
import type { Mission, Prize, UserGroupStatus } from '@/api/missionRecords';
import { numberOf } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useScreenLife } from '@/app/useScreenLife';
import { imgs } from '@/assets/imgs';
import { TakeStatus } from '@/missions/codes';
import { entryOf, isNoGroup, picturesOf } from '@/missions/groups';
import type { GroupWithStatus } from '@/missions/loadGroup';
import { startsWithGift, takeOnce } from '@/missions/takePrize';

import { CampaignPage } from '../../kit/looks/CampaignPage';
import { Panel } from '../../kit/looks/Panel';
import { PrizeBlock } from '../../kit/missions/PrizeBlock';
import { codeOfCopy, reportMission, type CodeDialog } from '../../kit/prizeActions';
import { useCampaign } from '../../kit/useCampaign';
import { useCampaignDialog } from '../../kit/useCampaignDialog';
import { PlainCodeModal } from '../parts/PlainCodeModal';
import { RulesPanel } from '../../kit/looks/RulesPanel';
import { themes } from '../themes';

import { digCode, huntPlan, lotteryStage, PIECES, rewardStep, SYNTHESES, type Hunt } from './hunt';
import { RulesModal, SuccessModal, TreasureModal, VideoModal } from './museumDialogs';
import { RewardRows } from './RewardRows';
import { StepsSection } from './StepsSection';
import { SynthesisSection } from './SynthesisSection';

/**
 * Holds the reload that the dig started, so the dialog can open at once while the new statuses are
 * still on their way.
 */
type Treasure = { kind: 'treasure'; piece: Mission; reloaded: Promise<Hunt | undefined> };
type Dialog =
  | CodeDialog
  | Treasure
  | { kind: 'success' | 'detail'; piece: Mission }
  | { kind: 'video'; videoUrl: string };

export function MuseumPage() {
  const feed = useCampaign(huntPlan);
  const { shown, open, close, run } = useCampaignDialog<Dialog>(feed.reload, []);
  const screen = useScreenLife();
  const { justDone } = feed;

  const dig = (piece: Mission, code: string) =>
    run(async () => {
      // A report that did not succeed ends here, with neither a dialog nor a reload.
      if (!(await reportMission(justDone, piece, code, PIECES))) return undefined;
      return { kind: 'treasure', piece, reloaded: feed.reload() };
    });

  const reward = async (piece: Mission, status: UserGroupStatus): Promise<Dialog | undefined> => {
    const { missionId } = piece;
    // After waiting for a reload the rider may have moved to another screen; then there is no
    // step, and nothing is taken or opened over that screen.
    const step = screen.isOnTop() ? rewardStep(piece, status) : undefined;
    // The code is made from the prize in the rider's own status entry, not from the prize that the
    // mission lists.
    if (step === 'code') return codeOfCopy(entryOf(status, missionId)?.prizeVoList?.[0]);
    if (step === 'hall') routerHelper.navigate('CollectionHallPage');
    // Only 'take' goes past this line: 'code' has returned already, and 'hall' has navigated and
    // needs no dialog.
    if (step !== 'take') return undefined;
    if (!(await takeOnce(justDone, { missionGroupCode: PIECES, missionId }))) return undefined;
    // Not awaited, so the success dialog does not have to wait for the new statuses.
    void feed.reload();
    return { kind: 'success', piece };
  };

  /** Only the statuses from after the dig know of its prize. */
  const receive = ({ piece, reloaded }: Treasure, { status }: GroupWithStatus) => {
    // The treasure dialog closes before the wait, since the reload may still be running and the
    // step after it may open no dialog at all.
    close();
    // The statuses on the page date from before the dig if the reload has not finished, and there
    // the piece could still count as not dug. They are used only when the reload brought nothing.
    void run(async () => reward(piece, (await reloaded)?.pieces.status ?? status));
  };

  const join = (synthesis: Mission) =>
    run(async () => {
      const { missionId } = synthesis;
      // A synthesis is taken under its own group code, while the prize of a piece is taken under
      // PIECES.
      if (!(await takeOnce(justDone, { missionGroupCode: SYNTHESES, missionId }))) return undefined;
      const reloaded = feed.reload();
      const [videoUrl] = picturesOf(synthesis);
      // With a video the dialog opens at once and the reload goes on behind it. Without one, run
      // is held until the reload ends, and void turns its result into undefined so that it is not
      // taken for a dialog.
      return videoUrl ? { kind: 'video', videoUrl } : void (await reloaded);
    });

  return (
    <CampaignPage
      theme={themes.museum}
      scene={{ uri: imgs.museumTwo.top_bg }}
      feed={feed}
      isNone={({ pieces, syntheses }) => [pieces.group, syntheses.group].every(isNoGroup)}
    >
      {(hunt) => {
        const { pieces } = hunt;
        // An empty string is a valid code, sent when the rider has neither a ride nor a matching
        // place. Only undefined means that no dig is left, so the check on onDig has to compare
        // with undefined and not test for truth.
        const code = digCode(pieces, feed.found?.fix);
        return (
          <>
            <Panel title="挖宝赢好礼">
              <RewardRows
                {...pieces}
                onPress={(piece) => run(() => reward(piece, pieces.status))}
              />
            </Panel>
            <SynthesisSection hunt={hunt} at={0} onJoin={join} />
            <SynthesisSection hunt={hunt} at={1} onJoin={join} />
            <DrawnPanel {...pieces} onShow={(prize) => run(() => codeOfCopy(prize))} />
            <StepsSection
              {...pieces}
              onDig={code === undefined ? undefined : (piece) => dig(piece, code)}
              onShow={(piece) => open({ kind: 'detail', piece })}
            />
            <RulesPanel html={pieces.group.groupRoleDesc} />

            {shown?.kind === 'treasure' && (
              <TreasureModal
                piece={shown.piece}
                onReceive={() => receive(shown, pieces)}
                onClose={close}
              />
            )}
            {shown?.kind === 'success' && <SuccessModal piece={shown.piece} onClose={close} />}
            {shown?.kind === 'detail' && <RulesModal piece={shown.piece} onClose={close} />}
            {shown?.kind === 'video' && <VideoModal videoUrl={shown.videoUrl} onClose={close} />}
            {shown?.kind === 'code' && <PlainCodeModal code={shown.code} onClose={close} />}
          </>
        );
      }}
    </CampaignPage>
  );
}

interface DrawnProps extends GroupWithStatus {
  onShow: (prize: Prize) => Promise<void>;
}

/** What the lottery has given. */
function DrawnPanel({ status, onShow }: DrawnProps) {
  // A prize counts as drawn only once the group's run status has passed toTake; until then the
  // panel stays away even if a prize is listed.
  const prize = lotteryStage(status) === 'done' ? status.prizeVoList?.[0] : undefined;
  if (!prize) return null;
  // Only a gift that is not yet collected gets the pick-up badge; other prizes appear without a
  // button.
  const waits = startsWithGift([prize]) && numberOf(prize.takeStatus) < TakeStatus.collected;
  return (
    <Panel title="我的奖品">
      <PrizeBlock
        picture={prize.imgUrl}
        name={prize.prizeName}
        badge={waits ? { label: '去领取', onPress: () => onShow(prize) } : undefined}
      />
    </Panel>
  );
}
