import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

export interface PagesView<Row> {
  rows: readonly Row[];
  /** No further page follows. */
  isComplete: boolean;
  state: 'loading' | 'failed' | 'idle';
}

/** Gives the rows of a page, counted from 1; nothing where it could not be had. */
export type LoadPage<Row> = (page: number) => Promise<readonly Row[] | undefined>;

const noPages: PagesView<never> = { rows: [], isComplete: false, state: 'loading' };

/** The rows of a list that comes page by page. */
export class Pages<Row> extends Observed<PagesView<Row>> {
  private loaded = 0;
  private readonly loads = new Latest();

  /** A page with fewer rows than `pageSize` is the last. */
  constructor(
    private loadPage: LoadPage<Row>,
    private readonly pageSize: number,
  ) {
    super(noPages);
  }

  /** The pages after this come from another load. */
  setLoadPage(loadPage: LoadPage<Row>): void {
    this.loadPage = loadPage;
  }

  /** Begins again with the first page; until it is there, the rows stay. */
  reload = (): Promise<void> => this.load(1);

  /** Begins with no rows: those on view answer another question. */
  restart(): Promise<void> {
    this.loaded = 0;
    this.set(noPages);
    return this.reload();
  }

  /** Asks for the next page. One that failed is asked for again. */
  loadMore = async (): Promise<void> => {
    const { isComplete, state } = this.current();
    if (!isComplete && state !== 'loading') await this.load(this.loaded + 1);
  };

  /** Answers under way no longer count. */
  close(): void {
    this.loads.close();
  }

  private async load(page: number): Promise<void> {
    const isCurrent = this.loads.begin();
    this.set({ state: 'loading' });
    const rows = await this.loadPage(page);
    if (!isCurrent()) return;
    // Without its reload the list is what it was.
    if (!rows) return this.set({ state: page > this.loaded ? 'failed' : 'idle' });
    this.loaded = page;
    this.set({
      rows: page === 1 ? rows : [...this.current().rows, ...rows],
      isComplete: rows.length < this.pageSize,
      state: 'idle',
    });
  }
}
