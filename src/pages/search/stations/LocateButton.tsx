/*
 * A button that runs the given locating and shows a notice beside its icon until that has ended.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Announcement } from '@/components/Announcement';
import { Icon } from '@/components/Icon';
import { useRefresh } from '@/components/refresh/useRefresh';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

interface Props {
  /** Until the promise ends, the button says that the rider is being located. */
  onLocate: () => Promise<void>;
  /**
   * Comes after the button's own placing and wins over it; the screens set their distance from the
   * bottom here.
   */
  style?: StyleProp<ViewStyle>;
}

/** Lies over a map and brings it back to the rider. */
export function LocateButton({ onLocate, style }: Props) {
  const [isLocating, locate] = useRefresh(onLocate);
  // The announcement stays mounted with an empty text, so locating changes its text instead of
  // adding the element.
  return (
    <View style={[styles.place, style]}>
      <Announcement text={isLocating ? '定位中..' : ''}>
        {isLocating && <Text style={styles.notice}>定位中..</Text>}
      </Announcement>
      <Icon source={imgs.routedetail.auotAddress} label="定位" onPress={locate} width={s(54)} />
    </View>
  );
}

/**
 * Anchored at the right with the icon last, so the notice grows to the left and the icon keeps its
 * place.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', right: s(8), flexDirection: 'row', alignItems: 'center' },
  notice: {
    paddingHorizontal: s(12),
    paddingVertical: s(6),
    borderRadius: s(16),
    overflow: 'hidden',
    color: colors.surface,
    backgroundColor: colors.notice,
  },
});
