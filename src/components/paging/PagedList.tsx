import { memo, useEffect, useRef, type ReactElement } from 'react';
import { FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { s } from '@/utils/scaleSize';

import { EmptyView } from '../EmptyView';
import { LoadFailure } from '../loaded/LoadFailure';
import { PullRefresh } from '../refresh/PullRefresh';
import { ReloadButton } from '../ReloadButton';
import { Text } from '../Text';
import { colors } from '../theme';

import { AHEAD, useEndWatch } from './useEndWatch';
import type { PagesHandle } from './usePages';

interface Props<Row> {
  pages: PagesHandle<Row>;
  keyOf: (row: Row, index: number) => string;
  renderRow: (row: Row) => ReactElement;
  /** Stands above the rows and scrolls with them. */
  header?: ReactElement;
  /** Two lay the rows out as tiles, side by side. */
  columns?: 1 | 2;
  /** Of each pair of tiles. */
  pairStyle?: StyleProp<ViewStyle>;
  /** Stands in place of the rows when there are none. */
  empty?: ReactElement;
  /** Stands below the last row. */
  endText?: string;
  /** Below that, for what floats over the list. */
  endSpace?: number;
}

/** Screen heights of rows that are kept drawn, and how few are added at a time: no frame gets long. */
const SCREENS = 7;
const ROWS_AT_A_TIME = 4;

type CellProps<Row> = Pick<Props<Row>, 'renderRow'> & { row: Row };

const drawCell = <Row,>({ row, renderRow }: CellProps<Row>) => renderRow(row);

/** Scrolling draws the rows that come into reach, and not all the others again. */
const Cell = memo(drawCell) as typeof drawCell;

/** A list that grows as the rider scrolls, and begins again when pulled down. */
export function PagedList<Row>({ pages, keyOf, renderRow, ...looks }: Props<Row>) {
  const {
    header,
    columns = 1,
    pairStyle,
    empty = <EmptyView />,
    endText = '没有更多了',
    endSpace = 0,
  } = looks;
  const { bottom } = useSafeAreaInsets();
  // Under a header the picture would push the button out of view.
  const failure =
    pages.state === 'failed' ? <LoadFailure small={!!header} onReload={pages.reload} /> : null;
  const instead = pages.rows.length > 0 ? null : pages.isComplete ? empty : failure;
  const list = useRef<FlatList<Row>>(null);
  const watchEnd = useEndWatch(pages);
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [pages.question]);
  return (
    <FlatList
      ref={list}
      data={pages.rows}
      keyExtractor={keyOf}
      renderItem={({ item }) => <Cell row={item} renderRow={renderRow} />}
      numColumns={columns}
      columnWrapperStyle={columns > 1 ? pairStyle : undefined}
      windowSize={SCREENS}
      maxToRenderPerBatch={ROWS_AT_A_TIME}
      ListHeaderComponent={header}
      onEndReached={pages.rows.length > 0 ? () => void pages.loadMore() : undefined}
      onEndReachedThreshold={AHEAD}
      onScroll={watchEnd}
      refreshControl={<PullRefresh onRefresh={pages.reload} />}
      ListEmptyComponent={instead}
      ListFooterComponent={instead ? null : <Foot pages={pages} endText={endText} />}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + endSpace }]}
      style={styles.list}
      keyboardShouldPersistTaps="handled"
    />
  );
}

/** As high as the button in each state: else the list would take its change for new rows to scroll to. */
function Foot({ pages, endText }: { pages: PagesHandle<unknown>; endText: string }) {
  const { state, isComplete, loadMore } = pages;
  if (state === 'failed') return <ReloadButton onPress={loadMore} />;
  const text = state === 'loading' ? '加载中...' : isComplete && endText;
  return <View style={styles.foot}>{!!text && <Text style={styles.text}>{text}</Text>}</View>;
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1 },
  foot: { height: s(52), alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: s(13), color: colors.faintText },
});
