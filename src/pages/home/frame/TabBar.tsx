/*
 * Draws the bar at the foot of the root page: a background picture, a plain strip over its lower
 * part, the row of tabs and the ride-code button above their middle. It keeps no state. The parent
 * hands in the tabs and the selected index, and a press only reports an index through onSelect, so
 * the highlight moves when the parent passes a new one.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { Tab } from './tabs';

/** Height that the pages keep free for the bar; its picture rises above it. */
export const TAB_BAR_HEIGHT = 50;
/**
 * How far the bar reaches over the pages: with a bottom inset of 34 it is 50 + 35 + 34 = 119 high,
 * while the pages give up only 84.
 */
const RISE = 35;

interface Props {
  tabs: Tab[];
  /**
   * -1 before the first switch; it matches no index, so no tab is highlighted.
   */
  selected: number;
  onSelect: (index: number) => void | Promise<void>;
  onRideCode: () => void | Promise<void>;
}

export function TabBar({ tabs, selected, onSelect, onRideCode }: Props) {
  const { bottom } = useSafeAreaInsets();
  // With box-none, a touch beside the tabs, strip and button reaches the page beneath. The gap
  // falls before index 2 of four tabs and index 1 of two; an odd count would match no index and
  // leave no gap.
  return (
    <View style={[styles.bar, { height: TAB_BAR_HEIGHT + RISE + bottom }]} pointerEvents="box-none">
      <View style={styles.ground} pointerEvents="none">
        <Image source={imgs.maintab.barbg} style={styles.picture} resizeMode="stretch" />
      </View>
      <View style={[styles.strip, { height: 40 + bottom }]} />
      <View style={[styles.tabs, { marginBottom: bottom }]} role="tablist">
        {tabs.map(({ title, icon, activeIcon }, index) => (
          <Button
            key={title}
            role="tab"
            label={title}
            selected={index === selected}
            onPress={() => onSelect(index)}
            // The ride-code button stands in the gap before the second half.
            style={[styles.tab, index === tabs.length / 2 && styles.afterGap]}
          >
            <Image source={index === selected ? activeIcon : icon} style={styles.icon} />
            <Text style={[styles.title, index === selected && styles.active]}>{title}</Text>
          </Button>
        ))}
      </View>
      <Button label="乘车码" onPress={onRideCode} style={[styles.rideCode, { bottom }]}>
        <Image source={imgs.maintab.qrcodebtn} style={styles.rideCodePicture} />
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, justifyContent: 'flex-end' },
  ground: { position: 'absolute', top: 0, left: 0, width: '100%', height: TAB_BAR_HEIGHT + RISE },
  picture: { width: '100%', height: '100%' },
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: colors.surface,
  },
  tabs: { flexDirection: 'row', height: TAB_BAR_HEIGHT },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 4 },
  icon: { width: s(26), height: s(26) },
  title: { fontSize: 10 },
  active: { color: colors.primary },
  afterGap: { marginLeft: '20%' },
  rideCode: { position: 'absolute', alignSelf: 'center' },
  rideCodePicture: { width: s(70), height: s(70) },
});
