/*
 * Lays out a titled card of entries, each a button with a picture, a name and perhaps a small
 * badge. The name doubles as the React key, so no two entries of one grid may share it. A badge's
 * text is added to the label, as it is otherwise only a picture.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { s } from '@/utils/scaleSize';

import { MineCard } from './MineCard';
import type { MineEntry } from './entries';

/** Entries by picture, four in a row. */
export const MineEntryGrid = ({ title, entries }: { title: string; entries: MineEntry[] }) => (
  <MineCard title={title}>
    <View style={styles.grid}>
      {entries.map(({ title: name, icon, open, badge }) => (
        <Button
          key={name}
          label={badge ? `${name}，${badge.text}` : name}
          onPress={open}
          style={styles.entry}
        >
          <Image source={icon} style={styles.icon} />
          <Text style={styles.name}>{name}</Text>
          {badge && <Image source={badge.picture} style={styles.badge} />}
        </Button>
      ))}
    </View>
  </MineCard>
);

/**
 * The negative margin takes back s(12) of the card's s(16) padding on both sides. An entry's 25%
 * is measured on that wider row.
 */
const styles = StyleSheet.create({
  /** The longest name needs the card's whole width in large letters. */
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -s(12) },
  entry: { width: '25%', minHeight: s(68), alignItems: 'center', justifyContent: 'center' },
  icon: { width: s(28), height: s(28) },
  name: { marginTop: s(6), fontSize: s(13) },
  badge: { position: 'absolute', top: 0, left: '50%', width: s(38), height: s(17) },
});
