/*
 * Shows two logs, the exchanges made for draws and the rewards won, each as a LogPage that is
 * given a loader and a way to draw a row. In the reward log a waiting prize has a pill that asks
 * for its code; the answer goes through useCampaignDialog and opens ErliuPrizeCodeModal.
 */
import { View } from 'react-native';

import type { Prize } from '@/api/missionRecords';
import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { LogPage, LogTime } from '../../kit/logs/LogPage';
import { SquarePicture } from '../../kit/looks/SquarePicture';
import { CampaignPill } from '../../kit/looks/CampaignPill';
import { texts } from '../../kit/looks/texts';
import { codeOfCopy, ifAnswered, type CodeDialog } from '../../kit/prizeActions';
import { useCampaignDialog } from '../../kit/useCampaignDialog';
import { ErliuPrizeCodeModal } from '../fortuneDialogs';
import { theme } from '../theme';

import { getExchangeList, getRewardList, rewardState } from './logEntries';

/**
 * Only the time comes from the record. The text is fixed at one draw for each row, and the pill
 * has no onPress, so it serves as a badge.
 */
export const ErliuExchangeDetailsPage = () => (
  <LogPage
    theme={theme}
    title="兑换明细"
    load={getExchangeList}
    emptyText="暂无兑换记录"
    row={({ finishTime }) => (
      <>
        <View style={texts.fill}>
          <LogTime time={finishTime} />
          <Text style={texts.strong}>获得 1 次抽奖机会</Text>
        </View>
        <CampaignPill label="已兑换" tone="outline" size="small" />
      </>
    )}
  />
);

function RewardRow({ prize, onTake }: { prize: Prize; onTake: () => Promise<void> }) {
  // An undefined state shows no pill at all, neither to take nor as taken.
  const state = rewardState(prize);
  // An empty picture address falls back to the first card too. The pill's name adds the prize,
  // since its label is the same on each row.
  return (
    <>
      <SquarePicture picture={prize.imgUrl || imgs.erliuYearAct.fu1_card} size={s(90)} />
      <View style={[texts.fill, { gap: s(10) }]}>
        <Text style={texts.strong}>{prize.prizeName}</Text>
        <View style={texts.row}>
          {state === 'waiting' && (
            <CampaignPill
              label="去领取"
              name={`去领取，${prize.prizeName ?? ''}`}
              onPress={onTake}
            />
          )}
          {state === 'collected' && <CampaignPill label="已领取" tone="grey" size="small" />}
        </View>
      </View>
      <Text style={texts.plain}>X1</Text>
    </>
  );
}

/**
 * The code is fetched on the tap and not with the list, so the dialog appears only after an
 * answer.
 */
export function ErliuRewardDetailsPage() {
  const { shown, close, run } = useCampaignDialog<CodeDialog>(() => {}, []);
  return (
    <LogPage
      theme={theme}
      title="奖励明细"
      load={getRewardList}
      emptyText="暂无奖励记录"
      row={(prize) => (
        <RewardRow prize={prize} onTake={() => run(() => ifAnswered(codeOfCopy(prize)))} />
      )}
    >
      {shown && <ErliuPrizeCodeModal code={shown.code} onClose={close} />}
    </LogPage>
  );
}
