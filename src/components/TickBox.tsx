/*
 * Draws a checkbox row that keeps no state of its own: the caller passes `checked`, and a press
 * hands the opposite value to `onChange`. The tick appears or goes only when the caller renders
 * again with the new value. Box and words sit in the same `Button`, so a press on either of them
 * counts.
 */
import { StyleSheet, View } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Button } from './Button';
import { Text } from './Text';
import { colors } from './theme';

interface Props {
  label: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
  /** For older riders. */
  large?: boolean;
}

/** The box by which a rider agrees to something, with its few words. */
export const TickBox = ({ label, checked, onChange, large }: Props) => (
  <Button
    label={label}
    role="checkbox"
    checked={checked}
    onPress={() => onChange(!checked)}
    style={styles.row}
  >
    <View style={[styles.box, large && styles.largeBox, checked && styles.ticked]}>
      {checked && <Text style={[styles.tick, large && styles.largeTick]}>✓</Text>}
    </View>
    <Text style={[styles.text, large && styles.largeText]}>{label}</Text>
  </Button>
);

/**
 * The arrays above decide which entry wins: a large look is listed after the ordinary one and
 * replaces its sizes. The tick thus goes from s(10) to s(16), while its colour still comes from
 * `tick`.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: s(44) },
  box: {
    width: s(16),
    height: s(16),
    marginRight: s(6),
    borderWidth: 1,
    borderColor: colors.faintText,
    borderRadius: s(8),
    alignItems: 'center',
    justifyContent: 'center',
  },
  largeBox: { width: s(26), height: s(26), borderWidth: 2, borderRadius: s(6) },
  largeTick: { fontSize: s(16), lineHeight: s(22) },
  largeText: { fontSize: s(18) },
  ticked: { borderColor: colors.primary, backgroundColor: colors.primary },
  tick: { fontSize: s(10), lineHeight: s(14), color: colors.surface },
  text: { fontSize: s(12), color: colors.secondaryText },
});
