/*
 * Shows the rider's own rank and charm score above the full ranking. The load takes the rider's
 * state from one mission group and the ranking rows from another, and the page is drawn only from
 * the pair. The own score is read out of the state's custom data, while the table numbers its rows
 * by their position in the answer.
 */
import { View } from 'react-native';

import { rowsOf } from '@/api/answers';
import { findRankingList } from '@/api/missions';
import type { Numeric } from '@/api/numeric';
import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';
import { loadStatus } from '@/missions/loadGroup';
import { accSub } from '@/utils/money';

import { CampaignPage } from '../../kit/looks/CampaignPage';
import { Inset, Panel } from '../../kit/looks/Panel';
import { Table } from '../../kit/looks/Table';
import { ThemedBar } from '../../kit/looks/ThemedBar';
import { useCampaign } from '../../kit/useCampaign';
import { Accent } from '../../kit/looks/Accent';
import { texts } from '../../kit/looks/texts';
import { themes } from '../themes';

import { CharmGroup, scoreOf } from './charm';

const theme = { ...themes.charm, title: '我的排行榜' };

/**
 * The requests run in turn, so no list is asked for when the state is missing. An empty list still
 * counts as loaded, since an empty array is truthy, and gives a table without rows.
 */
async function load() {
  const status = await loadStatus(CharmGroup.ranking);
  const ranks = status && (await rowsOf(findRankingList({ missionGroupCode: CharmGroup.tasks })));
  return ranks && { status, ranks };
}

export function MyLeaderboardPage() {
  const feed = useCampaign({ load, ignoresReturns: true });
  return (
    <CampaignPage theme={theme} scene={imgs.womenDay.dbj} feed={feed}>
      {({ status, ranks }) => (
        <>
          <OwnPlace {...scoreOf(status)} />
          <Panel title="魅力排行榜">
            <Table
              head={['排名', '联系人', '魅力值']}
              rows={ranks.map(({ userNumber, litP }, at) => [`${at + 1}`, userNumber, `${litP}`])}
            />
          </Panel>
        </>
      )}
    </CampaignPage>
  );
}

/**
 * The gap box depends on the score ahead being known: null or undefined hides it, but 0 keeps it.
 * With 30 own and 50 ahead, the bar is given 30 of 50.
 */
const OwnPlace = ({ rankingNo, litPoints, beforeLitPoints }: ReturnType<typeof scoreOf>) => (
  <Panel>
    <View style={texts.row}>
      <Figure label="我的排名" value={rankingNo} />
      <Figure label="我的魅力值" value={litPoints} />
    </View>
    {beforeLitPoints != null && (
      <Gap own={Number(litPoints) || 0} ahead={Number(beforeLitPoints) || 0} />
    )}
  </Panel>
);

const Figure = ({ label, value }: { label: string; value?: Numeric | null }) => (
  <View style={texts.fill} accessible>
    <Accent style={texts.total}>{value}</Accent>
    <Text style={[texts.note, texts.centred]}>{label}</Text>
  </View>
);

const Gap = ({ own, ahead }: { own: number; ahead: number }) => (
  <Inset>
    <Text style={texts.plain}>
      距离上一排名还需要<Accent>{Number(accSub(ahead, own))}</Accent>魅力值
    </Text>
    <View style={texts.row}>
      <ThemedBar done={own} total={ahead} />
    </View>
  </Inset>
);
