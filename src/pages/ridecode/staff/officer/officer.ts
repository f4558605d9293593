import dayjs from 'dayjs';

import { getUserInfo } from '@/api/account';
import { dataOf } from '@/api/dataOf';
import { dataOr } from '@/api/endpoint';
import type { SafetySignInRecord } from '@/api/signInRecords';
import { getSafetyRightData } from '@/api/tickets';
import type { SafetyOfficerRecord, UserAnswer } from '@/api/userRecord';
import { store } from '@/app/store';

import { dayOf, wholeDays } from '../wholeDays';

const ALL = 9_999_999;

/** The rider's record as a safety officer; nothing where there is none, or it could not be had. */
export async function findOfficer(): Promise<SafetyOfficerRecord | undefined> {
  const answer = getUserInfo({ id: await store.get('userId') });
  const rider = await dataOr<Partial<UserAnswer>>(answer, {});
  return rider.safetyEmployVo ?? undefined;
}

/** The officer's sign-ins since midnight. */
export async function signInsToday(officer: SafetyOfficerRecord): Promise<SafetySignInRecord[]> {
  const today = dayOf(dayjs());
  const query = { page: 1, pageSize: ALL, ...wholeDays(today, today) };
  const data = await dataOf(getSafetyRightData({ ...query, safetyId: officer.accountSafetyNo }));
  return data?.records ?? [];
}
