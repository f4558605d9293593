/*
 * Shows a search box over either the rider's history or the results for the text in it.
 * `useSearch` holds the text and its answers in one view, and `SearchContent` draws a deferred
 * copy of that view. A rider who must log in to change a favourite leaves the text in the store
 * under `noLoginSE`; the next mount with a login takes it out and searches for it again.
 */
import { memo, useDeferredValue, useEffect, useEffectEvent } from 'react';

import { routerHelper } from '@/app/navigation/routerHelper';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { isUserLogin } from '@/app/session';
import { store } from '@/app/store';
import { useReturn } from '@/app/useReturn';
import { ResultArea } from '@/components/ResultArea';
import { SearchFrame } from '@/components/SearchFrame';

import type { SearchType } from '../records';
import type { Trip } from '../routes';

import { Results } from './Results';
import { resultTexts } from './resultTexts';
import type { SearchView } from './Search';
import { HistoryView, useSearchHistory } from './HistoryView';
import { useLineMarks } from './useLineMarks';
import { useSearch } from './useSearch';

const everything = { kinds: ['1', '2', '3'], stationCount: 3 } as const;
/**
 * One shared object, since a new `{}` on each render would defeat the `memo` of `SearchContent`.
 */
const nowhere = {};

/** Lines, stations and places by one text. */
export function SearchPage({ route }: ScreenProps<Trip | undefined>) {
  const { view, type, onSearch } = useSearch(everything);
  useSearchLeftForLogin(onSearch);
  return (
    <SearchFrame text={view.text} onChangeText={type} autoFocus>
      {/* A typed letter shows first; the results follow. */}
      <SearchContent view={useDeferredValue(view)} params={route.params ?? nowhere} />
    </SearchFrame>
  );
}

interface Props {
  view: SearchView;
  /** Those of the screen. */
  params: Trip;
}

/** What was found; while the box is empty, what the rider picked the last times. */
const SearchContent = memo(function SearchContent({ view, params }: Props) {
  const { text, results, failed, onRetry } = view;
  const history = useSearchHistory();
  const { marks, reloadFavourites } = useLineMarks(() => store.save('noLoginSE', text));
  const row = { marks, start: params.start };

  useReturn(() => {
    void reloadFavourites();
    void history.readAgain();
  });

  const openMore = (searchType: SearchType) =>
    routerHelper.navigate({
      name: 'MoreSearchPage',
      params: { searchVal: text, searchType, upperParams: params },
    });

  // Stands below the hooks, as React needs the same hooks in each render.
  if (!text) return <HistoryView history={history} {...row} />;
  // With results on show, the retry moves from the whole area into `Results`, beside the kinds
  // that failed.
  return (
    <ResultArea {...view} {...resultTexts} onRetry={results ? undefined : onRetry}>
      {(found) => (
        <Results results={found} failed={failed} onRetry={onRetry} onMore={openMore} {...row} />
      )}
    </ResultArea>
  );
});

/** Goes on, once, with the search that the rider left to log in. */
function useSearchLeftForLogin(onSearch: (text: string) => Promise<void>): void {
  const goOn = useEffectEvent(async () => {
    // Without a login this gives false before the store is read, so the saved text waits for a
    // later mount.
    const text = (await isUserLogin()) && (await store.get('noLoginSE'));
    if (!text) return;
    // Deleted before the search starts, so that a failing search is not repeated at the next
    // mount.
    await store.delete('noLoginSE');
    await onSearch(text);
  });
  useEffect(() => void goOn(), []);
}
