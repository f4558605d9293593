import { getUserInfo, noticeBadgeUser } from '@/api/account';
import { findOrder } from '@/api/card';
import { answerOf, dataOr } from '@/api/endpoint';
import { SUCCESS } from '@/api/envelope';
import { getUserInvitationCode } from '@/api/invitations';
import { getMissionGroupByWhite, QueryUserWhiteDto } from '@/api/missions';
import { getListsignstatus, getmypoints, getQueryGjpointdesc } from '@/api/points';
import { store } from '@/app/store';
import { maySignInAgain } from '@/utils/maySignInAgain';

import type { Mine } from './Mine';

/** Takes each value as soon as it is there. */
export type Take = (news: Partial<Mine>) => void;

const STAFF = { missionGroupCode: 76 };

export async function loadRating(take: Take): Promise<void> {
  const { data } = await findOrder();
  take({ ratingDue: data?.isEvaluation === 1 });
}

export async function loadInvitation(take: Take): Promise<void> {
  const invitation = await dataOr(getUserInvitationCode(), null);
  if (invitation) take({ invitation });
}

async function loadStaffEntries(take: Take): Promise<void> {
  const care = dataOr(getMissionGroupByWhite(STAFF), null);
  const mall = dataOr(QueryUserWhiteDto(STAFF), null);
  take({ hasStaffCare: !!(await care) });
  take({ hasStaffMall: !!(await mall) });
}

async function loadBadge(take: Take): Promise<void> {
  const userNo = await store.get('userId');
  const answer = await answerOf(noticeBadgeUser({ userNo }));
  if (answer?.code === SUCCESS) take({ badge: answer.data?.url?.[0] });
}

/** What changes while the rider uses the app. The first call that fails ends it. */
export async function loadMine(take: Take): Promise<void> {
  void loadStaffEntries(take);
  void loadBadge(take);
  take({ points: (await getmypoints()).data?.balance ?? 0 });
  await loadRating(take);
  void loadInvitation(take);
  const { data: signIns } = await getListsignstatus();
  take({ maySignIn: maySignInAgain(signIns?.[0]?.signTime) });
  take({ rules: (await getQueryGjpointdesc()).data?.description ?? '' });
}

/** The crew's own entries. */
export async function loadCrew(take: Take): Promise<void> {
  take({ driver: await store.get('driverUserInfo') });
  const answer = await answerOf(getUserInfo({ id: await store.get('userId') }));
  take({ safetyOfficer: answer?.data?.safetyEmployVo });
}
