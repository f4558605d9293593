/*
 * Splits one mixed list of results by kind and draws a group for each kind that has something to
 * show. A group holds the first rows, a retry where that kind failed, and a button that passes the
 * kind to `onMore`. Picking a row hands the entry together with its target to `pick`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { LoadFailure } from '@/components/loaded/LoadFailure';
import { ListGroup } from '@/components/ListGroup';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { SearchHistoryEntry, SearchType } from '../records';

import { kindTitles } from './describe';
import { FoundRow } from './FoundRow';
import { pick } from './targets';
import type { FoundRowProps } from './FoundRow';
import type { SearchView } from './Search';

/**
 * `failed` and `onRetry` are both absent when each kind could be searched, hence the empty default
 * and the optional call below.
 */
interface Props
  extends Pick<FoundRowProps, 'marks' | 'start'>, Pick<SearchView, 'failed' | 'onRetry'> {
  results: readonly SearchHistoryEntry[];
  onMore: (searchType: SearchType) => void;
}

/** The kinds of results in the order in which they show. */
const sections = [
  { searchType: '1', more: '查看更多线路 >' },
  { searchType: '2', more: '查看更多车站 >' },
  { searchType: '3', more: '查看更多地点 >' },
] as const;

/**
 * Serves as both the cut and the threshold of the button: 2 results give 2 rows and no button, 3
 * give 3 rows and the button, 5 give 3 rows and the button. With exactly 3 the button does not
 * mean that more are known here.
 */
const SHOWN = 3;

/** The first results of each kind, and the ways to the rest. */
export function Results({ results, failed = [], onRetry, onMore, ...row }: Props) {
  return (
    <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      {sections.map(({ searchType, more }) => {
        // Filtering keeps the order of the results within a kind.
        const found = results.filter((result) => result.searchType === searchType);
        const hasFailed = failed.includes(searchType);
        // A kind that failed keeps its group even with no rows, so that the failure and its retry
        // have a place; a kind that merely found nothing disappears.
        if (found.length === 0 && !hasFailed) return null;
        return (
          <ListGroup key={searchType} title={kindTitles[searchType]}>
            {found.slice(0, SHOWN).map((result, index) => (
              <FoundRow
                key={index}
                found={result}
                onOpen={(target) => pick(result, target)}
                {...row}
              />
            ))}
            {hasFailed && (
              <View style={styles.failure}>
                <LoadFailure small onReload={() => onRetry?.()} />
              </View>
            )}
            {found.length >= SHOWN && (
              <Button
                label={more}
                onPress={() => onMore(searchType)}
                style={styles.more}
                textStyle={styles.moreText}
              />
            )}
          </ListGroup>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  failure: { backgroundColor: colors.surface },
  content: { gap: s(16), padding: s(12), paddingBottom: s(16) },
  more: {
    minHeight: s(44),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.surface,
  },
  moreText: { fontSize: s(14), color: colors.primary },
});
