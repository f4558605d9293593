/*
 * Draws the ranking side of the fortune campaign: the rider's own points and place, and a table of
 * the prizes by place. The figures are derived from the campaign's state through `getRankingInfo`,
 * while the load's progress comes in separately as `of`. Neither panel keeps state; opening the
 * prize is left to the parent through `onViewPrize`.
 */
import { View } from 'react-native';

import type { Mission } from '@/api/missionRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import { Button } from '@/components/Button';
import type { Loadable } from '@/components/loaded/useLoad';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { Accent } from '../kit/looks/Accent';
import { Panel, Part } from '../kit/looks/Panel';
import { SquarePicture } from '../kit/looks/SquarePicture';
import { CampaignPill } from '../kit/looks/CampaignPill';
import { Table } from '../kit/looks/Table';
import { texts } from '../kit/looks/texts';
import { Tiles } from '../kit/looks/Tiles';

import { getRankingInfo, type FortuneState } from './fortuneView';

interface Props {
  of: Loadable<unknown>;
  state: FortuneState;
  onViewPrize: () => void;
}

export function RankingPanel({ of, state, onViewPrize }: Props) {
  // Zero stands for nothing to show and becomes a dash. With litPoints at 120 the figure reads
  // "120 >" and the button's label ends in "，当前120".
  const { litPoints, rankingNo, prizeInfo } = getRankingInfo(state);
  // The pill is enabled as soon as prizeInfo exists, so a tap can still meet an empty prize list;
  // it then does nothing.
  const view = () => {
    if (prizeInfo?.prizeVoList?.length) onViewPrize();
  };
  return (
    <Panel title="福气排行榜">
      <Tiles>
        <>
          <Text style={texts.plain}>当前福气值</Text>
          <Button
            label={`福气值明细${litPoints > 0 ? `，当前${litPoints}` : ''}`}
            onPress={() => routerHelper.navigate('ErliuLuckyDetailsPage')}
            style={{ alignSelf: 'stretch' }}
          >
            <Accent style={[texts.figure, texts.centred]}>
              {litPoints > 0 ? `${litPoints} >` : '-'}
            </Accent>
          </Button>
        </>
        <>
          <Text style={texts.plain}>当前排名</Text>
          <Accent style={texts.figure}>{rankingNo > 0 ? rankingNo : '-'}</Accent>
        </>
      </Tiles>
      <Part of={of}>
        <CampaignPill label="查看奖励" size="large" disabled={!prizeInfo} onPress={view} />
      </Part>
    </Panel>
  );
}

/**
 * Gives the cells in the order of the table's head, name before prize. Of several prizes the first
 * is shown.
 */
function rowOf({ missionName, missionPrizes }: Mission) {
  const prize = missionPrizes?.[0];
  return [
    missionName ?? '',
    <View key="prize" style={texts.row}>
      <SquarePicture picture={prize?.imgUrl} size={s(28)} />
      <Text style={[texts.plain, texts.fill]}>{prize?.prizeName}</Text>
    </View>,
  ];
}

export const RankingPrizes = (props: { of: Loadable<unknown>; places: Mission[] }) => (
  <Panel title="排行奖励" of={props.of}>
    <Table head={['排名', '奖品']} rows={props.places.map(rowOf)} />
  </Panel>
);
