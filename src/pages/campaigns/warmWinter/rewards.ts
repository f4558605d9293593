/*
 * Turns the user's status on a mission or on the group into the button under a reward. `buttonOf`
 * holds the common ladder from locked to viewed, and the surprise and lottery buttons fill in its
 * middle steps; the collection has its own rule, as its button leads to another page. Nothing runs
 * while a button is built: the work sits in `act`, which the page calls on a press with its
 * `justDone`. An act that resolves to a dialog has it shown.
 */
import type { Mission, UserGroupStatus, UserMissionStatus } from '@/api/missionRecords';
import { RunStatus } from '@/missions/codes';
import type { JustDone } from '@/missions/JustDone';
import { openLottery } from '@/missions/prizeAddress';
import { takeOnce } from '@/missions/takePrize';

import { knownStatusOf } from '../kit/groupView';
import {
  codeOfCopy,
  codeOfRecord,
  ifAnswered,
  takePrize,
  type PrizeDialog,
  type PrizeHolder,
} from '../kit/prizeActions';

import { givesPictures } from './checkIn';

/** What stands under a reward. Without `act` it is a label. */
export interface RewardButton {
  label: string;
  /**
   * May also resolve to nothing, as when the act leaves for another page.
   */
  act?: (justDone: JustDone) => Promise<PrizeDialog | undefined | void>;
}

type Holder = UserMissionStatus | UserGroupStatus;

const LOCKED: RewardButton = { label: '待解锁' };

export const askCode = (record: PrizeHolder) => ifAnswered(codeOfRecord(record));

function buttonOf(holder: Holder | undefined, toTake: RewardButton, toPickUp: RewardButton) {
  // An unknown status becomes NaN, which isn't at least `taken` and finds nothing in the array, so
  // there is no button.
  const state = knownStatusOf(holder) ?? NaN;
  const prize = holder?.prizeVoList?.[0];
  const view: RewardButton = {
    label: '查看奖励',
    // Resolves to undefined when the record lists no prize, and so opens no dialog.
    act: async () => prize && { kind: 'reward', prize },
  };
  // The status is the index: 0 is locked, 1 gives `toTake` and 2 gives `toPickUp`. The array's
  // order must therefore follow the codes.
  return state >= RunStatus.taken ? view : [LOCKED, toTake, toPickUp][state];
}

/** The first three rewards. */
export const surpriseButton = (mission: Mission, entry: UserMissionStatus | undefined) =>
  entry &&
  buttonOf(
    entry,
    { label: '去领取', act: (justDone) => takePrize(justDone, mission, askCode) },
    { label: '去领取', act: () => askCode(entry) },
  );

/**
 * The name of the prize is held back until the mission is done.
 */
export const surpriseName = (mission: Mission, entry: UserMissionStatus | undefined) =>
  knownStatusOf(entry) === RunStatus.notDone ? '随机积分' : mission.missionPrizes?.[0]?.prizeName;

/** The lottery of a mission, or that of the group, whose address names no mission. */
export function lotteryButton(holder: Holder | undefined, missionId?: number) {
  if (!holder) return undefined;
  const prize = holder.prizeVoList?.[0];
  // The group code comes from the holder, which may be a mission's entry or the group's status;
  // for the group `missionId` stays undefined.
  const query = {
    missionGroupCode: holder.missionGroupCode,
    missionId,
    prizeId: prize?.prizeId,
  };
  return buttonOf(
    holder,
    { label: '去抽奖', act: async () => openLottery(prize, query) },
    { label: '查看奖励', act: () => ifAnswered(codeOfCopy(prize)) },
  );
}

/** Pictures that the check-in failed to take are taken on the way to the hall. */
export function collectionButton(
  mission: Mission,
  entry: UserMissionStatus | undefined,
  openHall: () => void,
): RewardButton | undefined {
  const state = knownStatusOf(entry) ?? NaN;
  if (state === RunStatus.notDone) return LOCKED;
  const act = async (justDone: JustDone) => {
    // Awaited before the hall opens, so that the pictures are there on arrival. The hall opens
    // even if the take yields nothing.
    if (state === RunStatus.toTake && givesPictures(mission)) await takeOnce(justDone, mission);
    openHall();
  };
  // From `toTake` upwards the label is the same; the status at the time of building decides
  // whether a press takes the pictures first.
  return state > RunStatus.notDone ? { label: '查看奖励', act } : undefined;
}
