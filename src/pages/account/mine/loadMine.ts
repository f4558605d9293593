/*
 * Fetches what the tab shows and hands it to `take` piece by piece, so values appear before the
 * whole load is done. Staff entries and badge run on the side, while points, rating, sign-ins and
 * rules follow one another. The smaller loaders are exported so that one part can be loaded alone.
 */
import { getUserInfo, noticeBadgeUser } from '@/api/account';
import { dataOf, successOf } from '@/api/answers';
import { askPointsRules } from '@/api/askPointsRules';
import { findOrder } from '@/api/card';
import { getUserInvitationCode } from '@/api/invitations';
import { getMissionGroupByWhite, QueryUserWhiteDto } from '@/api/missions';
import { getListsignstatus, getmypoints } from '@/api/points';
import { store } from '@/app/store';
import { maySignInAgain } from '@/utils/maySignInAgain';

import type { Mine } from './Mine';

/** Takes each value as soon as it is there. */
export type Take = (news: Partial<Mine>) => void;

const STAFF = { missionGroupCode: 76 };

export async function loadRating(take: Take): Promise<void> {
  take({ ratingDue: (await dataOf(findOrder()))?.isEvaluation === 1 });
}

export async function loadInvitation(take: Take): Promise<void> {
  const invitation = (await successOf(getUserInvitationCode()))?.data;
  // A failure hands over nothing, so an invitation already shown stays.
  if (invitation) take({ invitation });
}

/** Without the server's word an entry stays as it is. */
async function loadStaffEntries(take: Take): Promise<void> {
  // Both requests start before the first `await`, so they run side by side. Awaiting the same
  // promise twice below sends nothing again.
  const [care, mall] = [getMissionGroupByWhite(STAFF), QueryUserWhiteDto(STAFF)].map(successOf);
  if (await care) take({ hasStaffCare: !!(await care)?.data });
  if (await mall) take({ hasStaffMall: !!(await mall)?.data });
}

async function loadBadge(take: Take): Promise<void> {
  const userNo = await store.get('userId');
  const answer = await successOf(noticeBadgeUser({ userNo }));
  // An answer without a picture passes `badge: undefined`, which overwrites the old badge when
  // merged; a failed one passes nothing.
  if (answer) take({ badge: answer.data?.url?.[0] });
}

/** What changes while the rider uses the app. The first call that fails ends it. */
export async function loadMine(take: Take): Promise<void> {
  void loadStaffEntries(take);
  void loadBadge(take);
  // A balance of 12 gives 12 and a missing one 0. A failure throws before `take`, so the old
  // points stay.
  take({ points: (await dataOf(getmypoints()))?.balance ?? 0 });
  await loadRating(take);
  void loadInvitation(take);
  const signIns = await dataOf(getListsignstatus());
  // Only the first record is looked at; with an empty list the time is undefined, which means that
  // the rider may sign in.
  take({ maySignIn: maySignInAgain(signIns?.[0]?.signTime) });
  const rules = await askPointsRules();
  // Passing undefined would wipe rules that are already there.
  if (rules !== undefined) take({ rules });
}

/** The crew's own entries. */
export async function loadCrew(take: Take): Promise<void> {
  // Comes from the store, so it doesn't wait for the request below.
  take({ driver: await store.get('driverUserInfo') });
  const answer = await successOf(getUserInfo({ id: await store.get('userId') }));
  if (answer) take({ safetyOfficer: answer.data?.safetyEmployVo });
}
