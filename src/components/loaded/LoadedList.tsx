/*
 * Leaves loading, failure and emptiness to `Loaded`, and draws a list only for an answer with
 * rows.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { s } from '@/utils/scaleSize';

import { Loaded } from './Loaded';
import type { Loadable } from './useLoad';

interface Props<Row> {
  of: Loadable<readonly Row[]>;
  /**
   * Rows are keyed by position, so state held inside one stays with its place when a reload
   * changes the order.
   */
  renderRow: (row: Row) => ReactElement;
  /** Where there are no rows. */
  none?: string;
}

/** A list that comes in one answer. */
export const LoadedList = <Row,>({ of, renderRow, none }: Props<Row>) => (
  <Loaded of={of} none={none}>
    {(rows) => (
      <FlatList
        data={rows}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => renderRow(item)}
        contentContainerStyle={styles.rows}
      />
    )}
  </Loaded>
);

const styles = StyleSheet.create({ rows: { gap: s(10), padding: s(12) } });
