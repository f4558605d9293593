/*
 * Draws a fixed hint of three captioned pictures for the kinds that can be searched; it takes no
 * props and reacts to no press.
 */
import { Image, StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

/** Tells a rider without a history what can be searched. */
export function SearchHint() {
  const { search_down, bus_ic, station_ic, address_ic } = imgs.common;
  // To add a kind, one entry here is enough: the key becomes caption and React key, the value the
  // picture. The keys must differ from each other, and they show in the order written.
  const kinds = { 线路: bus_ic, 车站: station_ic, 地点: address_ic };
  return (
    <View style={styles.hint}>
      <Text style={styles.title}>您可以搜索</Text>
      <Image source={search_down} style={styles.arrow} />
      <View style={styles.kinds}>
        {Object.entries(kinds).map(([name, icon]) => (
          <View key={name} style={styles.kind}>
            <Image source={icon} style={styles.icon} />
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  hint: { alignItems: 'center', gap: s(10), paddingTop: s(48) },
  title: { fontSize: s(15), color: colors.secondaryText },
  arrow: { width: s(16), height: s(16) },
  kinds: { flexDirection: 'row', gap: s(44), marginTop: s(10) },
  kind: { alignItems: 'center', gap: s(8) },
  icon: { width: s(30), height: s(30) },
  name: { fontSize: s(14) },
});
