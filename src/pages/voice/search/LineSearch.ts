import { answerOf } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import { searchLineAndStatInfo } from '@/api/lineData';
import { parseLines, type CatalogueLine } from '@/transit/lines/parseLines';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';
import { TypingPause } from '@/utils/TypingPause';

interface SearchState {
  searchVal: string;
  /** Missing before a search, and after one that failed. */
  linesList?: CatalogueLine[];
  isSearching: boolean;
  /** Searches again: set after a search that failed. */
  onRetry?: () => Promise<void>;
}

/** Finds bus lines as the rider types. */
export class LineSearch {
  readonly state = new Observed<SearchState>({ searchVal: '', isSearching: false });
  private readonly typing = new TypingPause();
  private readonly searches = new Latest();

  type = (searchVal: string): void => {
    this.state.set(searchVal ? { searchVal } : { searchVal, linesList: undefined });
    this.startChange();
  };

  /** Searches when the typing rests. A search under way no longer counts. */
  startChange = (): void => {
    this.stop();
    this.state.set({ isSearching: false, onRetry: undefined });
    this.typing.start(() => void this.onSearch());
  };

  stop = (): void => {
    this.typing.cancel();
    this.searches.cancel();
  };

  private onSearch = async (): Promise<void> => {
    const { searchVal: name } = this.state.current();
    if (!name) return;
    const isCurrent = this.searches.begin();
    this.state.set({ isSearching: true, linesList: undefined, onRetry: undefined });
    const answer = await answerOf(searchLineAndStatInfo({ name, type: 0 }));
    if (!isCurrent()) return;
    const linesList =
      answer?.code === SUCCESS ? parseLines(answer.data?.lineStatInfo ?? {}) : undefined;
    this.state.set({
      isSearching: false,
      linesList,
      onRetry: linesList ? undefined : this.onSearch,
    });
  };
}
