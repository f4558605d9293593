import { StyleSheet, View } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Button } from './Button';
import { Text } from './Text';
import { colors } from './theme';

interface Colours {
  ground: string;
  ink: string;
  rim?: string;
}

const tones = {
  red: { ground: colors.primary, ink: colors.surface },
  pale: { ground: '#f3cdce', ink: '#9c1a21' },
  grey: { ground: '#cccccc', ink: '#555555' },
  dark: { ground: colors.secondaryText, ink: colors.surface },
} satisfies Record<string, Colours>;

export interface PillLook {
  text: string;
  tone?: keyof typeof tones | Colours;
  size?: keyof typeof faces;
}

/** The look of a round button: for a state, or within something that is tapped as a whole. */
export function Pill({ text, tone = 'red', size = 'usual' }: PillLook) {
  const { ground, ink, rim = ground }: Colours = typeof tone === 'string' ? tones[tone] : tone;
  return (
    <View style={[styles.face, faces[size], { backgroundColor: ground, borderColor: rim }]}>
      <Text style={[styles.text, texts[size], { color: ink }]}>{text}</Text>
    </View>
  );
}

interface Props extends PillLook {
  /** Where a screen has several of one text: what a blind rider hears in its place. */
  label?: string;
  /** Without it the button is disabled. */
  onPress?: () => void | Promise<void>;
  /** It is grey then, unless it has a `tone`. */
  disabled?: boolean;
}

/** A pill with room for a thumb around it. */
export const PillButton = ({ label, onPress, disabled = !onPress, ...look }: Props) => (
  <Button label={label ?? look.text} onPress={onPress} disabled={disabled} style={styles.area}>
    <Pill {...look} tone={look.tone ?? (disabled ? 'grey' : 'red')} />
  </Button>
);

const styles = StyleSheet.create({
  area: { minHeight: s(44), justifyContent: 'center' },
  face: {
    alignItems: 'center',
    justifyContent: 'center',
    // Larger letters make it higher.
    paddingVertical: s(3),
    borderWidth: 1,
    borderRadius: s(24),
  },
  text: { fontWeight: '500', textAlign: 'center' },
});

const faces = StyleSheet.create({
  small: { minWidth: s(52), minHeight: s(24), paddingHorizontal: s(5) },
  usual: { minWidth: s(54), minHeight: s(28), paddingHorizontal: s(12) },
  /** For a narrow column, with the letters of the usual one. */
  narrow: { minWidth: s(54), minHeight: s(28), paddingHorizontal: s(4) },
  medium: { minWidth: s(84), minHeight: s(36), paddingHorizontal: s(14) },
  large: { minWidth: s(200), minHeight: s(44), paddingHorizontal: s(20) },
});

const texts = StyleSheet.create({
  small: { fontSize: s(11) },
  usual: { fontSize: s(13) },
  narrow: { fontSize: s(13) },
  medium: { fontSize: s(14) },
  large: { fontSize: s(16) },
});
