import { Latest } from '@/utils/latest';
import { TypingPause } from '@/utils/TypingPause';

import type { SearchHistoryEntry, SearchType } from '../records';

import type { SearchAnswer } from './findResults';

export interface SearchView {
  /** As it stands in the box. */
  text: string;
  isSearching?: boolean;
  /** Missing until a search for this very text has ended. */
  results?: readonly SearchHistoryEntry[];
  /** Kinds that could not be searched, though others were found. */
  failed?: readonly SearchType[];
  /** Searches again, where not every kind could be searched. */
  onRetry?: () => Promise<void>;
}

type Find = (text: string, goesOn: () => boolean) => Promise<SearchAnswer>;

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
    const isCurrent = this.runs.begin();
    this.onChange({ text, isSearching: true });
    const { results, failed } = await this.find(text, isCurrent);
    if (!isCurrent()) return;
    if (failed.length === 0) return this.onChange({ text, results });
    const onRetry = () => this.onSearch(text);
    this.onChange({ text, onRetry, ...(results.length > 0 && { results, failed }) });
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
