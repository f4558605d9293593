/*
 * Draws the progress of a refund as three discs joined by lines, coloured up to the current step.
 * Discs before that step get a tick, its own disc gets a dot, and later ones stay grey. For screen
 * readers the whole is a single image whose label names the step reached.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { RefundState } from './refundStates';

const GREY = '#d8d8d8';

/** The three steps of an application. By ear it is one line that says where it stands. */
export function RefundProgress({ refundState: { step, ending } }: { refundState: RefundState }) {
  // Only the last name varies with the outcome, such as 退款成功 or 已驳回. The names double as React
  // keys, so they must differ from one another.
  const names = ['发起退款', '审核中', ending];
  // A finished application has step 3, one past the last index, so that index < step ticks all
  // three discs. The label needs a real name, so it is capped: min(3, 2) gives 2, read as 第3步.
  const reached = Math.min(step, names.length - 1);
  return (
    <View
      accessible
      role="img"
      aria-label={`退款进度，第${reached + 1}步，共3步，${names[reached]}`}
      style={styles.steps}
    >
      {names.map((name, index) => (
        <View key={name} style={styles.step}>
          {index > 0 && <View style={[styles.connector, index <= step && styles.lit]} />}
          <View style={[styles.disc, index <= step && styles.lit]}>
            {index < step && <Text style={styles.tick}>✓</Text>}
            {index === step && <View style={styles.dot} />}
          </View>
          <Text style={[styles.name, index <= step && styles.litName]}>{name}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  steps: { flexDirection: 'row', marginTop: s(14) },
  step: { flex: 1, alignItems: 'center', gap: s(6) },
  /** Reaches from the step before to this one. */
  connector: {
    position: 'absolute',
    top: s(10),
    left: '-50%',
    right: '50%',
    height: s(2),
    marginHorizontal: s(15),
    backgroundColor: GREY,
  },
  disc: {
    width: s(22),
    height: s(22),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(11),
    backgroundColor: GREY,
  },
  lit: { backgroundColor: colors.blue },
  tick: { fontSize: s(12), fontWeight: 'bold', color: colors.surface },
  dot: { width: s(8), height: s(8), borderRadius: s(4), backgroundColor: colors.surface },
  name: { fontSize: s(12), color: colors.faintText },
  litName: { color: colors.blue },
});
