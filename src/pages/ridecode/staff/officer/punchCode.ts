import { answerOf } from '@/api/answers';
import type { SafetyOfficerRecord } from '@/api/userRecord';
import { codeFeed } from '@/codes/codeFeed';
import type { CodeScreen } from '@/codes/CodeScreen';
import { Latest } from '@/utils/latest';

import { findOfficer, officerCodes, signInsToday, type OfficerCodeView } from './officer';

export interface PunchView extends OfficerCodeView {
  todayPunchCount: number;
}

export const nothingYet: PunchView = { todayPunchCount: 0, iserr: false };

const PERIOD_MS = 3000;

/** Renews the officer's code all the time, and counts how often it was used today. */
export function punchCode(_: CodeScreen, draw: (change: Partial<PunchView>) => void) {
  const visit = new Latest();
  let officer: SafetyOfficerRecord | null | undefined;
  let counting: Promise<number>;

  const codes = officerCodes(() => officer, draw);
  const counts = codeFeed<number>({
    load: async () => [await counting],
    show: (todayPunchCount = 0) => draw({ todayPunchCount }),
  });

  /** Ends with the answer, whatever it is. */
  async function getTodayPunchCount(): Promise<void> {
    if (!officer?.accountSafetyNo) return;
    counting = signInsToday(officer).then((records) => records.length);
    counts.load();
    await answerOf(counting);
  }

  function getQrcode(): void {
    if (officer?.accountNo) codes.load();
  }

  async function identify(): Promise<void> {
    // Not asked for again while the answer is under way.
    officer = null;
    officer = await findOfficer();
    if (!visit.isOpen()) return;
    void getTodayPunchCount();
    getQrcode();
  }

  /** Without an answer the rider is asked for again: the screen would wait for ever. */
  async function refreshPage(): Promise<void> {
    if (officer === undefined) return identify();
    await getTodayPunchCount();
    getQrcode();
  }

  async function start(): Promise<void> {
    await identify();
    if (visit.isOpen()) codes.every(PERIOD_MS, () => void refreshPage());
  }

  function close(): void {
    visit.close();
    counts.close();
    codes.close();
  }

  return { open: () => void start(), close };
}
