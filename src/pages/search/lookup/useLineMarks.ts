import { isUserLogin } from '@/app/session';
import { useDiscounts } from '@/transit/badges/useDiscounts';
import { findFavourite } from '@/transit/favourites/favourites';
import { useFavourites } from '@/transit/favourites/useFavourites';

import type { SearchLine } from '../records';

/** What the rows of lines tell beside their names. */
export interface LineMarks {
  hasDiscount: (lineNum: string) => boolean;
  isFavourite: (lineUuid: string) => boolean;
  /** Adds the line to the rider's favourites, or takes it away. */
  onToggleFavourite: (line: SearchLine) => Promise<void>;
}

/** `onLogin` runs before a rider who wants to change a favourite is sent to log in. */
export function useLineMarks(onLogin?: () => Promise<void>) {
  const { favourites, reload, toggle } = useFavourites();
  const marks: LineMarks = {
    hasDiscount: useDiscounts(),
    isFavourite: (lineUuid) => !!findFavourite(favourites, lineUuid),
    async onToggleFavourite(line) {
      if (!(await isUserLogin())) await onLogin?.();
      await toggle(line);
    },
  };
  return { marks, reloadFavourites: reload };
}
