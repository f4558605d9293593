/*
 * Shows the paged sign-ins as cards, with a filter sheet over them. Choices in the sheet go both
 * to the state here and to `SignRecords`, but fetch nothing. Confirming or resetting closes the
 * sheet, starts a new list and reloads, and with that first page the choices take effect.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { imgs } from '@/assets/imgs';
import { Facts, type Fact } from '@/components/Facts';
import { MyHeader } from '@/components/MyHeader';
import { PagedList } from '@/components/paging/PagedList';
import { usePages } from '@/components/paging/usePages';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import { HeaderAction } from '../HeaderAction';

import { RecordFilterSheet } from './RecordFilterSheet';
import { everything, type RecordFilter, type SignStatus } from './recordFilter';
import { SignRecords, type AskRecords } from './SignRecords';

interface Props<Row> {
  ask: AskRecords<Row>;
  factsOf: (row: Row) => Fact[];
  /**
   * Where it is left out, the cards get undefined instead of a verdict.
   */
  isWrong?: (row: Row) => boolean;
  /** Kinds to filter by. */
  statusArr?: SignStatus[];
}

/** All sign-ins of a driver or a safety officer, with a filter. */
export function SignRecordsPage<Row>({ ask, factsOf, isWrong, statusArr }: Props<Row>) {
  // Made once, so that its two filters outlive a render. An `ask` passed in later is not taken up.
  const [records] = useState(() => new SignRecords(ask));
  const pages = usePages(records.onFetch);
  // What the sheet shows; `records` holds the same filter for the requests.
  const [filter, setFilter] = useState(everything);
  const [isFiltering, setFiltering] = useState(false);
  /** Another list begins at its top. */
  const [list, setList] = useState(0);

  // Both copies must move together, or the sheet would show another filter than the one asked
  // with.
  const change = (next: RecordFilter) => {
    records.choose(next);
    setFilter(next);
  };
  // The raised number is the list's key: React mounts a new list, which starts at the top.
  const apply = () => {
    setFiltering(false);
    setList(list + 1);
    void pages.reload();
  };
  // The empty filter is set first, so that the reload finds it. Unlike the other choices, a reset
  // needs no confirming.
  const reset = () => {
    change(everything);
    apply();
  };

  // Closing the sheet without confirming drops nothing: the choices stay in `records`, and the
  // next fetch of page 1 uses them. Rows are keyed by their index, so a key tells a place in the
  // list and not a certain record.
  return (
    <View style={styles.page}>
      <MyHeader
        title="签到记录"
        rightView={
          <HeaderAction label="筛选" icon={imgs.driverCode.sx} onPress={() => setFiltering(true)} />
        }
      />
      <PagedList
        key={list}
        pages={pages}
        keyOf={(_, index) => String(index)}
        renderRow={(row) => (
          <View style={styles.card}>
            <Facts facts={factsOf(row)} isWrong={isWrong?.(row)} />
          </View>
        )}
      />
      <RecordFilterSheet
        visible={isFiltering}
        filter={filter}
        statusArr={statusArr}
        onChange={change}
        onReset={reset}
        onConfirm={apply}
        onClose={() => setFiltering(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  card: {
    marginHorizontal: s(12),
    marginTop: s(12),
    borderRadius: s(12),
    backgroundColor: colors.surface,
  },
});
