import { useCallback, useEffect, useRef, useState } from 'react';

import type { CollectionItem } from '@/api/lineRecords';
import { useEvent } from '@/app/useEvent';
import { useLatest } from '@/utils/latest';

import { findFavourite, loadFavourites, toggleFavourite, type Line } from './favourites';

/** The rider's favourites, loaded again whenever a screen has changed them. */
export function useFavourites() {
  /** None before the first answer. */
  const [favourites, setFavourites] = useState<CollectionItem[]>();
  const latest = useLatest();
  const loading = useRef<Promise<void>>(undefined);

  const reload = useCallback((): Promise<void> => {
    const counts = latest.begin();
    loading.current = loadFavourites().then((loaded) => {
      if (counts()) setFavourites(loaded);
    });
    return loading.current;
  }, [latest]);
  useEffect(() => void reload(), [reload]);
  useEvent('collectionUpdata', () => void reload());

  /** Ends when the favourites show the change: a second tap before would undo nothing. */
  const toggle = async (line: Line) => {
    await toggleFavourite(line, findFavourite(favourites ?? [], line.lineUuid));
    await loading.current;
  };

  return { favourites, reload, toggle };
}
