/*
 * Draws one way to pay as a radio button with its icon and name, and a tick when chosen. The tile
 * holds no choice itself: a press only reports its pay type, and the parent passes isChosen back.
 */
import { StyleSheet } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Mark } from '@/components/Mark';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { PayType } from './passBill';

/**
 * Keyed by pay type: the string '1' finds the key 1, as object keys are strings. The const
 * assertion keeps the icon names literal, so they can index imgs.doubleBus.
 */
const channels = {
  1: { name: '支付宝支付', icon: 'zfb_icon' },
  2: { name: '微信支付', icon: 'wx_icon' },
} as const;

interface Props {
  payType: PayType;
  isChosen: boolean;
  onChoose?: (payType: PayType) => void;
}

/** One way to pay, in a row of them. */
export function PayTile({ payType, isChosen, onChoose }: Props) {
  const { name, icon } = channels[payType];
  return (
    <Button
      role="radio"
      label={name}
      checked={isChosen}
      onPress={() => onChoose?.(payType)}
      style={[styles.tile, isChosen && styles.chosen]}
    >
      <Mark source={imgs.doubleBus[icon]} width={s(24)} />
      <Text style={styles.name}>{name}</Text>
      {isChosen && <Mark source={imgs.doubleBus.sel_icon} width={s(16)} style={styles.tick} />}
    </Button>
  );
}

/**
 * The tick is placed absolutely, so choosing a tile doesn't shift its name, and the hidden
 * overflow clips it to the rounded corner.
 */
const styles = StyleSheet.create({
  tile: {
    flex: 1,
    minHeight: s(48),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: s(8),
    borderWidth: 1,
    borderColor: '#dddddd',
    borderRadius: s(8),
    overflow: 'hidden',
  },
  chosen: { borderColor: colors.primary },
  name: { fontSize: s(15) },
  tick: { position: 'absolute', right: 0, bottom: 0 },
});
