/*
 * Draws a small button with an optional icon before its label, and passes the press on to the
 * caller. The same label is shown and given to the button as its spoken name, so they can't
 * differ.
 */
import { Image, StyleSheet, type ImageSourcePropType } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  label: string;
  icon?: ImageSourcePropType;
  onPress: () => void;
}

/** What the right end of a header leads to. */
export const HeaderAction = ({ label, icon, onPress }: Props) => (
  <Button label={label} onPress={onPress} style={styles.action}>
    {!!icon && <Image source={icon} style={styles.icon} />}
    <Text style={styles.label}>{label}</Text>
  </Button>
);

/**
 * The minimum height keeps the tap area larger than the small text.
 */
const styles = StyleSheet.create({
  action: {
    minHeight: s(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: s(4),
    paddingHorizontal: s(16),
  },
  icon: { width: s(16), height: s(16) },
  label: { fontSize: s(14), color: colors.primary },
});
