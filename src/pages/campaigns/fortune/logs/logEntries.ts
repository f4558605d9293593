/*
 * Fetches the lists behind the fortune campaign's logs and turns single records into words for
 * their rows. Loaders built on `rowsOf` hand its result on as it comes, so an absent answer stays
 * undefined. `getRewardList` starts from the exchange list and narrows it through `rewardsOf`; the
 * remaining helpers are pure functions of one entry and share no state.
 */
import { rowsOf } from '@/api/answers';
import type { Prize, UserMissionStatus } from '@/api/missionRecords';
import { getUserMisCashLogs, userMisLightsLog, userOneMisStList } from '@/api/missions';
import { sameCode, type Numeric } from '@/api/numeric';
import { PrizeType, RunStatus, TakeStatus } from '@/missions/codes';
import { customDataOf } from '@/missions/groups';

import { runStatusOf } from '../../kit/groupView';
import { loadFriends } from '../../kit/invitations/invitations';
import { CARD_ACCOUNT, EXCHANGE, GROUP, INVITATION } from '../missionKeys';

const [RIDE, INVITE] = [260, 261];

export const fortuneTabs = [
  { title: '全部' },
  { title: '公交乘车', missionId: RIDE },
  { title: '邀请好友', missionId: INVITE },
];

export const getExchangeList = () => rowsOf(userOneMisStList(EXCHANGE));

export const getInvitationList = () => loadFriends(...INVITATION);

export const getLogList = () => rowsOf(userMisLightsLog({ missionGroupCode: GROUP.fortuneLog }));

export const getCardChanges = () => rowsOf(getUserMisCashLogs(CARD_ACCOUNT));

/** What the draws have given. */
export const rewardsOf = (records: UserMissionStatus[]): Prize[] =>
  records
    .filter((record) => runStatusOf(record) > RunStatus.toTake)
    .flatMap(({ prizeVoList }) => prizeVoList?.slice(0, 1) ?? []);

export async function getRewardList(): Promise<Prize[] | undefined> {
  const records = await getExchangeList();
  // An absent answer passes through as undefined while an empty list stays a list, so the caller
  // can tell the two apart.
  return records && rewardsOf(records);
}

export function rewardState({ prizeType, takeStatus }: Prize): 'waiting' | 'collected' | undefined {
  if (sameCode(prizeType, PrizeType.nothing)) return undefined;
  if (sameCode(takeStatus, TakeStatus.collected)) return 'collected';
  // A prize of another kind gets no label, even while its takeStatus is waiting.
  const waits = sameCode(prizeType, PrizeType.gift) && sameCode(takeStatus, TakeStatus.waiting);
  return waits ? 'waiting' : undefined;
}

export function fortuneGain(entry: Pick<UserMissionStatus, 'missionId' | 'customData'>) {
  const { title, litP } = customDataOf<{ title: string; litP: Numeric }>(entry);
  const usual = sameCode(entry.missionId, INVITE) ? '邀请好友' : '使用乘车码乘坐公交车';
  // A litP of 50 reads +50; without one the gain reads +0.
  return { text: String(title || usual), gain: `+${litP || 0}` };
}

/**
 * 5 gives +5, 0 gives 0 and -3 gives -3.
 */
export const signed = (points: Numeric): string =>
  Number(points) > 0 ? `+${points}` : `${points}`;
