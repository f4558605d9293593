/*
 * Lays out the view of a catalogue in two columns: a scrolling list of names to choose from, and
 * beside it the content of the open entry. First it settles the cases without a list, which are a
 * failed load, a load under way and a search that leaves nothing. It holds no state: a press goes
 * out through `choose`, and the result comes back as new props. What the right column shows
 * depends on `open` and `awaited` together.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { EmptyView } from '@/components/EmptyView';
import { LoadFailure } from '@/components/loaded/LoadFailure';
import { LoadingView } from '@/components/LoadingView';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { CatalogueView } from './Catalogue';
import { FEEDBACK_SIZE } from './FeedbackButton';

interface Props<Entry> extends CatalogueView<Entry, unknown> {
  /**
   * Also gives the React key of an entry's button, so the names have to differ within one list.
   */
  nameOf: (entry: Entry) => string;
  nameSizeOf: (entry: Entry) => number;
  load: () => Promise<void>;
  choose: (entry: Entry) => Promise<void>;
  /** The content of the open entry. */
  children: ReactNode;
}

/** The entries of a catalogue on the left; what lies open, on the right. */
export function CatalogueColumns<Entry>(props: Props<Entry>) {
  const { entries, open, awaited, nameOf, nameSizeOf, choose, children } = props;
  // A list that is there takes precedence over `hasFailed`; the failure shows only while there are
  // no entries at all.
  if (!entries) return props.hasFailed ? <LoadFailure onReload={props.load} /> : <LoadingView />;
  const [first] = entries;
  if (!first) return <EmptyView />;
  // Keys the right column: when another name opens, React mounts a new ScrollView, which starts at
  // the top instead of at the old scroll position.
  const name = open && nameOf(open.entry);
  return (
    <View style={styles.columns}>
      <ScrollView
        style={styles.left}
        role="tablist"
        showsVerticalScrollIndicator={false}
        removeClippedSubviews
        keyboardShouldPersistTaps="handled"
      >
        {entries.map((entry) => {
          // Compared by identity, which works because `Catalogue` puts the same objects into
          // `entries` and `open`; a copied entry would not be marked.
          const isOpen = entry === open?.entry;
          return (
            <Button
              key={nameOf(entry)}
              label={nameOf(entry)}
              role="tab"
              selected={isOpen}
              onPress={() => choose(entry)}
              style={[styles.entry, isOpen && styles.openEntry]}
              textStyle={[
                styles.name,
                { fontSize: nameSizeOf(entry) },
                entry === awaited && styles.awaitedName,
                isOpen && styles.openName,
              ]}
            />
          );
        })}
      </ScrollView>
      <ScrollView
        key={name}
        style={styles.right}
        contentContainerStyle={styles.content}
        removeClippedSubviews
        keyboardShouldPersistTaps="handled"
      >
        {open && children}
        {!open && awaited && <LoadingView />}
        {!open && !awaited && <LoadFailure small onReload={() => choose(first)} />}
      </ScrollView>
    </View>
  );
}

/**
 * `flexGrow: 0` keeps the left ScrollView at its width, as it would otherwise grow.
 */
const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  left: { flexGrow: 0, width: s(96), backgroundColor: colors.background },
  entry: {
    minHeight: s(54),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: s(6),
    paddingVertical: s(10),
  },
  openEntry: { backgroundColor: colors.surface },
  name: { textAlign: 'center' },
  awaitedName: { color: colors.primary },
  openName: { fontWeight: 'bold', color: colors.text },
  right: { flex: 1 },
  content: { paddingBottom: FEEDBACK_SIZE + s(16) },
});
