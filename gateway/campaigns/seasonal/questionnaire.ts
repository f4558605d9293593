/*
 * Lets a rider choose one of three questionnaires and follows it from start to acceptance or
 * rejection. The start leaves a record in `papers`, and `handIn` notes the time of handing in
 * through `paperOf`. Once the review time has passed, `catchUp` completes the mission, while
 * `restate` shows the state that `stateOf` derives. The `staff` group has no missions and carries
 * a whitelist.
 */
import { medallion, scene } from '../../../scripts/pictures/campaign';
import { themes } from '../../../src/pages/campaigns/seasonal/themes';
import { kept } from '../../kept';
import { completeMission, recordsIn } from '../../missions/engine';
import type { GroupData, MissionData, Visit } from '../../missions/GroupData';
import { PRIZE, RUN, type MissionRecord } from '../../missions/Ledger';
import { pointsPrize } from '../../missions/prizeKinds';
import { Refusal } from '../../refusal';
import { wholeAddress } from '../../wholeAddress';
import { RUNNING, type Campaign } from '../Campaign';

import { emblemOf, rules } from './parts';

const theme = themes.questionnaire;

const [STARTED, REJECTED] = [-1, 99];
const REVIEW_MS = 3000;
/**
 * This questionnaire shows the rejected outcome: `catchUp` passes it over, and `stateOf` reports
 * it as rejected after the review.
 */
const NEVER_ACCEPTED = 5803;

/** When the questionnaire of a record was handed in. */
export const paperOf = kept((_: MissionRecord): { handedInAt?: number } => ({}));

/**
 * Prize ids derive from the mission id: 5801 gives 580100 for the consent and 580101 for the
 * points. Both prizes are marked as taken separately.
 */
const paper = (
  missionId: number,
  missionName: string,
  titalName: string,
  csqDesc: string,
): MissionData => ({
  ...{ missionId, missionName },
  // The rider's start, and the server's acceptance.
  times: 2,
  pictures: [wholeAddress('/pages/questionnaire/answer')],
  codeDicJs: { titalName, csqDesc, csqUrlData: `?missionId=${missionId}` },
  reachDesc: rules('每个账号限答一份问卷。', '问卷审核通过后，可在本页领取奖励。'),
  prizes: [
    {
      prizeId: missionId * 100,
      prizeType: PRIZE.consent,
      prizeName: '出行体验官资格',
      prizeNotes: '授权后，我们会通过您的手机号邀请您体验新线路',
      imgUrl: emblemOf('user-star', theme),
    },
    pointsPrize(missionId * 100 + 1, 100),
  ].map((prize) => ({ ...prize, isTakenAlone: true })),
});

/**
 * A paper that was not handed in counts from `Infinity`, so it is never reviewed. Otherwise the
 * review is over exactly 3000 ms after the hand-in.
 */
const isReviewed = (record: MissionRecord, { now }: Visit) =>
  now >= (paperOf(record).handedInAt ?? Infinity) + REVIEW_MS;

/**
 * Between hand-in and the end of the review the record's own status shows through, for the
 * rejected questionnaire as well.
 */
function stateOf(record: MissionRecord, visit: Visit): number {
  if (paperOf(record).handedInAt === undefined) return STARTED;
  return record.missionId === NEVER_ACCEPTED && isReviewed(record, visit)
    ? REJECTED
    : record.runStatus;
}

const papers: GroupData = {
  groupCode: 58,
  groupName: theme.title,
  days: RUNNING,
  listsWonOnly: true,
  missions: [
    paper(5801, '乘客满意度调查', '乘客', '说说您对候车、乘车和换乘的感受。'),
    paper(5802, '一线员工问卷', '驾驶员', '面向驾驶员和安全员，了解排班、车况和场站设施的情况。'),
    paper(NEVER_ACCEPTED, '管理岗位问卷', '管理人员', '面向调度和管理人员，了解线网优化的建议。'),
  ],
  // A record of any of the three questionnaires blocks a new start, so the choice is final. The
  // other hooks rely on this when they read just the first record.
  judge({ records }) {
    if (records.length > 0) throw new Refusal('3122', '您已选择过问卷');
  },
  catchUp(visit) {
    const [record] = recordsIn(papers, visit);
    if (!record?.missionId || record.missionId === NEVER_ACCEPTED) return;
    // The acceptance is worked out from the clock on a later visit, as no timer runs here.
    if (isReviewed(record, visit)) completeMission(papers, record.missionId, visit);
  },
  restate(status, visit) {
    // Without a record the status stays as it is. With one, every listed entry gets the derived
    // state, and the group itself is set to `toTake` whatever that state is.
    const [record] = recordsIn(papers, visit);
    if (!record) return status;
    const runStatus = stateOf(record, visit);
    const userMissionStList = status.userMissionStList?.map((entry) => ({ ...entry, runStatus }));
    return { ...status, runStatus: RUN.toTake, userMissionStList };
  },
};

const staff: GroupData = {
  groupCode: 44,
  groupName: '员工问卷名单',
  whiteList: { 13800000003: { operator: '周安', phone: '13800000003' } },
  missions: [],
};

export const questionnaire: Campaign = {
  route: 'SwwQuestionnairePage',
  theme,
  emblem: 'clipboard-text',
  groups: [staff, papers],
  remote: {
    'question/bg.png': () => scene(theme),
    'question/ydt_bg.png': () => medallion('clipboard-check', theme),
    'question/wzj_bg.png': () => medallion('mood-sad', theme, false),
  },
};
