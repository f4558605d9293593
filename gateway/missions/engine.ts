/*
 * Runs missions on the ledger by the rules in their group's data. A rider's report enters through
 * `reportMission`, which refuses what is not allowed and takes the cost; other services call
 * `completeMission` directly and skip those checks. Both then count the report on an open record,
 * and the last one needed awards the mission's prizes and perhaps the group's. Records are only
 * added, never removed, so the current state of a mission is found by looking at its latest
 * record.
 */
import { Refusal } from '../refusal';

import type { GroupData, MissionData, PrizeData, Visit } from './GroupData';
import { ledgerOf, RUN, type MissionRecord } from './Ledger';
import { isToday, periodOf } from './period';
import { changePoints } from './pointsAccount';

/** The rider's records of a group, the oldest first. */
export function recordsIn(group: GroupData, visit: Visit): MissionRecord[] {
  const ledger = ledgerOf(visit.riders);
  // `meets` notes the rider before `start` runs, so `start` may itself complete missions, which
  // comes back here, without starting again.
  if (ledger.meets(visit.rider, group)) group.start?.(visit);
  return ledger.recordsOf(visit.rider, group.groupCode);
}

export function missionIn({ missions }: GroupData, id: unknown): MissionData {
  // Compared as text, because a request may carry the id as '1' where the data has 1.
  const mission = missions.find(({ missionId }) => String(missionId) === String(id));
  if (!mission) throw new Refusal('3104', '任务不存在');
  return mission;
}

/** The record that stands for a mission now: yesterday's does not, where it starts anew each day. */
export function currentRecord(records: MissionRecord[], mission: MissionData, now: number) {
  const last = records.findLast(({ missionId }) => missionId === mission.missionId);
  // The time is that of the last report. A daily mission left half done yesterday therefore has no
  // current record today, and its count begins again at zero.
  return last && (mission.repeat !== 'daily' || isToday(last.time, now)) ? last : undefined;
}

export const groupRecord = (records: MissionRecord[]) =>
  records.find(({ missionId }) => missionId === undefined);

function finish(record: MissionRecord, prizes: PrizeData[], { rider, riders }: Visit): void {
  record.runStatus = RUN.toTake;
  // Winning only makes the rider's copies; they are not yet issued, so the stock is untouched
  // until they are taken.
  record.won = prizes.map((prize) => ledgerOf(riders).award(rider, prize));
}

function awardGroupPrize(group: GroupData, visit: Visit): void {
  const { groupPrize, groupCode } = group;
  const records = recordsIn(group, visit);
  // The group's record doubles as the mark that its prize has been won, so a rider wins it once.
  if (!groupPrize || groupRecord(records)) return;
  const done = records.filter(({ runStatus }) => runStatus > RUN.open);
  // Counts different missions, not records: a daily mission done on two days is still one towards
  // `after`.
  if (new Set(done.map(({ missionId }) => missionId)).size < groupPrize.after) return;
  const record = ledgerOf(visit.riders).open({ rider: visit.rider, groupCode, time: visit.now });
  finish(record, groupPrize.prizes, visit);
}

/** The record that the next report goes to; none where the mission has been done often enough. */
function openRecord(group: GroupData, mission: MissionData, visit: Visit) {
  const current = currentRecord(recordsIn(group, visit), mission, visit.now);
  if (current?.runStatus === RUN.open) return current;
  // A finished record blocks further reports unless the mission is free to repeat. For a daily one
  // it does so only today, since yesterday's is not current.
  if (current && mission.repeat !== 'free') return undefined;
  const { rider, riders, now: time } = visit;
  const key = { rider, groupCode: group.groupCode, missionId: mission.missionId, time };
  return ledgerOf(riders).open(key);
}

/** For other services: counts one report without asking for evidence. One too many does nothing. */
export function completeMission(
  group: GroupData,
  missionId: number,
  visit: Visit,
  finishLocation = '',
): MissionRecord | undefined {
  const mission = missionIn(group, missionId);
  const record = openRecord(group, mission, visit);
  if (!record) return undefined;
  // The time moves with every report, which keeps a daily record current on the day it was last
  // worked on.
  Object.assign(record, { reports: record.reports + 1, time: visit.now, finishLocation });
  if (record.reports < (mission.times ?? 1)) return record;
  finish(record, mission.prizes ?? [], visit);
  group.onDone?.(record, visit);
  // Comes after `finish`, since the group's prize counts only records that are no longer open.
  awardGroupPrize(group, visit);
  return record;
}

export const mayTakePart = ({ whiteList }: GroupData, { rider }: Visit): boolean =>
  !whiteList || rider.phone in whiteList;

/** A rider says that a mission is done. */
export function reportMission(group: GroupData, id: unknown, visit: Visit, evidence?: unknown) {
  const mission = missionIn(group, id);
  const records = recordsIn(group, visit);
  const current = currentRecord(records, mission, visit.now);
  if (!periodOf(group, visit.now).isRunning) throw new Refusal('3105', '不在活动时间内');
  if (!mayTakePart(group, visit)) throw new Refusal('3106', '您不在本次活动的名单中');
  // The same condition under which `openRecord` yields nothing. Refusing here, before any points
  // are charged, is also what the non-null assertion at the end relies on.
  if (current && current.runStatus !== RUN.open && mission.repeat !== 'free') {
    throw new Refusal('3107', mission.repeat === 'daily' ? '今日任务已完成' : '任务已完成');
  }
  group.judge?.({ mission, finishLocation: evidence, records }, visit);
  // Charged after the other refusals and before the report is counted, so a rider with too few
  // points is refused without a report being added.
  changePoints(visit, -(mission.cost ?? 0), mission.missionName ?? '积分兑换');
  const finishLocation = typeof evidence === 'object' ? JSON.stringify(evidence) : evidence;
  return completeMission(group, mission.missionId, visit, String(finishLocation ?? ''))!;
}
