/*
 * Shows a way to pay as a rounded bar, with `PayWayRow` drawing icon and words in both variants.
 * The presence of `onPress` alone decides whether the bar is a button.
 */
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { spoken, type PayWay } from './payWays';
import { PayWayRow } from './PayWayRow';

interface Props {
  way: PayWay;
  /** Changes the way. Without it the bar only tells. */
  onPress?: () => void;
}

/** Under a code: how the ride will be paid. */
export function PayBar({ way, onPress }: Props) {
  // A plain view here, so nothing offers a press that would lead nowhere.
  if (!onPress) {
    return (
      <View style={styles.bar}>
        <PayWayRow way={way} />
      </View>
    );
  }
  // `spoken` joins label and extra, so the button's label also carries the discount.
  return (
    <Button label={spoken(way)} onPress={onPress} style={styles.bar}>
      <PayWayRow way={way} />
      <Image source={imgs.mine.right_jt} style={styles.arrow} />
    </Button>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: s(343),
    minHeight: s(52),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: s(16),
    borderRadius: s(26),
    backgroundColor: colors.surface,
  },
  arrow: { width: s(14), height: s(14) },
});
