/*
 * Wraps `Button` in a fixed, rounded look and builds the styles of box and caption from the
 * caller's own and from two flags.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Button } from './Button';
import { colors } from './theme';

interface Props {
  title?: string;
  onPress?: () => void | Promise<void>;
  disabled?: boolean;
  /** An outline in place of the filled look. */
  plain?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** The wide button that ends a form. */
export function UIButton({ title = '', onPress, disabled = false, plain = false, ...own }: Props) {
  // Later styles win. The caller's come after the base and may change its width or margins, but
  // the looks for `disabled` and `plain` come after the caller's, so a `containerStyle` can't
  // replace their background.
  return (
    <Button
      label={title}
      onPress={onPress}
      disabled={disabled}
      style={[
        styles.box,
        own.containerStyle,
        disabled && styles.disabledBox,
        plain && styles.plainBox,
      ]}
      textStyle={[
        styles.caption,
        own.titleStyle,
        disabled && styles.disabledCaption,
        plain && styles.plainCaption,
      ]}
    />
  );
}

/**
 * The radius of s(25) is half the height of s(50), which makes the ends half circles. Whoever
 * changes the height here has to change the radius with it.
 */
const styles = StyleSheet.create({
  box: {
    width: s(327),
    height: s(50),
    borderRadius: s(25),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
  },
  disabledBox: { backgroundColor: colors.placeholder },
  plainBox: { backgroundColor: colors.surface, borderWidth: 1, borderColor: colors.primary },
  caption: { fontSize: s(18), fontWeight: '500', textAlign: 'center', color: colors.surface },
  disabledCaption: { color: colors.surface },
  plainCaption: { color: colors.primary },
});
