import { useCallback, useRef } from 'react';

import type { CollectionItem } from '@/api/lineRecords';
import { useEvent } from '@/app/useEvent';
import { useLoad } from '@/components/loaded/useLoad';

import { findFavourite, loadFavourites, toggleFavourite, type FavouriteLine } from './favourites';

/** The rider's favourites, loaded again whenever a screen has changed them, or the rider. */
export function useFavourites() {
  const load = useLoad(loadFavourites);
  const { reload: loadAgain } = load;
  const loading = useRef<Promise<unknown>>(undefined);
  /** Those of the last reload: it may have ended before they are drawn. */
  const newest = useRef<CollectionItem[]>(undefined);
  const changes = useRef(Promise.resolve());

  const reload = useCallback(() => {
    const loaded = loadAgain().then((favourites) => {
      newest.current = favourites ?? newest.current;
      return favourites;
    });
    loading.current = loaded;
    return loaded;
  }, [loadAgain]);
  useEvent('collectionUpdata', () => void reload());
  useEvent('userUpdata', () => void reload());

  const onView = load.now.state === 'there' ? load.now.value : undefined;

  /**
   * Ends when the favourites show the change. One follows the other, and does what the rider saw at
   * the tap: both directions of a line are the same favourite, which is added once.
   */
  const toggle = (line: FavouriteLine): Promise<void> => {
    const known = () => newest.current ?? onView;
    const current = () => findFavourite(known() ?? [], line.lineUuid);
    const isWanted = !current();
    const change = async () => {
      // Until they are known, a favourite looks like any other line.
      if (!known()) await reload();
      if (!known()) return;
      if (isWanted === !current()) await toggleFavourite(line, current() ?? null);
      await loading.current;
    };
    changes.current = changes.current.then(change);
    return changes.current;
  };

  /** `favourites`: none until they are known. */
  return { now: load.now, reload, favourites: onView ?? [], toggle };
}
