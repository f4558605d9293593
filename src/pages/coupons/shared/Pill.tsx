import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

const tones = {
  red: { backgroundColor: colors.primary, color: colors.surface },
  pale: { backgroundColor: '#f3cdce', color: '#9c1a21' },
  grey: { backgroundColor: '#cccccc', color: '#555555' },
  dark: { backgroundColor: colors.secondaryText, color: colors.surface },
};

export interface PillLook {
  text: string;
  tone: keyof typeof tones;
}

/** A state in a word, or the face of the card that it lies on. */
export function Pill({ text, tone }: PillLook) {
  const { backgroundColor, color } = tones[tone];
  return (
    <View style={[styles.pill, { backgroundColor }]}>
      <Text style={[styles.text, { color }]}>{text}</Text>
    </View>
  );
}

interface Props extends PillLook {
  /** Where a screen has several of one text: what a blind rider hears in its place. */
  label?: string;
  /** Without it the button is disabled. */
  onPress?: () => void | Promise<void>;
}

/** A pill with room for a thumb around it. */
export const PillButton = ({ label, onPress, ...look }: Props) => (
  <Button label={label ?? look.text} onPress={onPress} disabled={!onPress} style={styles.area}>
    <Pill {...look} />
  </Button>
);

const styles = StyleSheet.create({
  area: { minHeight: s(44), justifyContent: 'center' },
  pill: {
    minWidth: s(68),
    minHeight: s(28),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: s(8),
    borderRadius: s(20),
  },
  text: { fontSize: s(13), fontWeight: '500' },
});
