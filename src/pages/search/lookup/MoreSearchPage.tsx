/*
 * Searches a single kind and lists its results without the cut to a few rows. The route supplies
 * the first text, the kind and the start of trips; an effect searches for that text at once, and
 * further typing goes through `type` of the same search. The resulting view feeds the box directly
 * and the list by way of a deferred copy.
 */
import { memo, useDeferredValue, useEffect } from 'react';
import { StyleSheet } from 'react-native';

import type { ScreenProps } from '@/app/navigation/routeTable';
import { ResultArea } from '@/components/ResultArea';
import { SearchFrame } from '@/components/SearchFrame';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { s } from '@/utils/scaleSize';

import type { SearchType, TripEndpoint } from '../records';
import type { SearchRoutes } from '../routes';

import { kindTitles } from './describe';
import { FoundList } from './FoundList';
import { FoundRow } from './FoundRow';
import { pick } from './targets';
import { resultTexts } from './resultTexts';
import type { SearchView } from './Search';
import { useLineMarks } from './useLineMarks';
import { useSearch } from './useSearch';

/**
 * Parameters may be missing in part or altogether, so each one read from the route needs a default
 * or a check.
 */
type Props = ScreenProps<Partial<SearchRoutes['MoreSearchPage']> | undefined>;

const STATION_COUNT = 30;

/** All results of one kind. */
export function MoreSearchPage({ route }: Props) {
  // Without a kind the page searches type '1'.
  const { searchVal, searchType = '1', upperParams } = route.params ?? {};
  const { view, type, onSearch } = useSearch({ kinds: [searchType], stationCount: STATION_COUNT });
  // An empty or missing text starts no search; the box then simply waits for typing.
  useEffect(() => {
    if (searchVal) void onSearch(searchVal);
  }, [onSearch, searchVal]);

  // The box gets the newest text while the list may lag a render behind, so typing is not held up
  // by drawing many rows.
  return (
    <SearchFrame text={view.text} onChangeText={type}>
      <AllResults
        view={useDeferredValue(view)}
        searchType={searchType}
        start={upperParams?.start}
      />
    </SearchFrame>
  );
}

interface ResultProps {
  view: SearchView;
  searchType: SearchType;
  start?: TripEndpoint;
}

/**
 * `memo` is what makes the deferred view pay off: in the urgent render the props are still the old
 * ones, so this part is skipped.
 */
const AllResults = memo(function AllResults({ view, searchType, start }: ResultProps) {
  const { marks } = useLineMarks();
  return (
    <ResultArea {...view} {...resultTexts}>
      {(results) => (
        <>
          <Text style={styles.title} role="heading">
            {kindTitles[searchType]}
          </Text>
          <FoundList
            entries={results}
            renderEntry={(found) => (
              <FoundRow
                found={found}
                marks={marks}
                start={start}
                onOpen={(target) => pick(found, target)}
              />
            )}
          />
        </>
      )}
    </ResultArea>
  );
});

const styles = StyleSheet.create({
  title: { marginLeft: s(28), marginTop: s(12), fontSize: s(13), color: colors.secondaryText },
});
