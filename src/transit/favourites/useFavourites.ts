import { useCallback, useEffect, useRef, useState } from 'react';

import type { CollectionItem } from '@/api/lineRecords';
import { useEvent } from '@/app/useEvent';
import { useLatest } from '@/utils/latest';

import { findFavourite, loadFavourites, toggleFavourite, type Line } from './favourites';

/** The rider's favourites, loaded again whenever a screen has changed them, or the rider. */
export function useFavourites() {
  /** None before the first answer. */
  const [favourites, setFavourites] = useState<CollectionItem[]>();
  const latest = useLatest();
  const loading = useRef<Promise<void>>(undefined);
  const newest = useRef<CollectionItem[]>([]);
  const changes = useRef(Promise.resolve());

  const reload = useCallback((): Promise<void> => {
    const counts = latest.begin();
    loading.current = loadFavourites().then((loaded) => {
      if (!counts()) return;
      newest.current = loaded;
      setFavourites(loaded);
    });
    return loading.current;
  }, [latest]);
  useEffect(() => void reload(), [reload]);
  useEvent('collectionUpdata', () => void reload());
  useEvent('userUpdata', () => void reload());

  /**
   * Ends when the favourites show the change. One follows the other, and does what the rider saw at
   * the tap: both directions of a line are the same favourite, which is added once.
   */
  const toggle = (line: Line): Promise<void> => {
    const current = () => findFavourite(newest.current, line.lineUuid);
    const isWanted = !current();
    const change = async () => {
      if (isWanted === !current()) await toggleFavourite(line, current());
      await loading.current;
    };
    changes.current = changes.current.then(change);
    return changes.current;
  };

  return { favourites, reload, toggle };
}
