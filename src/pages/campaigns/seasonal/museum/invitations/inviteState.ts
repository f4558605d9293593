/*
 * Turns a user's mission record into what the invitation panel shows: two counts, and a button, a
 * notice or neither.
 */
import type { UserMissionStatus } from '@/api/missionRecords';
import { sameCode, type Numeric } from '@/api/numeric';
import { customDataOf } from '@/missions/groups';

export interface InviteState {
  /** Friends counted towards the next reward; none where no progress shows. */
  friends?: number;
  rewards: number;
  button?: 'invite' | 'write' | 'view';
  /** The lines of a notice in the button's place. */
  notice?: string[];
}

const FAREWELL = '欢迎下次参与哦~';
/**
 * Keyed by overFlag; a flag without an entry gives an empty notice.
 */
const NOTICES: Record<string, string[] | undefined> = {
  2: ['您已经达到领奖上线啦', FAREWELL],
  3: ['库存中的奖励已经没有啦', FAREWELL],
};

export function inviteState(
  status?: Pick<UserMissionStatus, 'runStatus' | 'customData'>,
): InviteState {
  // Without custom data the run status isn't looked at.
  if (!status?.customData) return { friends: 0, rewards: 0, button: 'invite' };
  const { overFlag, toFinSize, finishSize } =
    customDataOf<Record<'overFlag' | 'toFinSize' | 'finishSize', Numeric>>(status);
  const runs = sameCode(overFlag, 1);
  const counts = {
    friends: runs ? Number(toFinSize) || 0 : undefined,
    rewards: Number(finishSize) || 0,
  };
  if (sameCode(status.runStatus, 0)) return { ...counts, button: 'write' };
  if (sameCode(status.runStatus, 1)) return { ...counts, button: 'view' };
  if (!sameCode(status.runStatus, -1)) return counts;
  // Reached at run status -1 alone. With overFlag 1, toFinSize 2 and finishSize 1, it gives
  // friends 2, rewards 1 and the invite button.
  return runs
    ? { ...counts, button: 'invite' }
    : { ...counts, notice: NOTICES[String(overFlag)] ?? [] };
}
