/*
 * Draws the steps of a refund application as a row of pictures joined by lines. The position picks
 * the pictures, the colours and the spoken label together, while the caller names the last step,
 * as an application can end in a refund, a refusal or a withdrawal.
 */
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  /** The step that has been reached. */
  position: 1 | 2 | 3;
  finalLabel: string;
}

/** The three steps of an application. By ear it is one line that says where it stands. */
export function RefundProgressStepper({ position, finalLabel }: Props) {
  const { kssq_step, clz_step, clz_no_step, wc_step, wc_no_step } = imgs.refund;
  const steps = [
    { label: '开始申请', picture: kssq_step },
    { label: '处理中', picture: position >= 2 ? clz_step : clz_no_step },
    { label: finalLabel, picture: position >= 3 ? wc_step : wc_no_step },
  ];
  // Here index counts from 0 and position from 1. At position 2 the steps 0 and 1 are dark, and
  // only the line into step 1 is coloured.
  return (
    <View
      accessible
      role="img"
      aria-label={`退款进度，第${position}步，共3步，${steps[position - 1]?.label}`}
      style={styles.steps}
    >
      {steps.map(({ label, picture }, index) => (
        <View key={label} style={styles.step}>
          {index > 0 && <View style={[styles.line, index < position && styles.passed]} />}
          <Image source={picture} style={styles.picture} />
          <Text style={[styles.label, index < position && styles.reached]}>{label}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * A line runs from middle to middle of two equally wide steps. Its margin of 18 clears half a
 * picture, 12, and leaves a gap of 6.
 */
const styles = StyleSheet.create({
  steps: { flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center', gap: s(6) },
  /** Reaches from the step before to this one. */
  line: {
    position: 'absolute',
    top: s(12),
    left: '-50%',
    right: '50%',
    height: 1,
    marginHorizontal: s(18),
    backgroundColor: colors.surface,
  },
  passed: { backgroundColor: colors.primary },
  picture: { width: s(24), height: s(24) },
  label: { fontSize: s(12), fontWeight: '500', color: colors.faintText },
  reached: { color: '#000000' },
});
