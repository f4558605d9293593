import dayjs from 'dayjs';

import { getUserInfo } from '@/api/account';
import { dataOf, wasRefused } from '@/api/answers';
import type { SafetySignInRecord } from '@/api/signInRecords';
import { getSafetyCardQrcode, getSafetyRightData } from '@/api/tickets';
import type { SafetyOfficerRecord } from '@/api/userRecord';
import { store } from '@/app/store';
import { codeFeed } from '@/codes/codeFeed';

import { dayOf, wholeDays } from '../signTimes';

const ALL = 9_999_999;

/** The rider's record as a safety officer; null where there is none, nothing without an answer. */
export async function findOfficer(): Promise<SafetyOfficerRecord | null | undefined> {
  try {
    const rider = await dataOf(getUserInfo({ id: await store.get('userId') }));
    return rider?.safetyEmployVo ?? null;
  } catch (failure) {
    return wasRefused(failure) ? null : undefined;
  }
}

/** The officer's sign-ins since midnight. */
export async function signInsToday(officer: SafetyOfficerRecord): Promise<SafetySignInRecord[]> {
  const today = dayOf(dayjs());
  const query = { page: 1, pageSize: ALL, ...wholeDays(today, today) };
  const data = await dataOf(getSafetyRightData({ ...query, safetyId: officer.accountSafetyNo }));
  return data?.records ?? [];
}

export interface OfficerCodeView {
  qrCode?: string;
  /** The last request for a code failed. */
  iserr: boolean;
}

/** The codes of the officer's card. Unlike a ride's, one on view goes when the next fails. */
export const officerCodes = (
  officer: () => SafetyOfficerRecord | null | undefined,
  draw: (change: Partial<OfficerCodeView>) => void,
) =>
  codeFeed<string>({
    async load() {
      const userNo = await store.get('userId');
      const code = await dataOf(getSafetyCardQrcode({ cardNo: officer()?.accountNo, userNo }));
      return [code?.qrcode ?? ''];
    },
    show: (qrCode) => draw({ qrCode }),
    loaded: () => draw({ iserr: false }),
    failed: () => draw({ qrCode: undefined, iserr: true }),
  });
