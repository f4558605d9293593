import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  text: string;
  colour?: string;
}

/** The look of a small button: for a state, or within something that is tapped as a whole. */
export const Pill = ({ text, colour = colors.primary }: Props) => (
  <View style={[styles.pill, { backgroundColor: colour }]}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

interface ButtonProps extends Props {
  onPress: () => void | Promise<void>;
  disabled?: boolean;
}

/** A small button with room for a thumb around it. */
export const PillButton = ({ text, onPress, disabled, colour }: ButtonProps) => (
  <Button label={text} onPress={onPress} disabled={disabled} style={styles.area}>
    <Pill text={text} colour={colour ?? (disabled ? colors.placeholder : colors.primary)} />
  </Button>
);

const styles = StyleSheet.create({
  area: { minHeight: s(44), justifyContent: 'center' },
  pill: { paddingHorizontal: s(14), paddingVertical: s(5), borderRadius: s(20) },
  text: { fontSize: s(13), color: colors.surface },
});
