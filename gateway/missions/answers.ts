/*
 * Builds the answers about missions from group data and the rider's ledger records. `groupAnswer`
 * describes a group as it is for everyone, while `statusAnswer` joins it with one rider's records,
 * mission by mission through `entryAnswer`. Prizes on either path pass through `prizeAnswer`,
 * which keeps the engine's own fields out. Reading a status is not passive: the group's `start`
 * and `catchUp` hooks may run first, and what they record counts in the same answer.
 */
import dayjs from 'dayjs';

import type {
  Mission,
  MissionGroup,
  OfflineTakeCode,
  Prize,
  UserGroupStatus,
  UserMissionStatus,
} from '../../src/api/missionRecords';

import { currentRecord, groupRecord, recordsIn } from './engine';
import type { GroupData, MissionData, PrizeData, Visit } from './GroupData';
import { ledgerOf, RUN, TAKE, type MissionRecord, type WonPrize } from './Ledger';
import { isToday, periodOf, serverTime } from './period';
import { pickUpCode } from './prizes';

/** The `takeRelType` of a prize whose pick-up code is asked by its own id. */
export const BY_PRIZE = 30;

const DAYS_TO_COLLECT = 7;
const TODAY: GroupData['days'] = [0, 0];

/**
 * Text passes unchanged, so settings that are already a string do not get a second pair of quotes;
 * undefined stays undefined and the field is left without a value.
 */
const asText = (value: object | string | undefined) =>
  typeof value === 'object' ? JSON.stringify(value) : value;

/**
 * Whatever is not picked out here goes into the answer, so a new internal field of `PrizeData` has
 * to be added to this list to stay internal.
 */
export function prizeAnswer(prize: PrizeData): Prize {
  const {
    points: _points,
    stock: _stock,
    draws: _draws,
    onTake: _onTake,
    isTakenAlone: _alone,
    ...shown
  } = prize;
  return shown;
}

export function wonAnswer(won: WonPrize, record?: MissionRecord): Prize {
  const { prize, userPrizeId, takeStatus, isDrawn } = won;
  // A prize won directly is referred to by its group and mission record. A drawn one, or one given
  // without its record, is referred to by its own id, and `BY_PRIZE` tells the two kinds of id
  // apart.
  const reference =
    record && !isDrawn
      ? { takeRelType: record.groupCode, takeRelId: record.userMissionId }
      : { takeRelType: BY_PRIZE, takeRelId: userPrizeId };
  return { ...prizeAnswer(prize), userPrizeId, takeStatus, ...reference };
}

export const wonAnswers = (record?: MissionRecord): Prize[] =>
  record?.won.map((won) => wonAnswer(won, record)) ?? [];

function missionAnswer(mission: MissionData, missionGroupCode: number, now: number): Mission {
  const { missionId, missionCode, missionName, codeDicJs, reachDesc } = mission;
  // A daily mission without days of its own gets today as its cycle; any other mission without
  // days gets no cycle times at all.
  const { days = mission.repeat === 'daily' ? TODAY : undefined } = mission;
  const cycle = days && periodOf({ days }, now);
  return {
    ...{ missionId, missionCode, missionName, missionGroupCode, codeDicJs, reachDesc },
    imgUrl: asText(mission.pictures),
    customObj: asText(mission.settings),
    missionPrizes: mission.prizes?.map(prizeAnswer) ?? [],
    ...(cycle && { cycleStartTime: serverTime(cycle.start), cycleEndTime: serverTime(cycle.end) }),
  };
}

export function groupAnswer(group: GroupData, now: number): MissionGroup {
  const { groupCode, groupName, groupRoleDesc, groupPrizeDesc = '活动规则' } = group;
  const { start, end } = periodOf(group, now);
  return {
    ...{ groupCode, groupName, groupRoleDesc, groupPrizeDesc },
    imgUrl: asText(group.pictures),
    customObj: asText(group.settingsAt?.(now) ?? group.settings),
    actStartTime: serverTime(start),
    actEndTime: serverTime(end),
    nowTime: serverTime(now),
    missionList: group.missions.map((mission) => missionAnswer(mission, groupCode, now)),
    groupPrizes: group.groupPrize?.prizes.map(prizeAnswer) ?? [],
  };
}

/** The rider's entry for a mission; for the `record` given, else for the one that counts now. */
export function entryAnswer(
  group: GroupData,
  mission: MissionData,
  visit: Visit,
  given?: MissionRecord,
): UserMissionStatus {
  // A `given` record is answered for even if it no longer counts, such as yesterday's of a daily
  // mission.
  const record = given ?? currentRecord(recordsIn(group, visit), mission, visit.now);
  const own = recordsIn(group, visit).filter(({ missionId }) => missionId === mission.missionId);
  // An open record has a time too, that of its last report, but it must not appear as a finish
  // time.
  const done = record && record.runStatus !== RUN.open ? record : undefined;
  // The default progress: one report of two becomes the text {"overSize":1,"fSize":2}. A mission
  // with its own `customData` replaces it.
  const counted = { overSize: record?.reports ?? 0, fSize: mission.times ?? 1 };
  return {
    missionId: mission.missionId,
    missionGroupCode: group.groupCode,
    userMissionId: record?.userMissionId,
    runStatus: record?.runStatus ?? group.untouchedStatus?.(recordsIn(group, visit)) ?? RUN.open,
    todayDoFlag: !!done && isToday(done.time, visit.now),
    finishTime: done && serverTime(done.time),
    finishLocation: done?.finishLocation,
    customData: asText(mission.customData ? mission.customData(own, visit) : counted),
    prizeVoList: wonAnswers(record),
    ...(!given && mission.entry?.(own, visit)),
  };
}

export function statusAnswer(group: GroupData, visit: Visit): UserGroupStatus {
  // Has to come before the records are read: `recordsIn` returns a filtered copy, which would lack
  // records added later.
  group.catchUp?.(visit);
  const records = recordsIn(group, visit);
  const whole = groupRecord(records);
  const status = {
    missionGroupCode: group.groupCode,
    runStatus: whole?.runStatus ?? RUN.open,
    prizeVoList: wonAnswers(whole),
    customData: asText(group.customData?.(records, visit)),
    customResp: asText(group.customResp?.(records, visit)),
    userMissionStList: group.missions
      .map((mission) => entryAnswer(group, mission, visit))
      .filter(({ userMissionId }) => userMissionId || !group.listsWonOnly),
  };
  // `restate` gets the finished status, after missions without a record have been dropped for
  // `listsWonOnly`.
  return group.restate?.(status, visit) ?? status;
}

export function codeAnswer(won: WonPrize, { riders, now }: Visit): OfflineTakeCode {
  const { prizeId, prizeName, prizeNotes, stock } = won.prize;
  // Only copies already taken are counted. Without a stock their number also serves as the total:
  // three taken, one of them over, gives 3 and 1.
  const copies = ledgerOf(riders).copiesOf(won.prize);
  return {
    ...{ prizeId, prizeName, prizeNotes },
    takeRelTypeName: pickUpCode(won),
    takeStatus: won.takeStatus,
    findTime: serverTime(dayjs(now).add(DAYS_TO_COLLECT, 'day').endOf('day')),
    issueTotalCount: stock ?? copies.length,
    allTakeOverCount: copies.filter(({ takeStatus }) => takeStatus === TAKE.over).length,
  };
}
