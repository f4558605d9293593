import { answerOf, dataOf, dataOr, listIn } from '@/api/answers';
import { getLineInfoByIds, querySafetyLineTransfer } from '@/api/lineData';
import type { BusInfo } from '@/api/lineRecords';
import type { SafetySignInRecord } from '@/api/signInRecords';
import type { SafetyTransfer } from '@/api/tripRecords';
import type { SafetyOfficerRecord } from '@/api/userRecord';
import { store } from '@/app/store';
import { codeFeed } from '@/codes/codeFeed';
import type { CodeScreen } from '@/codes/CodeScreen';
import { Latest } from '@/utils/latest';

import { findOfficer, signInsToday } from '../officer/officer';

import { findStart } from './findStart';
import { firstRide, laterRides, stopOf, type Ride, type DayStart } from './officerRoute';

export interface OfficerDayView {
  safetyEmployVo?: SafetyOfficerRecord;
  /** Today's sign-ins; missing until they are known. */
  safetyRightData?: SafetySignInRecord[];
  /** Nothing until the server has told it. */
  plan?: SafetyTransfer[];
  /** Whether a question for the plan has failed. */
  hasFailed?: boolean;
  start?: DayStart;
  /** The next one at each stop; nothing until they were asked for. */
  vehicles?: Record<string, BusInfo | undefined>;
}

export const nothingYet: OfficerDayView = {};

const PERIOD_MS = 30_000;

/** Follows a safety officer's day: the planned lines, their next vehicles, and what is done. */
export function officerDay(_: CodeScreen, draw: (change: Partial<OfficerDayView>) => void) {
  const officers = new Latest();
  const rounds = new Latest();
  let { start, vehicles }: Pick<OfficerDayView, 'start' | 'vehicles'> = {};

  const plans = codeFeed<SafetyTransfer[]>({
    load: async () => [listIn(await dataOf(querySafetyLineTransfer()))],
    show: (plan = []) => follow(plan),
    failed: () => draw({ hasFailed: true }),
  });

  function follow(plan: SafetyTransfer[]): void {
    const isCurrent = rounds.begin();
    const [first] = plan;
    if (start?.lineUuid !== first?.lineUuid) start = undefined;
    draw({ plan, start });
    if (!first) return;
    void watch(laterRides(plan), isCurrent);
    void begin(first, isCurrent);
  }

  /** Finds the way to the first line, and that line's next vehicle. */
  async function begin(entry: SafetyTransfer, isCurrent: () => boolean): Promise<void> {
    if (!entry.lineUuid) return;
    const here = await store.get('myCoords');
    const found = here ? await findStart(entry, here) : undefined;
    if (!isCurrent()) return;
    if (found) {
      start = { ...start, ...found };
      draw({ start });
    }
    await watch([firstRide(entry, start)], isCurrent);
  }

  /** Those that could not be asked for stay as they were. */
  async function watch(rides: Ride[], isCurrent: () => boolean): Promise<void> {
    const lineStatIds = rides.map(stopOf).join(';');
    const answer = lineStatIds ? await dataOr(getLineInfoByIds({ lineStatIds }), null) : null;
    if (!isCurrent()) return;
    const next = rides.map((ride) => [stopOf(ride), answer?.[stopOf(ride)]?.busListBefore?.[0]]);
    vehicles = { ...vehicles, ...(answer && Object.fromEntries(next)) };
    draw({ vehicles });
  }

  async function loadOfficer(): Promise<void> {
    const isCurrent = officers.begin();
    const safetyEmployVo = await findOfficer();
    if (!safetyEmployVo || !isCurrent()) return;
    draw({ safetyEmployVo });
    const safetyRightData = await answerOf(signInsToday(safetyEmployVo));
    if (safetyRightData && isCurrent()) draw({ safetyRightData });
  }

  function load(): void {
    void loadOfficer();
    plans.load();
  }

  function open(): void {
    load();
    plans.every(PERIOD_MS);
  }

  function close(): void {
    officers.close();
    rounds.close();
    plans.close();
  }

  return { open, close, comeBack: load, refresh: plans.load };
}
