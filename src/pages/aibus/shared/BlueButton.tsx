/*
 * Draws the rounded button of the bus screens in a filled, outlined or grey look. `plain` and
 * `grey` together choose the border, ground, gradient and text colour, while `disabled` alone goes
 * to the underlying Button to block taps.
 */
import { StyleSheet, View, type ImageRequireSource, type ViewStyle } from 'react-native';

import { Button } from '@/components/Button';
import { Gradient } from '@/components/Gradient';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { look, tints } from './look';

interface Props {
  /**
   * Both the visible text and the button's label.
   */
  title: string;
  onPress: () => void | Promise<void>;
  disabled?: boolean;
  /** Looks disabled, and can be tapped. */
  grey?: boolean;
  /** An outline in place of the filled look. */
  plain?: boolean;
  /** For a card, instead of the screen's width. */
  small?: boolean;
  icon?: ImageRequireSource;
  style?: ViewStyle;
}

/**
 * `grey` follows `disabled` unless it is given, so a disabled button looks grey by itself, while
 * `grey` alone leaves it tappable.
 */
export function BlueButton({ title, onPress, disabled, grey = disabled, ...props }: Props) {
  const { plain, small, icon, style } = props;
  const tint = grey ? tints.grey : tints.blue;
  // Used for an outlined button only; a filled one keeps the light title of the styles.
  const ink = grey ? colors.faintText : tints.deepBlue;
  // The filled ground lies under the gradient, and shows by itself when grey, as no gradient is
  // drawn then.
  const ground = plain ? { borderWidth: 1, borderColor: tint } : { backgroundColor: tint };
  return (
    <Button
      label={title}
      onPress={onPress}
      disabled={disabled}
      style={[styles.box, small && styles.small, ground, style]}
    >
      {!plain && !grey && <Gradient from={tints.blue} to={tints.sky} across />}
      <View style={look.row}>
        {!!icon && <Mark source={icon} width={s(16)} />}
        <Text style={[styles.title, small && styles.smallTitle, plain && { color: ink }]}>
          {title}
        </Text>
      </View>
    </Button>
  );
}

/**
 * Hidden overflow cuts the gradient to the round corners.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: s(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(25),
    overflow: 'hidden',
  },
  small: { minHeight: s(36), paddingHorizontal: s(16) },
  title: { fontSize: s(17), fontWeight: '500', color: colors.surface },
  smallTitle: { fontSize: s(14) },
});
