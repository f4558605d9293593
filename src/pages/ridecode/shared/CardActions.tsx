import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

export interface CardAction {
  label: string;
  icon: ImageSourcePropType;
  onPress: () => void;
  colour?: string;
}

/** What can be done at the foot of a card, side by side. */
export const CardActions = ({ actions }: { actions: CardAction[] }) => (
  <View style={styles.row}>
    {actions.map(({ label, icon, onPress, colour = colors.text }, index) => (
      <Button
        key={label}
        label={label}
        onPress={onPress}
        style={[styles.action, index > 0 && styles.next]}
      >
        <Image source={icon} style={styles.icon} alt="" />
        <Text style={[styles.label, { color: colour }]}>{label}</Text>
      </Button>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row' },
  action: {
    flex: 1,
    minHeight: s(48),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(6),
  },
  next: { borderLeftWidth: 1, borderColor: colors.line },
  icon: { width: s(18), height: s(18) },
  label: { fontSize: s(15) },
});
