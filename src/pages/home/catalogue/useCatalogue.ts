import { useEffect, useState } from 'react';

import { useCloseable } from '@/utils/useCloseable';

import { Catalogue, type CatalogueView, type CatalogueSource } from './Catalogue';

/** A catalogue that loads when its list opens, and follows the text of the search box. */
export function useCatalogue<Entry, Content>(
  createSource: () => CatalogueSource<Entry, Content>,
  searchText: string,
) {
  const [view, setView] = useState<CatalogueView<Entry, Content>>({});
  const catalogue = useCloseable(() => new Catalogue(createSource(), setView));

  useEffect(() => void catalogue.load(), [catalogue]);
  useEffect(() => void catalogue.search(searchText), [catalogue, searchText]);

  return { ...view, load: catalogue.load, choose: catalogue.choose };
}
