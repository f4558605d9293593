import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { SearchHistoryEntry } from '../records';

interface Props {
  entries: readonly SearchHistoryEntry[];
  renderEntry: (entry: SearchHistoryEntry) => ReactElement;
}

/** Drawn at a time: what is in view, and two screens before and after it. */
const SCREENS = 5;

/** One card with any number of rows; those out of sight are not drawn. */
export function FoundList({ entries, renderEntry }: Props) {
  return (
    <FlatList
      data={entries}
      renderItem={({ item }) => renderEntry(item)}
      keyExtractor={(_, index) => String(index)}
      ItemSeparatorComponent={Line}
      windowSize={SCREENS}
      style={styles.card}
      keyboardShouldPersistTaps="handled"
    />
  );
}

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  /** As high as its rows, where those leave room. */
  card: {
    flexGrow: 0,
    marginHorizontal: s(12),
    marginTop: s(8),
    borderRadius: s(12),
    backgroundColor: colors.surface,
    marginBottom: s(8),
  },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: colors.line },
});
