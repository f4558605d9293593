import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

/** What a catalogue lists, and where it comes from. */
export interface CatalogueSource<Entry, Content> {
  /** Nothing where the load failed, as `loadContent`. */
  loadEntries: () => Promise<Entry[] | undefined>;
  matches: (entry: Entry, searchText: string) => boolean;
  loadContent: (entry: Entry) => Promise<Content | undefined>;
}

export interface CatalogueView<Entry, Content> {
  /** What the search leaves of the entries; missing before they are loaded. */
  entries?: Entry[];
  /** They could not be loaded. */
  hasFailed?: boolean;
  /** The entry that lies open. */
  open?: { entry: Entry; content: Content };
  /** The entry that opens next, as soon as its content is there. */
  awaited?: Entry;
}

/** Entries to choose from, one of which lies open with its content. */
export class Catalogue<Entry, Content> extends Observed<CatalogueView<Entry, Content>> {
  private all?: Entry[];
  private searchText = '';
  private readonly choices = new Latest();

  constructor(private readonly source: CatalogueSource<Entry, Content>) {
    super({});
  }

  load = async (): Promise<void> => {
    if (this.current().hasFailed) this.set({ hasFailed: false });
    const all = await this.source.loadEntries();
    if (!this.choices.isOpen()) return;
    if (!all) return this.set({ hasFailed: true });
    this.all = all;
    await this.list();
  };

  async search(text: string): Promise<void> {
    this.searchText = text;
    await this.list();
  }

  /** A failure leaves open what was. */
  choose = async (entry: Entry): Promise<void> => {
    const isCurrent = this.choices.begin();
    this.set({ awaited: entry });
    const content = await this.source.loadContent(entry);
    if (!isCurrent()) return;
    this.set({ awaited: undefined, ...(content !== undefined && { open: { entry, content } }) });
  };

  close(): void {
    this.choices.close();
  }

  /** Every list begins with its first entry. */
  private async list(): Promise<void> {
    if (!this.all) return;
    const entries = this.all.filter((entry) => this.source.matches(entry, this.searchText));
    const { open } = this.current();
    this.set({ entries, open: open && entries.includes(open.entry) ? open : undefined });
    if (entries[0]) return this.choose(entries[0]);
    this.choices.cancel();
    this.set({ awaited: undefined });
  }
}
