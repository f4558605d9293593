import { Latest } from '@/utils/latest';
import { TypingPause } from '@/utils/TypingPause';

import type { SearchHistoryEntry } from '../records';

export interface SearchView {
  /** As it stands in the box. */
  text: string;
  isSearching?: boolean;
  /** Missing until a search for this very text has ended. */
  results?: readonly SearchHistoryEntry[];
  /** Searches again, where nothing came and not every call was answered. */
  onRetry?: () => Promise<void>;
}

/** Gives nothing where nobody can tell whether there are results. */
type Find = (text: string, goesOn: () => boolean) => Promise<SearchHistoryEntry[] | undefined>;

/** Searches for what the rider types, as soon as the typing rests. */
export class Search {
  private readonly typing = new TypingPause();
  private readonly runs = new Latest();

  constructor(
    private readonly find: Find,
    private readonly onChange: (view: SearchView) => void,
  ) {}

  /** Ends the search for the text before, if it still runs. */
  type = (text: string): void => {
    this.stop();
    this.onChange({ text });
    if (text) this.typing.start(() => void this.onSearch(text));
  };

  /** Puts the text in the box and searches at once. */
  onSearch = async (text: string): Promise<void> => {
    this.stop();
    const counts = this.runs.begin();
    this.onChange({ text, isSearching: true });
    const results = await this.find(text, counts).catch(() => undefined);
    if (!counts()) return;
    this.onChange(results ? { text, results } : { text, onRetry: () => this.onSearch(text) });
  };

  /** The screen has gone: nothing is asked any more. */
  close = (): void => {
    this.stop();
    this.runs.close();
  };

  private stop(): void {
    this.typing.cancel();
    this.runs.cancel();
  }
}
