import dayjs from 'dayjs';

import type { DayRecord, Mission, UserMissionStatus } from '@/api/missionRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import { missionById, settingsOf } from '@/missions/groups';
import { loadGroup, type GroupWithStatus } from '@/missions/loadGroup';
import { parseRecord } from '@/utils/parseRecord';

import { entriesOf } from '../../kit/groupView';

const GROUP = 32;

/** States without the activities that they belong to count as a failed load. */
export async function loadActivities(): Promise<GroupWithStatus | undefined> {
  const loaded = await loadGroup(GROUP);
  return loaded?.group.missionList || entriesOf(loaded?.status).length === 0 ? loaded : undefined;
}

/** One round of sign-in days, with the rider's state in it. */
export interface Activity {
  mission?: Mission;
  entry?: UserMissionStatus;
}

export const activitiesOf = ({ group, status }: GroupWithStatus): Activity[] =>
  entriesOf(status).map((entry) => ({ entry, mission: missionById(group, entry.missionId) }));

/** The one that the rider has chosen, else the first one done today, else the first. */
export function shownActivity(loaded: GroupWithStatus, chosenId?: number): Activity | undefined {
  if (!loaded.status.userMissionStList) return undefined;
  const all = activitiesOf(loaded);
  const chosen = all.find(({ entry }) => sameCode(entry?.missionId, chosenId));
  return chosen ?? all.find(({ entry }) => entry?.todayDoFlag) ?? all[0] ?? {};
}

export interface Stage {
  /** On the activity's button, and in the list of all. */
  button: string;
  word: string;
  does?: 'verify' | 'draw';
  isGrey?: boolean;
  isCompleted?: boolean;
}

const STAGES: Record<string, Stage | undefined> = {
  '-2': { button: '活动未开始', word: '未开始', isGrey: true },
  '-1': { button: '验证身份', word: '验证身份', does: 'verify' },
  0: { button: '活动进行中', word: '进行中' },
  1: { button: '去抽奖', word: '去抽奖', does: 'draw' },
  3: { button: '已完成', word: '已完成', isCompleted: true },
  99: { button: '活动未完成', word: '未完成', isGrey: true },
};

export const stageOf = ({ entry }: Activity) => STAGES[String(entry?.runStatus)];

/** Days in a row so far, days that open the lottery, and make-up sign-ins left. */
export function countsOf({ mission, entry }: Activity) {
  const { fSize } = settingsOf<{ fSize: Numeric }>(mission);
  const resp = parseRecord<{ runningDay: Numeric; amendsSize: Numeric }>(entry?.customResp);
  return {
    signed: Number(resp.runningDay) || 0,
    needed: Number(fSize ?? 1) || 0,
    makeUps: Number(resp.amendsSize) || 0,
    hasProgress: !!mission?.customObj && !!entry?.customResp,
  };
}

/** First and last day; today for one that is missing. */
export const windowOf = ({ mission }: Activity) =>
  [dayjs(mission?.cycleStartTime || undefined), dayjs(mission?.cycleEndTime || undefined)] as const;

export interface DayCell {
  kind: 'signed' | 'unsigned' | 'missed' | 'toCome';
  day: dayjs.Dayjs;
  record?: DayRecord;
}

const KINDS: Record<string, DayCell['kind'] | undefined> = {
  '': 'unsigned',
  '-1': 'missed',
  '-99': 'toCome',
};

/** A cell for each day of the window: the server's records, then the days after the last of them. */
export function dayCells(activity: Activity): DayCell[] {
  const [first, last] = windowOf(activity);
  const days = last.startOf('day').diff(first.startOf('day'), 'day') + 1;
  const records = activity.entry?.tskUserMissions ?? [];
  const dayOf = (at: number) => dayjs(records[at]?.finishTime || first.add(at, 'day'));
  const next = dayOf(records.length - 1).add(1, 'day');
  return Array.from({ length: days }).flatMap((_, at): DayCell[] => {
    const record = records[at];
    if (!record) return [{ kind: 'toCome', day: next.add(at - records.length, 'day') }];
    const kind = record.userMissionId ? 'signed' : KINDS[record.runStatus ?? ''];
    return kind ? [{ kind, day: dayOf(at), record }] : [];
  });
}
