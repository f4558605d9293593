import type { CollectionItem } from '@/api/lineRecords';
import { getCollection } from '@/api/universal';
import { isUserLogin } from '@/app/session';
import type { LoadState } from '@/components/loaded/useLoad';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

import { tellingOnce } from '../tellingOnce';

/** The rider's favourite lines. A failed call keeps the last list: the broadcast may depend on it. */
export class Favourites {
  readonly state = new Observed<{ now: LoadState<CollectionItem[]> }>({
    now: { state: 'loading' },
  });
  /** Ends with the newest load. */
  loaded = Promise.resolve();
  private readonly loads = new Latest();
  private readonly ask = tellingOnce(getCollection);

  /** Nothing until a call has answered: that says nothing about the rider. */
  known(): CollectionItem[] | undefined {
    const { now } = this.state.current();
    return now.state === 'there' ? now.value : undefined;
  }

  reload(): Promise<void> {
    this.loaded = this.load();
    return this.loaded;
  }

  private async load(): Promise<void> {
    const isCurrent = this.loads.begin();
    const answer = (await isUserLogin()) ? await this.ask({ objKind: '2' }) : { data: [] };
    if (!isCurrent()) return this.loaded;
    if (answer) this.state.set({ now: { state: 'there', value: answer.data ?? [] } });
    else if (!this.known()) this.state.set({ now: { state: 'failed' } });
  }
}
