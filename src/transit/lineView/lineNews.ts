import { answerOf } from '@/api/answers';
import { SUCCESS } from '@/api/envelope';
import { getLineSiteState } from '@/api/lineData';
import { isUserLogin } from '@/app/session';

import { findFavourite, loadFavourites } from '../favourites/favourites';
import { directionOf } from '../records/lineUuid';

import type { ShownLine } from './ShownLine';

/** A part of what is known of a line, as the server tells it; nothing where it does not tell. */
export type Loader = (lineUuid: string) => Promise<Partial<ShownLine>>;

export const loadStopStates: Loader = async (lineUuid) => {
  const asked = { lineId: lineUuid, upDownType: directionOf(lineUuid) };
  const answer = await answerOf(getLineSiteState(asked));
  return answer?.code === SUCCESS ? { stopStates: answer.data ?? [] } : {};
};

/** Nobody is asked without a login: the refusal would cover the line with the login page. */
export const loadFavourite: Loader = async (lineUuid) => {
  if (!(await isUserLogin())) return {};
  const favourites = await loadFavourites();
  return favourites ? { favourite: findFavourite(favourites, lineUuid) ?? null } : {};
};
