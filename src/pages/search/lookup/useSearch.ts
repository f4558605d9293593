/*
 * Gives a `Search` its finder for one scope and `setView` to report through, so that the screen
 * draws from state and starts searches by `type` or `onSearch`.
 */
import { useState } from 'react';

import { useCloseable } from '@/utils/useCloseable';

import { findResults, type Scope } from './findResults';
import { Search, type SearchView } from './Search';

/** A search that ends with its screen. */
export function useSearch(scope: Scope) {
  const [view, setView] = useState<SearchView>({ text: '' });
  const search = useCloseable(
    () => new Search((text, goesOn) => findResults(text, scope, goesOn), setView),
  );
  return { view, type: search.type, onSearch: search.onSearch };
}
