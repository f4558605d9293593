/*
 * Draws one refund application as a pressable card, with reason and amount on the first line and
 * day and state on the second. The same four values are joined into one label for the button. A
 * zero amount and the state of a rejected application are drawn in dark grey.
 */
import { StyleSheet, View } from 'react-native';

import type { BalanceRefundApplication } from '@/api/universal';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { dayOf, isRejected, refundStateOf } from './refundStates';

interface Props {
  application: BalanceRefundApplication;
  onPress: () => void;
}

export function ApplicationRow({ application, onPress }: Props) {
  // An empty reason falls back too, which ?? would let through as a blank.
  const reason = application.refundReason || '全额退款';
  // A missing amount shows as 0. The style check below goes through Number, so text such as '0.00'
  // counts as zero as well.
  const money = application.money ?? 0;
  const day = dayOf(application.applyTime);
  // Some labels end in a space, such as '审核中 ', so it is trimmed for the joined label.
  const { label } = refundStateOf(application);
  return (
    <Button
      label={[reason, `${money}元`, label.trim(), day].join('，')}
      onPress={onPress}
      style={styles.card}
    >
      <View style={styles.line}>
        <Text style={styles.reason} numberOfLines={1}>
          {reason}
        </Text>
        <Text style={[styles.money, Number(money) === 0 && styles.darkGrey]}>{`¥${money}`}</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.small}>{day}</Text>
        <Text style={[styles.small, isRejected(application) && styles.darkGrey]}>{label}</Text>
      </View>
    </Button>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: s(6),
    marginHorizontal: s(16),
    marginTop: s(10),
    padding: s(16),
    borderRadius: s(12),
    backgroundColor: colors.surface,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: s(16) },
  reason: { flex: 1, fontSize: s(15) },
  money: { fontSize: s(17), fontWeight: '500', color: '#000000' },
  small: { fontSize: s(13), color: colors.faintText },
  darkGrey: { color: '#4d4d4d' },
});
