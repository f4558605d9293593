import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { EmptyView } from '@/components/EmptyView';
import type { PagesHandle } from '@/components/paging/usePages';
import { s } from '@/utils/scaleSize';

interface Props<Row> {
  /** Of one page, which is never full. */
  pages: PagesHandle<Row>;
  renderRow: (row: Row) => ReactElement;
  emptyText: string;
}

/** A list that comes in one answer and is not pulled down. Before that answer it shows nothing. */
export function WholeList<Row>({ pages, renderRow, emptyText }: Props<Row>) {
  if (pages.rows.length === 0 && pages.isComplete) return <EmptyView title={emptyText} />;
  return (
    <FlatList
      data={pages.rows}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => renderRow(item)}
      contentContainerStyle={styles.rows}
    />
  );
}

const styles = StyleSheet.create({ rows: { gap: s(10), padding: s(12) } });
