/*
 * Shows a paged list under tabs. `useTabbedPages` owns the chosen tab and the pages loaded for it,
 * and the page hands that whole result to `TabbedList` as `list`, which draws it and reports taps
 * back through `setTab` or a reload.
 */
import { useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { EmptyView } from '@/components/EmptyView';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages, type PagesHandle } from '@/components/paging/usePages';
import { Tabs } from '@/components/Tabs';
import { colors } from '@/components/theme';

export interface TabbedPages<Row> {
  tab: number;
  setTab: (tab: number) => void;
  pages: PagesHandle<Row>;
}

/** What can be used now stands on the second tab. */
const FIRST_SHOWN = 1;

/** The rows of the chosen tab. Another tab starts an empty list. */
export function useTabbedPages<Row>(
  load: (tab: number, page: number) => Promise<readonly Row[] | undefined>,
  pageSize: number,
): TabbedPages<Row> {
  const [tab, setTab] = useState(FIRST_SHOWN);
  // `load` sees the tab through the closure, which is new on each render; `question` is what tells
  // `usePages` that the tab has changed.
  const pages = usePages((page) => load(tab, page), { pageSize, question: tab });
  return { tab, setTab, pages };
}

interface Props<Row> {
  title: string;
  /**
   * Their order fixes the numbers that `load` receives, counted from 0. There must be at least
   * two, as tab 1 is chosen first.
   */
  tabs: readonly string[];
  list: TabbedPages<Row>;
  renderRow: (row: Row) => ReactElement;
  emptyText: string;
}

/** A screen that lists what the rider holds, by its state. */
export function TabbedList<Row>({ title, tabs, list, renderRow, emptyText }: Props<Row>) {
  const { tab, setTab, pages } = list;
  // Setting the same tab again would change nothing in React, so a tap on the current tab reloads
  // it.
  const select = (next: number) => (next === tab ? pages.reload() : setTab(next));
  return (
    <View style={styles.page}>
      <MyHeader title={title} style={styles.top} />
      <Tabs titles={tabs} selected={tab} onSelect={select} style={styles.top} />
      <PagedList
        pages={pages}
        keyOf={(_, index) => String(index)}
        renderRow={renderRow}
        empty={<EmptyView title={emptyText} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  top: { backgroundColor: colors.surface },
});
