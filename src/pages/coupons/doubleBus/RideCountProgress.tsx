/*
 * Turns a ride count and a target, either of which may be text or missing, into a bar with the
 * count beside it, and gives screen readers the same facts.
 */
import { StyleSheet, View } from 'react-native';

import type { Numeric } from '@/api/numeric';
import { imgs } from '@/assets/imgs';
import { ProgressBar } from '@/components/ProgressBar';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  num?: Numeric;
  total?: Numeric;
  isDisable: boolean;
}

/** Rides made, of those that are needed. */
export function RideCountProgress({ num, total, isDisable }: Props) {
  // '3' becomes 3, while a missing value or text that is no number gives NaN and then 0.
  const done = Number(num) || 0;
  const required = Number(total) || 0;
  // Without the first condition a missing target would count as reached, since 0 >= 0.
  const isComplete = required > 0 && done >= required;
  // Two of three rides show "2/3". Five of three show the tick, and aria-valuenow is held at 3 so
  // as not to pass its maximum.
  const count = `${done}/${required}`;
  const { dot, dot_disable } = imgs.doubleBus;
  return (
    <View
      style={styles.row}
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={required}
      aria-valuenow={Math.min(done, required)}
      aria-label={isComplete ? '乘车次数已达成' : `已乘车${count}次`}
      accessible
    >
      <ProgressBar
        done={done}
        total={required}
        length={220}
        colour={isDisable ? colors.placeholder : colors.primary}
        tip={{ source: isDisable ? dot_disable : dot, width: s(14) }}
      />
      <Text style={[styles.count, isDisable && styles.grey]}>{isComplete ? '✓' : count}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  count: { fontSize: s(13), fontWeight: 'bold', color: colors.primary },
  grey: { color: colors.faintText },
});
