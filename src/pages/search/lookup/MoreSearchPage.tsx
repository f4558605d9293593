import { memo, useDeferredValue, useEffect } from 'react';

import type { ScreenProps } from '@/app/navigation/routeTable';

import type { TripEndpoint } from '../records';
import type { SearchRoutes } from '../routes';
import { SearchFrame } from '../SearchFrame';

import { FoundList } from './FoundList';
import { FoundRow } from './FoundRow';
import { pick } from './pick';
import { ResultArea } from './ResultArea';
import type { SearchView } from './Search';
import { useLineMarks } from './useLineMarks';
import { useSearch } from './useSearch';

type Props = ScreenProps<Partial<SearchRoutes['MoreSearchPage']> | undefined>;

const STATION_COUNT = 30;

/** All results of one kind. */
export function MoreSearchPage({ route }: Props) {
  const { searchVal, searchType = '1', upperParams } = route.params ?? {};
  const { view, type, onSearch } = useSearch({ kinds: [searchType], stationCount: STATION_COUNT });
  useEffect(() => {
    if (searchVal) void onSearch(searchVal);
  }, [onSearch, searchVal]);

  return (
    <SearchFrame text={view.text} onChangeText={type}>
      <AllResults view={useDeferredValue(view)} start={upperParams?.start} />
    </SearchFrame>
  );
}

const AllResults = memo(function AllResults(props: { view: SearchView; start?: TripEndpoint }) {
  const { marks } = useLineMarks();
  return (
    <ResultArea {...props.view}>
      {(results) => (
        <FoundList
          entries={results}
          renderEntry={(found) => (
            <FoundRow
              found={found}
              marks={marks}
              start={props.start}
              onOpen={(target) => pick(found, target)}
            />
          )}
        />
      )}
    </ResultArea>
  );
});
