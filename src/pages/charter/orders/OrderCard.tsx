/*
 * Draws one order of the list with its day, places, facts, amount and buttons. The state's text
 * and the possible actions come from `stateOf`, whereas the facts arrive ready-made from the
 * parent. Presses are only reported: the facts lead to `onOpen`, and each button passes its action
 * to `onAction`.
 */
import { StyleSheet, View } from 'react-native';

import type { CharterOrder } from '@/api/charterRecords';
import { Button } from '@/components/Button';
import { Facts, type Fact } from '@/components/Facts';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { UIButton } from '@/components/UIButton';
import { s } from '@/utils/scaleSize';

import { look } from '../parts/look';
import { yuan } from '../priceList';

import { actionTitles, isUnpaid, stateOf, type OrderAction } from './orderStates';

interface Props {
  order: CharterOrder;
  facts: Fact[];
  onOpen: () => void;
  onAction: (action: OrderAction) => void | Promise<void>;
}

export function OrderCard({ order, facts, onOpen, onAction }: Props) {
  // A state without actions gives an empty list, and the bar then has no buttons.
  const { text, actions = [] } = stateOf(order);
  // Joins label and value for the button's spoken label and skips facts without a value, since
  // `flatMap` drops an empty array. One fact with label A and value B gives '查看订单，AB'.
  const spoken = facts.flatMap(({ label, value }) => (value ? `${label}${value}` : []));
  // The amount stays blank while the order is unpaid. The buttons stand in reverse, so the first
  // action comes last in the row; the array is copied before, because `reverse` works in place and
  // would turn the list that `stateOf` handed out.
  return (
    <View style={look.card} role="group">
      <View style={[look.row, styles.band]} accessible>
        <Text style={styles.day}>{`${order.day ?? ''} 的行程`}</Text>
        <Text style={styles.state}>{text}</Text>
      </View>
      <View style={styles.places} accessible>
        <Text style={styles.place}>{`出发位置：${order.startname ?? ''}`}</Text>
        <Text style={styles.place}>{`下车位置：${order.endname ?? ''}`}</Text>
      </View>
      <Button label={['查看订单', ...spoken].join('，')} onPress={onOpen}>
        <Facts facts={facts} />
      </Button>
      <View style={[look.row, styles.bar]}>
        <Text style={[look.price, look.fill]}>
          {isUnpaid(order.orderstatus) ? '' : yuan(order.pay_amount)}
        </Text>
        {[...actions].reverse().map((action) => (
          <UIButton
            key={action}
            title={actionTitles[action]}
            plain={action !== 'pay'}
            onPress={() => onAction(action)}
            containerStyle={styles.button}
            titleStyle={styles.buttonTitle}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { padding: s(12) },
  day: { flex: 1, fontSize: s(14), fontWeight: 'bold' },
  state: { fontSize: s(14), fontWeight: 'bold', color: colors.primary },
  places: {
    gap: s(6),
    marginHorizontal: s(12),
    padding: s(12),
    borderRadius: s(8),
    backgroundColor: colors.background,
  },
  place: { fontSize: s(14) },
  bar: {
    marginHorizontal: s(12),
    paddingVertical: s(10),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  button: { width: s(100), height: s(40) },
  buttonTitle: { fontSize: s(14) },
});
