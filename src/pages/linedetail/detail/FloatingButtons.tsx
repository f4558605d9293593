import { Image, StyleSheet } from 'react-native';

import { RealNameCheck } from '@/app/gates/RealNameCheck';
import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { FadeIn } from '@/components/overlay/FadeIn';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { LOW } from '../sheet/sheetDrag';

const openRideCode = async () =>
  RealNameCheck(await store.get('userInfo'), () => routerHelper.navigate('RideCodePage'));

interface Props {
  /** The sheet covers the map, over which they stand otherwise. */
  isRaised: boolean;
  onRefresh: () => void;
}

/** Always in reach: the newest vehicles, and the code to get on with. */
export const FloatingButtons = ({ isRaised, onRefresh }: Props) => (
  <FadeIn key={String(isRaised)} style={[styles.place, isRaised ? styles.atEnd : styles.overMap]}>
    <Button label="刷新" onPress={onRefresh} style={[styles.floating, styles.refresh]}>
      <Image source={imgs.home.refreshIcon} style={styles.icon} tintColor={colors.primary} alt="" />
    </Button>
    <Button label="乘车码" onPress={openRideCode} style={[styles.floating, styles.code]}>
      <Image source={imgs.routedetail.erweima} style={styles.icon} alt="" />
      <Text style={styles.caption}>乘车码</Text>
    </Button>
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
  floating: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.surface,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  refresh: { width: s(40), height: s(40), borderRadius: s(20) },
  code: {
    minWidth: s(92),
    height: s(42),
    gap: s(6),
    paddingHorizontal: s(10),
    borderRadius: s(21),
  },
  icon: { width: s(22), height: s(22) },
  caption: { fontSize: s(14), color: colors.primary },
});
