import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { Tab } from './tabs';

/** Height that the pages keep free for the bar; its picture rises above it. */
export const BAR_HEIGHT = 50;
const RISE = 35;

interface Props {
  tabs: Tab[];
  selected: number;
  onSelect: (index: number) => void | Promise<void>;
  onRideCode: () => void | Promise<void>;
}

export function TabBar({ tabs, selected, onSelect, onRideCode }: Props) {
  const { bottom } = useSafeAreaInsets();
  const middle = tabs.length / 2;

  const tabAt = (index: number) => {
    const tab = tabs[index]!;
    const active = index === selected;
    return (
      <Button
        key={tab.title}
        role="tab"
        label={tab.title}
        selected={active}
        onPress={() => onSelect(index)}
        style={styles.tab}
      >
        <Image source={active ? tab.activeIcon : tab.icon} style={styles.icon} />
        <Text style={[styles.title, active && styles.active]}>{tab.title}</Text>
      </Button>
    );
  };
  const indexes = tabs.map((_, index) => index);

  return (
    <View style={[styles.bar, { height: BAR_HEIGHT + RISE + bottom }]} pointerEvents="box-none">
      <Image source={imgs.maintab.barbg} style={styles.ground} resizeMode="stretch" />
      <View style={[styles.strip, { height: 40 + bottom }]} />
      <View style={[styles.tabs, { marginBottom: bottom }]} role="tablist">
        {indexes.slice(0, middle).map(tabAt)}
        <Button label="乘车码" onPress={onRideCode} style={styles.tab}>
          <View style={styles.holder}>
            <Image source={imgs.maintab.qrcodebtn} style={styles.rideCode} />
          </View>
        </Button>
        {indexes.slice(middle).map(tabAt)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, justifyContent: 'flex-end' },
  ground: { position: 'absolute', top: 0, left: 0, width: '100%', height: BAR_HEIGHT + RISE },
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: colors.surface,
  },
  tabs: { flexDirection: 'row', height: BAR_HEIGHT },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 4 },
  icon: { width: s(26), height: s(26) },
  title: { fontSize: 10 },
  active: { color: colors.primary },
  holder: { width: s(40), height: s(40), alignItems: 'center', justifyContent: 'flex-end' },
  rideCode: { width: s(70), height: s(70) },
});
