/*
 * Draws a round refresh button and hands each tap to `onPress`; where it floats and what is loaded
 * again is up to the screen that places it.
 */
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** Floats over a line's screen. */
export const FloatingRefresh = ({ onPress }: { onPress: () => void }) => (
  <Button label="刷新" onPress={onPress} style={styles.refresh}>
    <View style={styles.circle}>
      <Image source={imgs.home.refreshIcon} style={styles.icon} tintColor={colors.primary} />
    </View>
  </Button>
);

/**
 * The area to tap is 44 wide and the circle 40, set against its right edge. The radius has to stay
 * half the circle's width, 20 of 40, to keep it round.
 */
const styles = StyleSheet.create({
  refresh: { width: s(44), height: s(44), alignItems: 'flex-end', justifyContent: 'center' },
  circle: {
    width: s(40),
    height: s(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: s(20),
    backgroundColor: colors.surface,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  icon: { width: s(22), height: s(22) },
});
