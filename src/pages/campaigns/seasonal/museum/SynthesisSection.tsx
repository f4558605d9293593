/*
 * Shows one synthesis with its prize, the progress of the digs and the buttons that its stage
 * allows. The stage comes from synthesisOf: locked and ready show the join button, done shows the
 * way to the collection hall, and no stage shows no button. For the last synthesis, done also
 * brings the lottery button, which has a stage of its own, read from the status of the pieces
 * group.
 */
import { View } from 'react-native';

import type { Mission } from '@/api/missionRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import type { GroupWithStatus } from '@/missions/loadGroup';

import { Panel } from '../../kit/looks/Panel';
import { CampaignPill } from '../../kit/looks/CampaignPill';
import { LightUpProgressBar } from '../../kit/missions/LightUpProgressBar';
import { PrizeBlock } from '../../kit/missions/PrizeBlock';
import { texts } from '../../kit/looks/texts';
import { openDraw } from '../parts/openDraw';

import { lotteryStage, PIECES, synthesisOf, type Hunt } from './hunt';

interface Props {
  hunt: Hunt;
  /** 0 joins five pieces; 1 joins eight, and leads to the lottery. */
  at: 0 | 1;
  onJoin: (synthesis: Mission) => Promise<void>;
}

export function SynthesisSection({ hunt, at, onJoin }: Props) {
  const { mission, progress, maxProgress, stage } = synthesisOf(hunt, at);
  const isLast = at === 1;
  const pieces = `${isLast ? 8 : 5}件文物拼图`;
  const groupPrize = hunt.pieces.group.groupPrizes?.[0];
  // While the synthesis mission is absent, the first prize of the pieces group stands in for its
  // prize.
  const prize = mission ? mission.missionPrizes?.[0] : groupPrize;
  // The last synthesis names two prizes, its own and the group's, on separate lines. The check on
  // mission keeps the group prize from being named twice when it already stands in as the first.
  const names = [prize?.prizeName, isLast && mission && groupPrize?.prizeName];
  return (
    <Panel title={`集齐${pieces}可获得`}>
      <PrizeBlock picture={prize?.imgUrl} name={names.filter(Boolean).join('\n')}>
        <LightUpProgressBar title="挖宝进度" num={progress} total={maxProgress} />
      </PrizeBlock>
      {stage === 'done' && (
        <View style={texts.middleRow}>
          {isLast && <LotteryButton {...hunt.pieces} />}
          <CampaignPill
            label="去查看"
            name={`去查看${prize?.prizeName ?? ''}`}
            tone={isLast ? 'outline' : 'filled'}
            onPress={() => routerHelper.navigate('CollectionHallPage')}
          />
        </View>
      )}
      {(stage === 'locked' || stage === 'ready') && (
        <CampaignPill
          label="去合成"
          name={`去合成${pieces}`}
          size="large"
          disabled={stage === 'locked'}
          onPress={() => mission && onJoin(mission)}
        />
      )}
    </Panel>
  );
}

function LotteryButton({ status }: GroupWithStatus) {
  const stage = lotteryStage(status);
  // No stage means the rider's status fits none of the known steps, so no button is drawn.
  if (!stage) return null;
  if (stage === 'done') return <CampaignPill label="已抽奖" tone="grey" />;
  // The draw uses the group code from the status and falls back to PIECES when the status carries
  // none.
  const draw = () =>
    openDraw(status.prizeVoList?.[0], { missionGroupCode: status.missionGroupCode ?? PIECES });
  return <CampaignPill label="去抽奖" disabled={stage === 'locked'} onPress={draw} />;
}
