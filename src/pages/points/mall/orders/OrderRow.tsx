/*
 * Draws an order as a card, with a large button that opens its details and up to two small ones
 * for claiming and paying. The rules decide from the order which small buttons appear, and the
 * actions themselves are left to the callbacks, which get the whole order. Name and picture come
 * from the snapshot in the first order line.
 */
import { StyleSheet, View } from 'react-native';

import type { MallOrder } from '@/api/mallRecords';
import { Button } from '@/components/Button';
import { PillButton } from '@/components/Pill';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

import { openIn, type Mall } from '../Mall';
import { LabelledTime } from '../../parts/LabelledTime';
import { looks } from '../../parts/looks';
import { Thumbnail } from '../../parts/Thumbnail';
import { isClaimable, isPayable, snapshotOf, stateText } from './orderRules';

interface Props {
  mall: Mall;
  order: MallOrder;
  /** Stands under the name. */
  amount?: string;
  onClaim: (order: MallOrder) => Promise<void>;
  onPay: (order: MallOrder) => Promise<void>;
}

/** An order in a list, by its first line. Its buttons stand beside what opens it, not within. */
export function OrderRow({ mall, order, amount, onClaim, onPay }: Props) {
  // An order without lines passes undefined on, which `snapshotOf` accepts. Further lines don't
  // show in the row.
  const { goodsName, imgUrl } = snapshotOf(order.orderDetailList?.[0]);
  const time = formatTime(order.createTime, 'YYYY年MM月DD日 HH:mm:ss');
  // The two are independent: one looks at the way and state of the handover, the other at the
  // order's state and deadline. The deadline is compared with the clock at the time of this
  // render.
  const [mayClaim, mayPay] = [isClaimable(order), isPayable(order)];
  return (
    <View style={styles.card}>
      <Button
        label={[goodsName, amount, stateText(order), time].filter(Boolean).join('，')}
        onPress={() => openIn(mall, 'order', { orderId: order.orderId })}
        style={[looks.row, styles.order]}
      >
        <Thumbnail address={imgUrl} size={s(64)} />
        <View style={looks.lines}>
          <Text style={looks.name} numberOfLines={1}>
            {goodsName}
          </Text>
          {!!amount && <Text style={[looks.text, looks.accent]}>{amount}</Text>}
          <LabelledTime
            label="下单时间："
            time={time}
            style={styles.fact}
            timeStyle={styles.time}
          />
          <Text style={styles.fact}>订单状态：{stateText(order)}</Text>
        </View>
      </Button>
      {(mayClaim || mayPay) && (
        <View style={styles.buttons}>
          {mayClaim && <PillButton text="去领取" onPress={() => onClaim(order)} />}
          {mayPay && <PillButton text="去支付" onPress={() => onPay(order)} />}
        </View>
      )}
    </View>
  );
}

/**
 * The buttons' negative top margin equals the padding of `order`, so they move up into the empty
 * space at its foot. Change both together, or the buttons will overlap the text or drift away from
 * it.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: s(12),
    marginBottom: s(10),
    borderRadius: s(12),
    backgroundColor: colors.surface,
  },
  order: { padding: s(14) },
  fact: { fontSize: s(13), color: colors.secondaryText },
  time: { fontSize: s(11) },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: s(10),
    marginTop: -s(14),
    paddingHorizontal: s(14),
    paddingBottom: s(4),
  },
});
