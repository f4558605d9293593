/*
 * Draws a button with an icon over its caption. The caption is also the label of the button unless
 * another is given, and the tint of the icon tells on from off.
 */
import { Image, StyleSheet, type ImageSourcePropType, type ViewStyle } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  icon: ImageSourcePropType;
  caption: string;
  /** What a blind rider hears, where the caption says too little. */
  label?: string;
  /**
   * Changes the tint and nothing else: the button still takes taps. Left out, it counts as on.
   */
  isOff?: boolean;
  onPress: () => void | Promise<void>;
  /**
   * Comes after the button's own styles and so overrides them where both set a value.
   */
  style?: ViewStyle;
}

/** An icon over its caption. */
export const IconButton = ({ icon, caption, label = caption, isOff, onPress, style }: Props) => (
  <Button label={label} onPress={onPress} style={[styles.button, style]}>
    <Image
      source={icon}
      style={styles.icon}
      tintColor={isOff ? colors.faintText : colors.primary}
    />
    <Text style={styles.caption}>{caption}</Text>
  </Button>
);

const styles = StyleSheet.create({
  button: {
    minWidth: s(52),
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(4),
    paddingVertical: s(8),
  },
  icon: { width: s(26), height: s(26) },
  caption: { fontSize: s(14), textAlign: 'center' },
});
