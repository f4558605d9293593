import type { CollectionItem } from '@/api/lineRecords';
import { getCollection, watchCollection } from '@/api/universal';
import { isUserLogin } from '@/app/session';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

import { tellingOnce } from '../tellingOnce';

/** The rider's favourite lines. A failed call keeps the last list: the broadcast may depend on it. */
export class Favourites {
  readonly state = new Observed<{ collectionList: CollectionItem[] }>({ collectionList: [] });
  /** Ends with the newest load. */
  loaded = Promise.resolve();
  /** Until a call has answered, the empty list says nothing about the rider. */
  areKnown = false;
  private readonly loads = new Latest();
  private readonly ask = tellingOnce(getCollection, watchCollection);

  reload(): Promise<void> {
    this.loaded = this.load();
    return this.loaded;
  }

  private async load(): Promise<void> {
    const counts = this.loads.begin();
    const answer = (await isUserLogin()) ? await this.ask({ objKind: '2' }) : { data: [] };
    if (!counts()) return this.loaded;
    if (!answer) return;
    this.areKnown = true;
    this.state.set({ collectionList: answer.data ?? [] });
  }
}
