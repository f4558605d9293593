import type { Mission } from '@/api/missionRecords';
import { numberOf } from '@/api/numeric';
import { routerHelper } from '@/app/navigation/routerHelper';
import { useTopCheck } from '@/app/useScreenFocus';
import { imgs } from '@/assets/imgs';
import { TakeStatus } from '@/missions/codes';
import { entryOf, picturesOf } from '@/missions/groups';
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

type Treasure = { kind: 'treasure'; piece: Mission; reloaded: Promise<Hunt | undefined> };
type Dialog =
  | CodeDialog
  | Treasure
  | { kind: 'success' | 'detail'; piece: Mission }
  | { kind: 'video'; videoUrl: string };

const EMPTY = { group: {}, status: {} };
const NOT_LOADED: Hunt = { pieces: EMPTY, syntheses: EMPTY };

export function MuseumPage() {
  const feed = useCampaign(huntPlan);
  const { shown, open, close, run } = useCampaignDialog<Dialog>(feed.reload, []);
  const isOnTop = useTopCheck();
  const { justDone } = feed;
  const hunt = feed.data ?? NOT_LOADED;
  const { pieces } = hunt;
  const code = digCode(pieces, feed.found?.fix);
  const drawn = lotteryStage(pieces.status) === 'done' ? pieces.status.prizeVoList?.[0] : undefined;
  const waits =
    drawn && startsWithGift([drawn]) && numberOf(drawn.takeStatus) < TakeStatus.collected;

  const dig = (piece: Mission) =>
    run(async () => {
      if (!(await reportMission(justDone, piece, code, PIECES))) return undefined;
      return { kind: 'treasure', piece, reloaded: feed.reload() };
    });

  const reward = async (piece: Mission, { status } = pieces): Promise<Dialog | undefined> => {
    const { missionId } = piece;
    const step = isOnTop() ? rewardStep(piece, status) : undefined;
    if (step === 'code') return codeOfCopy(entryOf(status, missionId)?.prizeVoList?.[0]);
    if (step === 'hall') routerHelper.navigate('CollectionHallPage');
    if (step !== 'take') return undefined;
    if (!(await takeOnce(justDone, { missionGroupCode: PIECES, missionId }))) return undefined;
    void feed.reload();
    return { kind: 'success', piece };
  };

  /** Only the statuses from after the dig know of its prize. */
  const receive = ({ piece, reloaded }: Treasure) => {
    close();
    void run(async () => reward(piece, (await reloaded)?.pieces));
  };

  const join = (synthesis: Mission) =>
    run(async () => {
      const { missionId } = synthesis;
      if (!(await takeOnce(justDone, { missionGroupCode: SYNTHESES, missionId }))) return undefined;
      const reloaded = feed.reload();
      const [videoUrl] = picturesOf(synthesis);
      return videoUrl ? { kind: 'video', videoUrl } : void (await reloaded);
    });

  return (
    <CampaignPage
      theme={themes.museum}
      scene={{ uri: imgs.museumTwo.top_bg }}
      feed={feed.hasFailed ? feed : undefined}
    >
      <Panel title="挖宝赢好礼">
        <RewardRows {...pieces} onPress={(piece) => run(() => reward(piece))} />
      </Panel>
      <SynthesisSection hunt={hunt} at={0} onJoin={join} />
      <SynthesisSection hunt={hunt} at={1} onJoin={join} />
      {drawn && (
        <Panel title="我的奖品">
          <PrizeBlock
            picture={drawn.imgUrl}
            name={drawn.prizeName}
            badge={
              waits ? { label: '去领取', onPress: () => run(() => codeOfCopy(drawn)) } : undefined
            }
          />
        </Panel>
      )}
      <StepsSection
        {...pieces}
        onDig={code === undefined ? undefined : dig}
        onShow={(piece) => open({ kind: 'detail', piece })}
      />
      <RulesPanel html={pieces.group.groupRoleDesc} />

      {shown?.kind === 'treasure' && (
        <TreasureModal piece={shown.piece} onReceive={() => receive(shown)} onClose={close} />
      )}
      {shown?.kind === 'success' && <SuccessModal piece={shown.piece} onClose={close} />}
      {shown?.kind === 'detail' && <RulesModal piece={shown.piece} onClose={close} />}
      {shown?.kind === 'video' && <VideoModal videoUrl={shown.videoUrl} onClose={close} />}
      {shown?.kind === 'code' && <PlainCodeModal code={shown.code} onClose={close} />}
    </CampaignPage>
  );
}
