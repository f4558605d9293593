import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { imgs } from '@/assets/imgs';
import { RideCodeButton } from '@/codes/RideCodeButton';
import { Button } from '@/components/Button';
import { LOW } from '@/components/dragSheet/sheetDrag';
import { FadeIn } from '@/components/overlay/FadeIn';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  /** The sheet covers the map, over which they stand otherwise. */
  isRaised: boolean;
  onRefresh: () => void;
}

/** Always in reach: the newest vehicles, and the code to get on with. */
export function FloatingButtons({ isRaised, onRefresh }: Props) {
  const { bottom } = useSafeAreaInsets();
  const place = isRaised ? { bottom: bottom + s(16) } : styles.overMap;
  return (
    <FadeIn key={String(isRaised)} style={[styles.place, place]}>
      <Button label="刷新" onPress={onRefresh} style={styles.refresh}>
        <View style={styles.circle}>
          <Image source={imgs.home.refreshIcon} style={styles.icon} tintColor={colors.primary} />
        </View>
      </Button>
      <RideCodeButton />
    </FadeIn>
  );
}

const HEIGHT = s(44) + s(10) + s(42);

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    right: s(12),
    alignItems: 'flex-end',
    gap: s(10),
    pointerEvents: 'box-none',
  },
  overMap: { top: LOW - HEIGHT - s(12) },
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
