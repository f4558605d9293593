/*
 * Draws one wallet movement as a line of time, source and amount, read out as a single element.
 * The amount loses its sign and falls back to zero: -12.5 reads ¥12.5, and text that is no number
 * reads ¥0.
 */
import { StyleSheet, View } from 'react-native';

import { sameCode } from '@/api/numeric';
import type { WalletEntry } from '@/api/payRecords';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { formatTime } from '@/utils/formatTime';
import { s } from '@/utils/scaleSize';

/**
 * Object keys are text, so a type of 1 or '1' finds the same entry. An unlisted type leaves the
 * source blank.
 */
const sources: Record<string, string> = { 1: 'app充值', 2: '小程序充值' };

/** One movement of the wallet. */
export const EntryRow = ({ entry }: { entry: WalletEntry }) => (
  <View accessible style={styles.row}>
    <Text style={styles.time}>{formatTime(entry.createTime, 'YYYY-MM-DD HH:mm')}</Text>
    <Text style={styles.source}>{sources[entry.rechargeType]}</Text>
    <Text style={[styles.money, sameCode(entry.type, 2) && styles.marked]}>
      {`¥${Math.abs(Number(entry.money) || 0)}`}
    </Text>
  </View>
);

/**
 * As the amount has no sign, the `marked` colour is what sets a movement of type 2 apart.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: s(52),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(8),
    marginHorizontal: s(16),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  time: { flex: 1, fontSize: s(14), color: colors.faintText },
  source: { fontSize: s(12), color: colors.secondaryText },
  money: { minWidth: s(52), fontSize: s(17), fontWeight: '500', textAlign: 'right' },
  marked: { color: colors.primary },
});
