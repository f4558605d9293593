/*
 * Lets the rider type a line's number and opens the line that is tapped. The text goes to a
 * LineSearch, and its observed state comes back as the field's text, the results and the search's
 * progress. The page keeps no copy of these, so what is on view follows the search alone.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { routerHelper } from '@/app/navigation/routerHelper';
import { imgs } from '@/assets/imgs';
import { ResultArea } from '@/components/ResultArea';
import { SearchFrame } from '@/components/SearchFrame';
import { useDiscounts } from '@/transit/badges/useDiscounts';
import { FoundEntry } from '@/transit/lines/FoundEntry';
import type { CatalogueLine } from '@/transit/lines/parseLines';
import { useObserved } from '@/utils/Observed';
import { s } from '@/utils/scaleSize';

import { LineSearch } from './LineSearch';

/**
 * The line's page asks by lineUuid where it has one and turns to lineNum only without it.
 */
const openLine = ({ lineUuid, s2eNum: lineNum }: CatalogueLine) =>
  routerHelper.navigate({ name: 'BindPersonRouteDetailPage', params: { lineUuid, lineNum } });

/** The voice mode's search: bus lines only, each read as one row. */
export function BindPersonSearchPage() {
  // Given as a function, so that one LineSearch is made on the first render and kept for all later
  // ones.
  const [search] = useState(() => new LineSearch());
  // `found` holds what is left of the state, isSearching and onRetry, for ResultArea.
  const { searchVal, linesList, ...found } = useObserved(search.state);
  const hasDiscount = useDiscounts();
  // Returned as the effect's cleanup: leaving the page drops a waiting search and makes a late
  // answer count for nothing.
  useEffect(() => search.stop, [search]);

  return (
    <SearchFrame
      label="搜索公交线路"
      text={searchVal}
      onChangeText={search.type}
      onSubmit={search.startChange}
      autoFocus
    >
      <ResultArea
        {...found}
        results={linesList}
        searching="查找中..."
        none={{ title: '当前暂无结果', img: imgs.common.null_ic }}
        unit="条线路"
      >
        {(lines) => (
          <ScrollView contentContainerStyle={styles.list} keyboardShouldPersistTaps="handled">
            {lines.map((line) => (
              <FoundEntry
                key={line.lineUuid}
                icon={imgs.common.luxianicon}
                name={line.s2eNum}
                ends={[line.startName, line.endName]}
                hasDiscount={hasDiscount(line.s2eNum)}
                onPress={() => openLine(line)}
              />
            ))}
          </ScrollView>
        )}
      </ResultArea>
    </SearchFrame>
  );
}

const styles = StyleSheet.create({ list: { gap: 1, paddingTop: 1, paddingBottom: s(80) } });
