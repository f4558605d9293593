/*
 * Lays out a heading, an explanation and one outlined button, centred in the room the card gives.
 * It keeps no state and decides nothing: the caller picks the words and what the press does.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/**
 * `colour` dyes both the border and the label of the button, so the two can't drift apart. The
 * heading and text keep their own colours.
 */
interface Props {
  title: string;
  text: string;
  /** Label of the button. */
  action: string;
  /**
   * Handed to `Button` unchanged, so a promise it returns reaches the button.
   */
  onPress: () => void | Promise<void>;
  /** Of the button. */
  colour?: string;
}

/** Fills a card while the rider has to do something before there can be a code. */
export const FirstStep = ({ title, text, action, onPress, colour = colors.primary }: Props) => (
  <View style={styles.fill}>
    <Text style={styles.title} role="heading">
      {title}
    </Text>
    <Text style={styles.text}>{text}</Text>
    <Button
      label={action}
      onPress={onPress}
      style={[styles.button, { borderColor: colour }]}
      textStyle={[styles.action, { color: colour }]}
    />
  </View>
);

const styles = StyleSheet.create({
  fill: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(16),
    paddingHorizontal: s(32),
    paddingVertical: s(24),
  },
  title: { fontSize: s(20), fontWeight: 'bold' },
  text: { fontSize: s(15), lineHeight: s(24), color: colors.secondaryText },
  button: {
    minWidth: s(200),
    minHeight: s(48),
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: s(12),
    borderWidth: 1,
    borderRadius: s(24),
  },
  action: { fontSize: s(17), fontWeight: '500' },
});
