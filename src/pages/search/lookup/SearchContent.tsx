/*
 * Decides what stands under the search box: the history while the text is empty, otherwise the
 * results of the current view. History and line marks are held here and shared by both branches,
 * so switching between them does not load them anew.
 */
import { memo } from 'react';

import { routerHelper } from '@/app/navigation/routerHelper';
import { store } from '@/app/store';
import { useReturn } from '@/app/useReturn';
import { ResultArea } from '@/components/ResultArea';

import type { SearchType } from '../records';
import type { Trip } from '../routes';

import { Results } from './Results';
import { resultTexts } from './resultTexts';
import type { SearchView } from './Search';
import { SearchHistory } from './SearchHistory';
import { useLineMarks } from './useLineMarks';
import { useSearchHistory } from './useSearchHistory';

interface Props {
  view: SearchView;
  /** Those of the screen. */
  params: Trip;
}

/** What was found; while the box is empty, what the rider picked the last times. */
export const SearchContent = memo(function SearchContent({ view, params }: Props) {
  const { text, results, failed, onRetry } = view;
  const history = useSearchHistory();
  const { marks, reloadFavourites } = useLineMarks(() => store.save('noLoginSE', text));
  const row = { marks, start: params.start };

  // Favourites and history may have changed elsewhere in the meantime, so both are loaded again.
  useReturn(() => {
    void reloadFavourites();
    void history.readAgain();
  });

  // Passes the current text on, so the page for one kind can repeat the search by itself.
  const openMore = (searchType: SearchType) =>
    routerHelper.navigate({
      name: 'MoreSearchPage',
      params: { searchVal: text, searchType, upperParams: params },
    });

  // Must stay below the hooks, which have to run in the same order on each render.
  if (!text) return <SearchHistory history={history} {...row} />;
  // The retry shows in one place only: for the whole area when there are no results, or beside the
  // failed kinds within `Results` when there are some.
  return (
    <ResultArea {...view} {...resultTexts} onRetry={results ? undefined : onRetry}>
      {(found) => (
        <Results results={found} failed={failed} onRetry={onRetry} onMore={openMore} {...row} />
      )}
    </ResultArea>
  );
});
