import { whyFailed } from '@/api/answers';
import type { LineGroup } from '@/api/lineRecords';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';
import { TypingPause } from '@/utils/TypingPause';

import type { SearchLine, SearchStation } from '../records';

interface Found {
  lines: readonly SearchLine[];
  stations: readonly SearchStation[];
}

interface OldSearchView extends Found {
  text: string;
  /** 0 lines, 1 stations. */
  mode: 0 | 1;
  /** Names. They stay until other places are found. */
  places: readonly string[];
  isSearching: boolean;
  /** The last search got no answer. */
  hasFailed: boolean;
  /** Counts the answers. */
  answer: number;
}

export interface OldSearchCalls {
  /** Both fail where the service does not answer. */
  find(name: string, type: 0 | 1): Promise<Found>;
  findPlaces(name: string): Promise<string[]>;
  tell(text: string): void;
}

const nothing: Found = { lines: [], stations: [] };

/** Searches lines by their numbers, and by any other text stations; then places. */
export class OldSearch extends Observed<OldSearchView> {
  /** Their names stand for lines too. */
  groups: readonly LineGroup[] = [];
  private readonly typing = new TypingPause();
  private readonly runs = new Latest();

  constructor(private readonly calls: OldSearchCalls) {
    super({
      ...nothing,
      text: '',
      mode: 1,
      places: [],
      isSearching: false,
      hasFailed: false,
      answer: 0,
    });
  }

  type = (text: string): void => {
    this.set({ text, ...(text ? {} : { ...nothing, hasFailed: false }) });
    this.startChange();
  };

  /** A search that still runs is for a text that no longer counts. */
  startChange = (): void => {
    this.stop();
    if (this.current().isSearching) this.set({ isSearching: false });
    this.typing.start(() => void this.onSearch());
  };

  close = (): void => {
    this.stop();
    this.runs.close();
  };

  private async onSearch(): Promise<void> {
    const { text } = this.current();
    if (!text) return;
    const isCurrent = this.runs.begin();
    const isLine = /^\d+$/.test(text) || this.groups.some(({ lineNum }) => lineNum === text);
    const mode = isLine ? 0 : 1;
    this.set({ isSearching: true });
    const found = await this.calls.find(text, mode).catch(() => undefined);
    if (!isCurrent()) return;
    const answer = this.current().answer + 1;
    this.set({ ...(found ?? nothing), mode, isSearching: false, hasFailed: !found, answer });
    if (!found) return;
    try {
      const places = await this.calls.findPlaces(text);
      if (isCurrent()) this.set({ places });
    } catch (error) {
      if (!isCurrent()) return;
      this.set({ places: [] });
      this.calls.tell(whyFailed(error));
    }
  }

  private stop(): void {
    this.typing.cancel();
    this.runs.cancel();
  }
}
