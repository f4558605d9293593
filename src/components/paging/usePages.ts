import { useLayoutEffect } from 'react';

import { useObserved } from '@/utils/Observed';
import { useCloseable } from '@/utils/useCloseable';

import { Pages, type LoadPage, type PagesView } from './Pages';

/** What the rows answer: a tab, a category, a search text. */
type Question = string | number;

export interface PagesHandle<Row> extends PagesView<Row> {
  question?: Question;
  reload: () => Promise<void>;
  loadMore: () => Promise<void>;
}

interface Options {
  pageSize?: number;
  /** Another one starts an empty list, at its top. */
  question?: Question;
}

/** The pages of a `PagedList`, from the first on. Each is loaded by the newest `load`. */
export function usePages<Row>(
  load: LoadPage<Row>,
  { pageSize = 10, question }: Options = {},
): PagesHandle<Row> {
  const pages = useCloseable(() => new Pages(load, pageSize));
  const view = useObserved(pages);

  // Before the picture is shown: the old rows never stand under the new question.
  useLayoutEffect(() => pages.setLoadPage(load));
  useLayoutEffect(() => void pages.restart(), [pages, question]);

  return { ...view, question, reload: pages.reload, loadMore: pages.loadMore };
}
