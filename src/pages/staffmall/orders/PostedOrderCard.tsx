import { ScrollView, StyleSheet, View } from 'react-native';

import type { MallOrder, MallOrderLine } from '@/api/mallRecords';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { Unspoken } from '@/components/Unspoken';
import { openIn } from '@/pages/points/mall/Mall';
import { snapshotOf, stateText } from '@/pages/points/mall/orders/orderRules';
import { looks } from '@/pages/points/parts/looks';
import { Thumbnail } from '@/pages/points/parts/Thumbnail';
import { s } from '@/utils/scaleSize';

import { staffMall } from '../staffMall';

/** An order of goods that go by post. All of it leads to the details, where it is paid, too. */
export function PostedOrderCard({ order, amount }: { order: MallOrder; amount: string }) {
  const lines = order.orderDetailList ?? [];
  const pieces = `共${lines.reduce((sum, { buyCount }) => sum + (Number(buyCount) || 0), 0)}件`;
  const names = lines.map((line) => snapshotOf(line).goodsName);
  const open = () => openIn(staffMall, 'order', { orderId: order.orderId });
  const label = ['员工内购', ...names, amount, pieces, stateText(order)].filter(Boolean).join('，');
  const head = (
    <>
      <View style={looks.row}>
        <Mark source={imgs.pointsMall.sf_icon} width={s(20)} />
        <Text style={[looks.name, looks.fill]}>员工内购</Text>
        <Text style={[looks.text, looks.accent]}>{stateText(order)}</Text>
      </View>
      <View style={looks.divider} />
    </>
  );
  const total = (
    <View style={styles.total}>
      <Text style={looks.price}>{amount}</Text>
      <Text style={looks.note}>{pieces}</Text>
    </View>
  );

  if (lines.length <= 1) {
    return (
      <Button label={label} onPress={open} style={[looks.card, styles.card]}>
        {head}
        <OneLine line={lines[0]} />
        {total}
      </Button>
    );
  }
  // The tiles scroll, which they would not within a button.
  return (
    <View style={[looks.card, styles.card]}>
      <Button label={label} onPress={open} style={styles.part}>
        {head}
      </Button>
      <Unspoken style={styles.part}>
        <Tiles lines={lines} onPress={open} />
        <Button label={pieces} onPress={open}>
          {total}
        </Button>
      </Unspoken>
    </View>
  );
}

function OneLine({ line }: { line: MallOrderLine | undefined }) {
  const { imgUrl, goodsName, modelName } = snapshotOf(line);
  return (
    <View style={looks.row}>
      <Thumbnail address={imgUrl} />
      <View style={looks.lines}>
        <Text style={looks.name} numberOfLines={1}>
          {goodsName}
        </Text>
        <Text style={looks.note} numberOfLines={1}>
          {modelName}
        </Text>
      </View>
    </View>
  );
}

const Tiles = ({ lines, onPress }: { lines: MallOrderLine[]; onPress: () => void }) => (
  <>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={looks.row}>
      {lines.map(snapshotOf).map(({ imgUrl, goodsName }, at) => (
        <Button key={at} label={goodsName ?? ''} onPress={onPress} style={styles.tile}>
          <Thumbnail address={imgUrl} />
          <Text style={looks.note} numberOfLines={1}>
            {goodsName}
          </Text>
        </Button>
      ))}
    </ScrollView>
    <View style={looks.divider} />
  </>
);

const styles = StyleSheet.create({
  card: { gap: s(10), marginHorizontal: s(12), marginBottom: s(10) },
  part: { gap: s(10) },
  tile: { width: s(76), gap: s(4) },
  total: { ...looks.row, justifyContent: 'flex-end' },
});
