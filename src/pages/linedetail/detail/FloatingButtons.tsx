import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RideCodeButton } from '@/codes/RideCodeButton';
import { LOW } from '@/components/dragSheet/sheetDrag';
import { FadeIn } from '@/components/overlay/FadeIn';
import { FloatingRefresh } from '@/transit/lineView/FloatingRefresh';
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
      <FloatingRefresh onPress={onRefresh} />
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
});
