import { useEffect, useState } from 'react';

import { findResults, type Scope } from './findResults';
import { Search, type SearchView } from './Search';

/** A search that ends with its screen. */
export function useSearch(scope: Scope) {
  const [view, setView] = useState<SearchView>({ text: '' });
  const [search] = useState(
    () => new Search((text, goesOn) => findResults(text, scope, goesOn), setView),
  );
  useEffect(() => search.close, [search]);
  return { view, type: search.type, onSearch: search.onSearch };
}
