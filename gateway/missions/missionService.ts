/*
 * Maps the paths of the mission endpoints to handlers that list groups, tell a rider's progress,
 * report missions as done, and take or draw prizes. A handler finds the group, record or prize
 * that the request names, leaves changes of state to reportMission, takePrizes and drawChance, and
 * passes the result through one of the answer functions. All riders share one ledger, so the
 * lookups by id in this module compare the rider as well.
 */
import { Refusal } from '../refusal';
import type { Call, Service } from '../service';

import {
  BY_PRIZE,
  codeAnswer,
  entryAnswer,
  groupAnswer,
  prizeAnswer,
  statusAnswer,
  wonAnswer,
  wonAnswers,
} from './answers';
import { currentRecord, groupRecord, missionIn, recordsIn, reportMission } from './engine';
import type { GroupData, PrizeData } from './GroupData';
import { findGroup, groups } from './groups';
import { ledgerOf, PRIZE, RUN, TAKE, type MissionRecord, type WonPrize } from './Ledger';
import { periodOf, serverTime } from './period';
import { drawChance, takePrizes } from './prizes';

/**
 * For reporting a mission and taking its prize, where a missing group must be an error. The
 * endpoints wrapped in aboutGroup answer undefined instead.
 */
function groupOf({ data }: Call): GroupData {
  const group = findGroup(data.missionGroupCode);
  if (!group) throw new Refusal('3103', '活动不存在');
  return group;
}

/** An endpoint that answers no data about a group that does not exist. */
const aboutGroup = (answer: (group: GroupData, call: Call) => unknown) => (call: Call) => {
  // The group may be named by either field; missionGroupCode wins if both are given.
  const group = findGroup(call.data.missionGroupCode ?? call.data.groupCode);
  return group && answer(group, call);
};

/**
 * Another rider's id finds nothing, just like an unknown one. Number accepts ids sent as strings,
 * and an absent id becomes NaN, which equals no id. Reading rider from the call refuses anyone who
 * is not logged in, since openCall makes it a getter that throws.
 */
const recordById = ({ rider, riders }: Call, id: unknown) =>
  ledgerOf(riders).records.find((one) => one.rider === rider && one.userMissionId === Number(id));

const wonById = ({ rider, riders }: Call, id: unknown) =>
  ledgerOf(riders).won.find((one) => one.rider === rider && one.userPrizeId === Number(id));

/**
 * Turns a failed lookup into refusal 3114, so callers can go on with a prize that exists.
 */
function found(won: WonPrize | undefined): WonPrize {
  if (!won) throw new Refusal('3114', '奖品不存在');
  return won;
}

const wonOf = (call: Call) => found(wonById(call, call.data.userPrizeId));

const outcome = (record: MissionRecord) => ({
  missionGroupCode: record.groupCode,
  userMissionId: record.userMissionId,
  prizeVoList: wonAnswers(record),
});

/**
 * The call itself serves as the engine's visit, as it carries the rider, the riders and the time.
 */
const report = (call: Call) =>
  reportMission(groupOf(call), call.data.missionId, call, call.data.finishLocation);

/** Without a mission it is the group's own prize. */
function takeByMission(call: Call) {
  const group = groupOf(call);
  const records = recordsIn(group, call);
  const { missionId } = call.data;
  // takePrizes accepts a missing record and refuses it as not completed, so neither branch needs a
  // check here.
  const record = missionId
    ? currentRecord(records, missionIn(group, missionId), call.now)
    : groupRecord(records);
  return outcome(takePrizes(record, call));
}

/** Asking for the code of a gift that has not been taken yet takes it. */
function codeByReference(call: Call) {
  const { takeRelType, takeRelId } = call.data;
  // takeRelId is the id of a won prize in this case, but that of a mission record in the lines
  // below.
  if (Number(takeRelType) === BY_PRIZE) return codeAnswer(found(wonById(call, takeRelId)), call);
  const record = recordById(call, takeRelId);
  // Only a record still to be taken is changed, so asking again issues nothing twice. If the stock
  // has run out, takePrizes throws and no code is answered.
  if (record?.runStatus === RUN.toTake) takePrizes(record, call);
  // The code is for the record's first prize; without a record or a prize, found refuses.
  return codeAnswer(found(record?.won[0]), call);
}

/** A chance stays one after its draw: what came of it is in its detail. */
const asAwarded = (won: WonPrize) => ({
  ...wonAnswer(won),
  ...(won.isDrawn && { prizeType: PRIZE.chance, takeStatus: TAKE.over }),
});

