/*
 * Holds the text, the results and the history of one place search. Typing sets the text at once,
 * and `typing` decides when the server is asked; `searches` then tells whether an answer still
 * belongs to the latest search. The history is kept in the store under `historyList`, with a copy
 * in the state for display that `open` fills.
 */
import { listIn } from '@/api/answers';
import type { CharterAddress } from '@/api/charterRecords';
import { sameCode } from '@/api/numeric';
import { store } from '@/app/store';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';
import { TypingPause } from '@/utils/TypingPause';

import { needed, tellFailure } from '../server/answers';
import { getDZAmapKeywordsSearch } from '../server/operations';
import { riderIdIfAny } from '../server/riderId';

interface State {
  text: string;
  /** Missing while the history shows. */
  results?: CharterAddress[];
  history: CharterAddress[];
}

async function findPlaces(keywords: string): Promise<CharterAddress[]> {
  const call = getDZAmapKeywordsSearch({ keywords, userId: await riderIdIfAny() });
  const { count, pois } = needed(await call);
  // An empty list, not a missing one: the screen then says that nothing was found instead of going
  // back to the history.
  if (sameCode(count, 0)) return [];
  return listIn(pois).map(({ id, name, location }) => ({ id, name, location }));
}

const storedHistory = async () => listIn(await store.get('historyList'));

/** Finds places as the rider types, and remembers those that were chosen. */
export class PlaceSearch extends Observed<State> {
  private readonly typing = new TypingPause({ pauseMs: 500, limitMs: 1000 });
  private readonly searches = new Latest();

  /**
   * The finder can be replaced, which lets a test answer searches by hand.
   */
  constructor(private readonly find = findPlaces) {
    super({ text: '', history: [] });
  }

  async open(): Promise<void> {
    this.set({ history: await storedHistory() });
  }

  close(): void {
    this.typing.cancel();
    this.searches.close();
  }

  type = (text: string): void => {
    if (text) {
      this.set({ text });
      return this.typing.start(() => void this.search(text));
    }
    this.typing.cancel();
    // A search may be under way already; its answer would otherwise put results under an emptied
    // field.
    this.searches.cancel();
    this.set({ text, results: undefined });
  };

  /** A place that is in the history already stays where it is. */
  async remember(place: CharterAddress): Promise<void> {
    // Read from the store and not from the state, which is empty until `open` is done: saving on
    // top of that would lose the older places.
    const known = await storedHistory();
    const history = known.some(({ id }) => id === place.id) ? known : [place, ...known];
    this.set({ history });
    await store.save('historyList', history);
  }

  private async search(text: string): Promise<void> {
    const isCurrent = this.searches.begin();
    try {
      const results = await this.find(text);
      if (isCurrent()) this.set({ results });
    } catch (failure) {
      // The failure of a search that has been overtaken or cancelled is not told.
      if (isCurrent()) tellFailure(failure);
    }
  }
}
