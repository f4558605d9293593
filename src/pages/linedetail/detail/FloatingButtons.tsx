import { Image, StyleSheet } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { FadeIn } from '@/components/overlay/FadeIn';
import { RideCodeButton } from '@/components/RideCodeButton';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { LOW } from '../sheet/sheetDrag';

interface Props {
  /** The sheet covers the map, over which they stand otherwise. */
  isRaised: boolean;
  onRefresh: () => void;
}

/** Always in reach: the newest vehicles, and the code to get on with. */
export const FloatingButtons = ({ isRaised, onRefresh }: Props) => (
  <FadeIn key={String(isRaised)} style={[styles.place, isRaised ? styles.atEnd : styles.overMap]}>
    <Button label="刷新" onPress={onRefresh} style={styles.refresh}>
      <Image source={imgs.home.refreshIcon} style={styles.icon} tintColor={colors.primary} alt="" />
    </Button>
    <RideCodeButton />
  </FadeIn>
);

const HEIGHT = s(40) + s(12) + s(42);

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    right: s(12),
    alignItems: 'flex-end',
    gap: s(12),
    pointerEvents: 'box-none',
  },
  atEnd: { bottom: s(16) },
  overMap: { top: LOW - HEIGHT - s(12) },
  refresh: {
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
