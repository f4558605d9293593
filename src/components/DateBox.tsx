/*
 * Draws the bordered box of a date field, with the empty text in a fainter colour while the value
 * is an empty string. It keeps no state and is hidden from screen readers, as the button or input
 * that goes with it carries the label.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Text } from './Text';
import { colors } from './theme';

interface Props {
  emptyText: string;
  value: string;
  focused?: boolean;
  /**
   * Applied after the box's own look but before the focused style, so a border colour given here
   * gives way while the field has focus.
   */
  style?: StyleProp<ViewStyle>;
}

/** The look of a `DateField`: its day or time, or that there is none yet. */
export const DateBox = ({ emptyText, value, focused = false, style }: Props) => (
  <View style={[styles.box, style, focused && styles.focused]} aria-hidden>
    <Text style={[styles.text, !value && styles.placeholder]}>{value || emptyText}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    minHeight: s(44),
    padding: s(4),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.placeholder,
    borderRadius: s(6),
    backgroundColor: colors.surface,
  },
  focused: { borderColor: colors.primary },
  text: { fontSize: s(14), textAlign: 'center', color: '#000000' },
  placeholder: { color: colors.faintText },
});
