import { useDeferredValue } from 'react';

import type { ScreenProps } from '@/app/navigation/routeTable';
import { SearchFrame } from '@/components/SearchFrame';

import type { Trip } from '../routes';

import { SearchContent } from './SearchContent';
import { useSearch } from './useSearch';
import { useSearchLeftForLogin } from './useSearchLeftForLogin';

const everything = { kinds: ['1', '2', '3'], stationCount: 3 } as const;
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
