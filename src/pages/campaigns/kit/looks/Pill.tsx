import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { useTheme } from './Themed';

export interface PillProps {
  label: string;
  /** What a blind rider hears, where a page has several with this label. */
  name?: string;
  tone?: 'filled' | 'outline' | 'grey';
  size?: 'small' | 'medium' | 'large';
  /** Without it the pill is no button, and only says how things stand. */
  onPress?: () => void | Promise<void>;
  disabled?: boolean;
}

const GREY = '#E6E6E6';

/** A campaign's button, or the label that stands in its place. */
export function Pill({ label, name = label, tone = 'filled', size = 'medium', ...tap }: PillProps) {
  const { accent } = useTheme();
  const [backgroundColor, borderColor, color] = {
    filled: [accent, accent, colors.surface],
    outline: [colors.surface, accent, accent],
    grey: [GREY, GREY, colors.secondaryText],
  }[tap.disabled ? 'grey' : tone];
  const face = (
    <View style={[styles.face, faces[size], { backgroundColor, borderColor }]}>
      <Text style={[styles.text, texts[size], { color }]}>{label}</Text>
    </View>
  );
  const area = [styles.area, size === 'small' && styles.smallArea];
  if (!tap.onPress && !tap.disabled) return <View style={area}>{face}</View>;
  return (
    <Button label={name} {...tap} style={area}>
      {face}
    </Button>
  );
}

const styles = StyleSheet.create({
  area: { alignSelf: 'center' },
  /** Room for a thumb, which takes none from its neighbours. */
  smallArea: { paddingVertical: s(8), marginVertical: -s(8) },
  face: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: s(24) },
  text: { fontWeight: '500', textAlign: 'center' },
});

const faces = StyleSheet.create({
  small: { minWidth: s(52), minHeight: s(24), paddingHorizontal: s(5) },
  medium: { minWidth: s(84), minHeight: s(36), paddingHorizontal: s(14) },
  large: { minWidth: s(200), minHeight: s(44), paddingHorizontal: s(20) },
});

const texts = StyleSheet.create({
  small: { fontSize: s(11) },
  medium: { fontSize: s(14) },
  large: { fontSize: s(16) },
});
