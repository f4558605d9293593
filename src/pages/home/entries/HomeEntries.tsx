/*
 * Draws the functions of the home tab as a grid, handing the `open` of a pressed entry to its
 * gate. Labels take the font increment from the context, and the longer ones give up size as it
 * grows.
 */
import { useContext } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { gates } from '@/app/gates/gates';
import { imgs } from '@/assets/imgs';
import { Button } from '@/components/Button';
import { FontIncrement } from '@/components/FontIncrement';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { entriesFor, type EntryRider } from './entriesFor';

/** The functions that the home tab leads to. */
export const HomeEntries = (rider: EntryRider) => (
  <View style={styles.grid}>
    {entriesFor(rider).map(({ label, icon, isNew, gate, open }) => (
      <Button key={label} label={label} onPress={() => gates[gate](open)} style={styles.cell}>
        <Image source={icon} style={styles.icon} />
        {isNew && <Image source={imgs.home.cxgh_tips} style={styles.badge} />}
        <Label text={label} />
      </Button>
    ))}
  </View>
);

const SIZE = s(12);
/** At which five characters keep to their cell. */
const LARGEST_OF_FIVE = s(14);

function Label({ text }: { text: string }) {
  const increment = useContext(FontIncrement);
  // Up to four characters keep `SIZE`. In unscaled numbers, a longer text stays at 12 up to an
  // increment of 2 and then shrinks: an increment of 4 gives 14 - 4 = 10, so that size and
  // increment together stay at 14.
  const fontSize = text.length > 4 ? Math.min(SIZE, LARGEST_OF_FIVE - increment) : SIZE;
  return (
    <Text style={{ fontSize }} numberOfLines={1}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: s(12) },
  /** Five to a row. */
  cell: { width: '20%', alignItems: 'center', gap: s(4) },
  icon: { width: s(44), height: s(44) },
  badge: { position: 'absolute', top: -s(4), left: '64%', width: s(17), height: s(16) },
});
