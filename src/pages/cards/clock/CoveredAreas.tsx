/*
 * Shows a sheet of covered districts over the clock screen, filled from the fixed samples. Whether
 * it is open lives in the component's own state, which starts as true and is only ever set to
 * false. A closed sheet therefore stays closed until the component is mounted anew.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Mark } from '@/components/Mark';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { samples } from './samples';

/** Opens with the screen, once. */
export function CoveredAreas() {
  const [isOpen, setOpen] = useState(true);
  return (
    <Sheet visible={isOpen} title="已覆盖区域" onlyByMark onRequestClose={() => setOpen(false)}>
      <View style={styles.body}>
        <Text style={styles.text}>{samples.region}</Text>
        <View style={styles.chips}>
          <View style={styles.chip}>
            <Text style={styles.text}>{samples.district}</Text>
          </View>
          <View style={[styles.chip, styles.chosen]}>
            <Text style={[styles.text, styles.red]}>{samples.district}</Text>
            <Mark source={imgs.nursingMode.position_sel} width={s(18)} style={styles.tick} />
          </View>
        </View>
      </View>
    </Sheet>
  );
}

/**
 * The tick sits in the chip's lower right corner, where overflow 'hidden' cuts it to the rounded
 * edge. `chosen` and `red` follow the common styles in their arrays, so their colours win; moving
 * them first would make a chosen chip look like the others.
 */
const styles = StyleSheet.create({
  body: { gap: s(14), padding: s(20), paddingTop: 0 },
  text: { fontSize: s(15) },
  chips: { flexDirection: 'row', gap: s(12) },
  chip: {
    paddingHorizontal: s(24),
    paddingVertical: s(10),
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: s(6),
    overflow: 'hidden',
    backgroundColor: colors.line,
  },
  chosen: { borderColor: colors.primary, backgroundColor: '#FBE9EA' },
  red: { color: colors.primary },
  tick: { position: 'absolute', right: 0, bottom: 0 },
});