/**
 * Lists the prizes of a lottery right after its chance, one level deep, so that describePrize
 * finds 3411 as well as the chance 3410 that leads to it.
 */
const withDraws = (prize: PrizeData): PrizeData[] => [prize, ...(prize.draws ?? [])];

function describePrize({ data }: Call) {
  // Groups without a prize of their own add undefined to this list, which the optional chaining in
  // the next step turns into no prizes.
  const prize = groups
    .flatMap(({ missions, groupPrize }) => [...missions, groupPrize])
    .flatMap((holder) => holder?.prizes ?? [])
    .flatMap(withDraws)
    .find(({ prizeId }) => prizeId === Number(data.prizeId));
  return prize && prizeAnswer(prize);
}

function recordsOfMission(group: GroupData, call: Call) {
  const mission = missionIn(group, call.data.missionId);
  // Gives one entry for each record of the mission, and an empty list if there is none.
  return recordsIn(group, call)
    .filter(({ missionId }) => missionId === mission.missionId)
    .map((record) => entryAnswer(group, mission, call, record));
}

function lightsLog(group: GroupData, call: Call) {
  // A record without a mission id belongs to the group's own prize and has no mission to look up
  // below; open records are not finished. Both are left out.
  return recordsIn(group, call)
    .filter(({ missionId, runStatus }) => missionId !== undefined && runStatus !== RUN.open)
    .map(({ missionId, userMissionId, time }) => {
      const { missionName: title, settings } = missionIn(group, missionId);
      // Goes out as a JSON string. A title in the settings replaces the mission's name, because
      // the spread comes after it.
      const customData = JSON.stringify({ title, ...settings });
      return { missionId, userMissionId, finishTime: serverTime(time), customData };
    })
    .reverse();
}

/** The phone's owner took a bus an hour ago; nobody else has. */
function rides({ rider, riders, now }: Call) {
  const ride = `12路,${serverTime(now - 3_600_000)}`;
  return rider === riders.owner ? { consDetail: ride, consDetailAll: ride } : {};
}

/** The home tab asks before anyone has logged in, too. */
const whiteEntry = ({ whiteList }: GroupData, call: Call) =>
  call.headers.authtoken ? whiteList?.[call.rider.phone] : undefined;

export const missionService: Service = {
  '/market/getMissionGroup': aboutGroup((group, { now }) => groupAnswer(group, now)),
  '/market/QueryUserWhiteDto': aboutGroup(whiteEntry),
  '/market/getMissionGroupByWhite': aboutGroup((group, call) => {
    // A rider who is not on the white list, or a caller without a token, gets no group at all.
    const white = whiteEntry(group, call);
    return white && { ...groupAnswer(group, call.now), white };
  }),
  '/market/misHomeShowList': ({ now }) =>
    groups
      .filter((group) => group.onHomeList && periodOf(group, now).isRunning)
      .map((group) => groupAnswer(group, now)),
  '/market/hisMissionGps': ({ now }) =>
    groups
      .filter((group) => periodOf(group, now).end.isBefore(now))
      .map((group) => groupAnswer(group, now)),

  '/market/userGpMissionStatus': aboutGroup(statusAnswer),
  '/market/userOneMisStList': aboutGroup(recordsOfMission),
  '/market/userMisLightsLog': aboutGroup(lightsLog),
  '/market/queryConsumerDetail': rides,
  '/market/userDoMission': (call) => outcome(report(call)),
  '/market/userGpDoMission': (call) => {
    // Reporting has to come first, so that the entry built next already reflects it.
    const record = report(call);
    return entryAnswer(groupOf(call), missionIn(groupOf(call), record.missionId), call);
  },

  '/market/userTakePrize': takeByMission,
  '/market/takePrizeByUserMisId': (call) =>
    outcome(takePrizes(recordById(call, call.data.userMissionId), call, call.data.takePrizeId)),
  '/market/takeRafflePrize': (call) => wonAnswer(drawChance(wonOf(call), call)),
  '/market/userPrizeQuery': (call) => asAwarded(wonOf(call)),
  '/market/userPrizeTrueDetail': (call) => wonAnswer(wonOf(call)),
  '/market/getShowPrizeVo': describePrize,
  '/market/getOfflineTakeCode': codeByReference,
  '/market/getOfflineTakeCodeById': (call) => codeAnswer(wonOf(call), call),
};
