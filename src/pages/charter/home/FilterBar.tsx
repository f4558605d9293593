/*
 * Shows the filter in force as a row of tags, each of which opens the same sheet to change it. Two
 * states are kept apart: the confirmed filter belongs to the parent, the choices in the sheet live
 * here. They meet only in `apply`, on confirming or resetting.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { PALE_PRIMARY } from '../parts/look';

import { filterTags, widestFilter, type Filter } from './filter';
import { FilterSheet } from './FilterSheet';

interface Props {
  /**
   * Undefined when nothing was confirmed or after a reset. Confirming untouched choices passes the
   * widest filter instead.
   */
  filter?: Filter;
  onChange: (filter?: Filter) => void;
}

/** What the list is narrowed by. Choices that were not confirmed wait for the sheet's next opening. */
export function FilterBar({ filter, onChange }: Props) {
  // Kept here because the sheet is unmounted while closed and would lose them.
  const [choices, setChoices] = useState(widestFilter);
  const [isOpen, setOpen] = useState(false);

  // Without an argument this is the reset: the choices go back to the widest and the parent gets
  // undefined. Closing the sheet doesn't come through here, so the list stays as it was.
  const apply = (applied?: Filter) => {
    setChoices(applied ?? widestFilter);
    setOpen(false);
    onChange(applied);
  };

  return (
    <View style={styles.bar}>
      {filterTags(filter).map(({ text, spoken, isSet }, index) => (
        <Button key={index} label={spoken} onPress={() => setOpen(true)} style={styles.area}>
          <Text style={[styles.tag, isSet && styles.set]} numberOfLines={1}>
            {text}
          </Text>
        </Button>
      ))}
      {isOpen && (
        <FilterSheet
          choices={choices}
          onChoose={(change) => setChoices((old) => ({ ...old, ...change }))}
          onReset={() => apply()}
          onConfirm={() => apply(choices)}
          onClose={() => setOpen(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: s(8), paddingHorizontal: s(15), paddingTop: s(4) },
  area: { flexGrow: 1, flexShrink: 1, minHeight: s(44), justifyContent: 'center' },
  tag: {
    paddingVertical: s(6),
    borderRadius: s(8),
    overflow: 'hidden',
    fontSize: s(13),
    textAlign: 'center',
    backgroundColor: colors.background,
  },
  set: { color: colors.primary, backgroundColor: PALE_PRIMARY },
});
