import { changeOf, rowsOf } from '@/api/answers';
import type { CollectionItem, LineDetail } from '@/api/lineRecords';
import { delCollection, getCollection, setCollection } from '@/api/universal';
import { eventBus } from '@/app/eventBus';
import { routerHelper } from '@/app/navigation/routerHelper';
import { isUserLogin } from '@/app/session';
import { withProgress } from '@/components/overlay/progress';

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

/** What makes a line a favourite: null where it is none, nothing where nobody can tell. */
export type KnownFavourite = CollectionItem | null | undefined;

/**
 * Adds the line to the favourites, or takes its `favourite` away, and gives the line's favourite as
 * it is from then on. Where nobody could tell, it asks first: the rider read "收藏", and the line may
 * have been added long ago. Without a login it opens the login page and changes nothing.
 */
export async function toggleFavourite(
  { lineUuid, s2eNum }: FavouriteLine,
  favourite?: KnownFavourite,
): Promise<KnownFavourite> {
  if (!(await isUserLogin())) {
    routerHelper.navigate('LoginPage');
    return favourite;
  }
  if (favourite === undefined) {
    const favourites = await withProgress('请稍后', loadFavourites());
    const found = favourites && findFavourite(favourites, lineUuid);
    if (!favourites || found) return found;
  }
  const added = { objKind: '2', objId: lineUuid, objName: s2eNum ?? '' } as const;
  const { state } = await changeOf(
    favourite
      ? delCollection({ objId: favourite.objId })
      : setCollection({ city: '澈港', ...added }),
  );
  if (state === 'refused' || state === 'untold') return favourite;
  // After a lost answer the lists ask what has become of it.
  eventBus.emit('collectionUpdata');
  if (state === 'unclear') return undefined;
  return favourite ? null : { ...added, lineUuid };
}

/** The server keeps a favourite whose line no longer runs, without its name. */
export const nameOf = ({ objName }: CollectionItem): string => objName || '已取消此线路';
