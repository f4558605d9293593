import { useEffect, useState } from 'react';

import { noPages, Pages, type LoadPage, type PagesView } from './Pages';

export interface PagesHandle<Row> extends PagesView<Row> {
  reload: () => Promise<void>;
  loadMore: () => Promise<void>;
}

const PAGE_SIZE = 10;

/** The pages of a `PagedList`, from the first on. Each is loaded by the newest `load`. */
export function usePages<Row>(load: LoadPage<Row>, pageSize = PAGE_SIZE): PagesHandle<Row> {
  const [view, setView] = useState<PagesView<Row>>(noPages);
  const [pages] = useState(() => new Pages<Row>(load, pageSize, setView));

  useEffect(() => pages.setLoadPage(load));
  useEffect(() => {
    void pages.reload();
    return () => pages.close();
  }, [pages]);

  return { ...view, reload: pages.reload, loadMore: pages.loadMore };
}
