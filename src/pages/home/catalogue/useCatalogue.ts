import { useEffect } from 'react';

import { useObserved } from '@/utils/Observed';
import { useCloseable } from '@/utils/useCloseable';

import { Catalogue, type CatalogueSource } from './Catalogue';

/** A catalogue that loads when its list opens, and follows the text of the search box. */
export function useCatalogue<Entry, Content>(
  createSource: () => CatalogueSource<Entry, Content>,
  searchText: string,
) {
  const catalogue = useCloseable(() => new Catalogue(createSource()));
  const view = useObserved(catalogue);

  useEffect(() => void catalogue.load(), [catalogue]);
  useEffect(() => void catalogue.search(searchText), [catalogue, searchText]);

  return { ...view, load: catalogue.load, choose: catalogue.choose };
}
