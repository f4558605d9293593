import { answerOf, rowsOf } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import type { CollectionItem, LineDetail } from '@/api/lineRecords';
import { delCollection, getCollection, setCollection } from '@/api/universal';
import { eventBus } from '@/app/eventBus';
import { routerHelper } from '@/app/navigation/routerHelper';
import { isUserLogin } from '@/app/session';

import { lineIdOf } from '../records/lineUuid';

export type FavouriteLine = Pick<LineDetail, 'lineUuid' | 's2eNum'>;

/** In the server's order; none where nobody is logged in, nothing where the server does not tell. */
export const loadFavourites = async (): Promise<CollectionItem[] | undefined> =>
  (await isUserLogin()) ? rowsOf(getCollection({ objKind: '2' })) : [];

/** What makes this line a favourite, in whichever direction the rider added it. */
export const findFavourite = (
  favourites: CollectionItem[],
  lineUuid: string,
): CollectionItem | undefined =>
  // Some old favourites have no line any more.
  favourites.find((favourite) => lineIdOf(favourite.lineUuid ?? '') === lineIdOf(lineUuid));

/**
 * Adds the line to the favourites, or takes its `favourite` away, and gives the line's favourite as
 * it is from then on. Without a login it opens the login page and changes nothing.
 */
export async function toggleFavourite(
  { lineUuid, s2eNum }: FavouriteLine,
  favourite?: CollectionItem,
): Promise<CollectionItem | undefined> {
  if (!(await isUserLogin())) {
    routerHelper.navigate('LoginPage');
    return favourite;
  }
  const added = { objKind: '2', objId: lineUuid, objName: s2eNum ?? '' } as const;
  const answer = await answerOf(
    favourite
      ? delCollection({ objId: favourite.objId })
      : setCollection({ city: '澈港', ...added }),
  );
  if (answer?.code !== SUCCESS) return favourite;
  eventBus.emit('collectionUpdata');
  return favourite ? undefined : { ...added, lineUuid };
}

/** The server keeps a favourite whose line no longer runs, without its name. */
export const nameOf = ({ objName }: CollectionItem): string => objName || '已取消此线路';
