import { useCallback, useEffect, useState } from 'react';

import type { CollectionItem } from '@/api/lineRecords';
import { useEvent } from '@/app/useEvent';
import { useLatest } from '@/utils/latest';

import { loadFavourites } from './favourites';

/** The rider's favourites, loaded again whenever a screen has changed them. */
export function useFavourites() {
  /** None before the first answer. */
  const [favourites, setFavourites] = useState<CollectionItem[]>();
  const latest = useLatest();

  const reload = useCallback((): Promise<void> => {
    const counts = latest.begin();
    return loadFavourites().then((loaded) => {
      if (counts()) setFavourites(loaded);
    });
  }, [latest]);
  useEffect(() => void reload(), [reload]);
  useEvent('collectionUpdata', () => void reload());

  return { favourites, reload };
}
