import { Image, StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { entriesFor, type EntryRider } from './entriesFor';
import { gates } from './gates';

/** The functions that the home tab leads to. */
export const EntryGrid = (rider: EntryRider) => (
  <View style={styles.grid}>
    {entriesFor(rider).map(({ label, icon, isNew, gate, open }) => (
      <Button key={label} label={label} onPress={() => gates[gate](open)} style={styles.cell}>
        <Image source={icon} style={styles.icon} alt="" />
        {isNew && (
          <Text style={styles.badge} aria-hidden>
            新
          </Text>
        )}
        <Text style={styles.label} numberOfLines={1}>
          {label}
        </Text>
      </Button>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: s(12) },
  /** Five to a row. */
  cell: { width: '20%', alignItems: 'center', gap: s(4) },
  icon: { width: s(44), height: s(44) },
  badge: {
    position: 'absolute',
    top: -s(4),
    left: '62%',
    paddingHorizontal: s(4),
    borderRadius: s(7),
    overflow: 'hidden',
    fontSize: s(10),
    lineHeight: 15,
    color: colors.surface,
    backgroundColor: colors.primary,
  },
  label: { fontSize: s(12) },
});
