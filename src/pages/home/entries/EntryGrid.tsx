/*
 * Draws the functions of the home tab as a grid of icons and labels, from the list that
 * `entriesFor` makes for this rider. A press does not call `open` itself but hands it to the gate
 * that the entry names.
 */
import { Image, StyleSheet, View } from 'react-native';

import { gates } from '@/app/gates/gates';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { entriesFor, type EntryRider } from './entriesFor';

/** The functions that the home tab leads to. */
export const EntryGrid = (rider: EntryRider) => (
  <View style={styles.grid}>
    {entriesFor(rider).map(({ label, icon, isNew, gate, open }) => (
      <Button key={label} label={label} onPress={() => gates[gate](open)} style={styles.cell}>
        <Image source={icon} style={styles.icon} />
        {isNew && <Image source={imgs.home.cxgh_tips} style={styles.badge} />}
        <Text style={styles.label} numberOfLines={1}>
          {label}
        </Text>
      </Button>
    ))}
  </View>
);

/**
 * The badge is placed absolutely within its cell, so it takes no room and the label sits at the
 * same height with or without it.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: s(12) },
  /** Five to a row. */
  cell: { width: '20%', alignItems: 'center', gap: s(4) },
  icon: { width: s(44), height: s(44) },
  badge: { position: 'absolute', top: -s(4), left: '64%', width: s(17), height: s(16) },
  label: { fontSize: s(12) },
});
