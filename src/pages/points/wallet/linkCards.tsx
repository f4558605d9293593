/*
 * Builds the parts of the tab whose buttons open another page through `routerHelper`. The goddess
 * day and mall cards sit in a `TaskCard`, which gives them the title and the link to the rules,
 * while the history row is one button as a whole. None of them keeps state.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MallGoods } from '@/api/mallRecords';
import { routerHelper } from '@/app/navigation/routerHelper';
import { Button } from '@/components/Button';
import { RemoteImage } from '@/components/RemoteImage';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { picturesOf, type Group } from '@/missions/groups';
import { s } from '@/utils/scaleSize';

import { GoodsTile } from '../mall/home/GoodsTile';
import { looks } from '../parts/looks';
import { TextLink } from '../parts/TextLink';
import { WideButton } from '../parts/WideButton';
import { pointsMall } from '../pointsmall/pointsMall';

import { TaskCard } from './TaskCard';

// The cards that lead elsewhere.

type WithRules = { onRules: () => Promise<void> };

/**
 * The group gives the title and its first picture as the banner; the target page is fixed.
 */
export const GoddessDayCard = ({ group, onRules }: WithRules & { group: Group }) => (
  <TaskCard title={group.groupName ?? ''} onRules={onRules}>
    <RemoteImage source={picturesOf(group)[0]} style={styles.banner} />
    <WideButton title="去参与" onPress={() => routerHelper.navigate('ErliuGoddessDayPage')} />
  </TaskCard>
);

/**
 * `memo` compares `goods` by identity, so the grid skips the page's many renders until a new list
 * is loaded. Copying or filtering the list on its way here would undo that.
 */
const Recommended = memo(function Recommended({ goods }: { goods: MallGoods[] }) {
  return (
    <View style={styles.grid}>
      {goods.map((one) => (
        <GoodsTile key={one.goodsId} mall={pointsMall} goods={one} style={styles.tile} />
      ))}
    </View>
  );
});

/**
 * An empty list drops the grid but keeps the link to the mall. The comparison yields a boolean,
 * where a bare `goods.length` would put a 0 into the view.
 */
export const MallCard = ({ goods, onRules }: WithRules & { goods: MallGoods[] }) => (
  <TaskCard
    title="积分商城"
    onRules={onRules}
    corner={
      <TextLink
        text="点击进入  ＞"
        label="进入积分商城"
        size={12}
        onPress={() => routerHelper.navigate('PointsMall')}
      />
    }
  >
    {goods.length > 0 && <Recommended goods={goods} />}
  </TaskCard>
);

export const HistoryRow = () => (
  <Button
    label="历史活动，查看记录"
    onPress={() => routerHelper.navigate('ActiveHistoryPage')}
    style={[looks.card, looks.row]}
  >
    <Text style={[looks.title, looks.fill]}>历史活动</Text>
    <Text style={looks.note}>查看记录 ＞</Text>
  </Button>
);

const styles = StyleSheet.create({
  banner: { height: s(80), borderRadius: s(8) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: s(10) },
  tile: { borderWidth: 1, borderColor: colors.line },
});
