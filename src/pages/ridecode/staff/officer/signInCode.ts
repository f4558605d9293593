/*
 * Identifies the officer first, then loads one code and keeps asking for the latest sign-in. Both
 * feeds read the shared `officer`, so neither may load before `identify` has set it. Closing ends
 * the visit and both feeds.
 */
import { dataOf } from '@/api/answers';
import type { SafetySignInRecord } from '@/api/signInRecords';
import { getSafetyRecentData } from '@/api/tickets';
import type { SafetyOfficerRecord } from '@/api/userRecord';
import { codeFeed } from '@/codes/codeFeed';
import type { CodeScreen } from '@/codes/CodeScreen';
import { Latest } from '@/utils/latest';

import { findOfficer, officerCodes, type OfficerCodeView } from './officer';

export interface SignInView extends OfficerCodeView {
  safetyEmployVo?: SafetyOfficerRecord;
  /** The officer's latest sign-in. */
  safetyRecentData?: SafetySignInRecord;
}

/**
 * Starting as failed covers an officer who is never found, since `identify` then draws nothing.
 */
export const nothingYet: SignInView = { iserr: true };

const PERIOD_MS = 15_000;

/** One code of the officer's, and whether it has signed the officer in. */
export function signInCode(_: CodeScreen, draw: (change: Partial<SignInView>) => void) {
  const visit = new Latest();
  let officer: SafetyOfficerRecord | null | undefined;

  const codes = officerCodes(() => officer, draw);
  const recent = codeFeed<SafetySignInRecord>({
    // A record without a sign time counts as none, and the empty list clears the one on view.
    async load() {
      const record = await dataOf(getSafetyRecentData({ safetyId: officer?.accountSafetyNo }));
      return record?.signTime ? [record] : [];
    },
    show: (safetyRecentData) => draw({ safetyRecentData }),
  });

  async function identify(): Promise<void> {
    officer = await findOfficer();
    // The screen may have closed during the wait, and polling must not start after that.
    if (!officer || !visit.isOpen()) return;
    draw({ safetyEmployVo: officer });
    codes.load();
    recent.load();
    recent.every(PERIOD_MS);
  }

  const open = () => void identify();

  /** Tries again to identify the officer where that has failed. */
  function refresh(): void {
    // Takes the old code off the view at once, before the new one is asked for.
    codes.forget();
    if (officer) codes.load();
    else open();
  }

  function close(): void {
    visit.close();
    codes.close();
    recent.close();
  }

  return { open, close, refresh };
}
