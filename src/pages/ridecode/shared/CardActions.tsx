/*
 * Draws a row of buttons with icon and label for the foot of a card, and makes two ready actions
 * whose label and icon are fixed, so that a caller gives only what they do. The label is also the
 * React key, so no two actions in one row may share it.
 */
import { Fragment } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

interface CardAction {
  label: string;
  icon: ImageSourcePropType;
  onPress: () => void;
}

export const refreshAction = (onPress: () => void): CardAction => ({
  label: '刷新',
  icon: imgs.newYear.refresh_icon,
  onPress,
});

export const ridesAction = (onPress: () => void): CardAction => ({
  label: '乘车记录',
  icon: imgs.newYear.history_icon,
  onPress,
});

/** What can be done at the foot of a card, side by side. */
export const CardActions = ({ actions }: { actions: CardAction[] }) => (
  <View style={styles.row}>
    {actions.map(({ label, icon, onPress }, index) => (
      <Fragment key={label}>
        {index > 0 && <View style={styles.divider} />}
        <Button label={label} onPress={onPress} style={styles.action}>
          <Image source={icon} style={styles.icon} />
          <Text style={styles.label}>{label}</Text>
        </Button>
      </Fragment>
    ))}
  </View>
);

/**
 * `flex: 1` gives the actions equal shares of the row, however many there are. The divider's width
 * of 1 is not scaled, unlike its height.
 */
const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  action: {
    flex: 1,
    minHeight: s(48),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(6),
  },
  divider: { width: 1, height: s(20), backgroundColor: '#d5d7d9' },
  icon: { width: s(18), height: s(18) },
  label: { fontSize: s(15) },
});
