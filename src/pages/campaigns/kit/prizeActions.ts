import { successOf } from '@/api/answers';
import type {
  Mission,
  OfflineTakeCode,
  Prize,
  UserGroupStatus,
  UserMissionStatus,
} from '@/api/missionRecords';
import { getOfflineTakeCode, getOfflineTakeCodeById, getUserDoMission } from '@/api/missions';
import { RunStatus } from '@/missions/codes';
import { entryOf } from '@/missions/groups';
import type { JustDone } from '@/missions/JustDone';
import { prizeReference, recordReference, type PickUpReference } from '@/missions/pickUp';
import { startsWithGift, takeOnce, type Taken } from '@/missions/takePrize';

import { runStatusOf } from './groupView';

// Each action gives the dialog that follows it, and nothing where the server did not agree.

export type LitUpDialog = { kind: 'litUp'; mission: Mission };
export type RewardDialog = { kind: 'reward'; prize: Prize };
export type CodeDialog = { kind: 'code'; code: OfflineTakeCode };
export type PrizeDialog = LitUpDialog | RewardDialog | CodeDialog;

/** A mission, or the rider's entry for it. */
export type PrizeHolder = Pick<
  UserMissionStatus,
  'missionGroupCode' | 'missionId' | 'userMissionId'
>;

export const NO_CODE: OfflineTakeCode = { takeRelTypeName: '' };

/** Nothing where the server did not agree, or has only just done so. */
export const reportOnce = (justDone: JustDone, body: Parameters<typeof getUserDoMission>[0]) =>
  justDone.once(`report ${body.missionId}`, () => getUserDoMission(body));

/** A `finishLocation` that is undefined is not sent. */
export async function reportMission(
  justDone: JustDone,
  mission: Mission,
  finishLocation?: unknown,
  missionGroupCode = mission.missionGroupCode,
): Promise<LitUpDialog | undefined> {
  const { missionId } = mission;
  const answer = await reportOnce(justDone, { missionGroupCode, missionId, finishLocation });
  return answer && { kind: 'litUp', mission };
}

async function codeDialog(call: ReturnType<typeof getOfflineTakeCode>) {
  const answer = await successOf(call);
  return answer && ({ kind: 'code', code: answer.data || NO_CODE } satisfies CodeDialog);
}

const codeBy = async (reference: PickUpReference | undefined): Promise<CodeDialog | undefined> =>
  reference && codeDialog(getOfflineTakeCode(reference));

/** The pick-up code by the group and the `userMissionId` of an entry. */
export const codeOfRecord = (record: PrizeHolder) => codeBy(recordReference(record));

/** The pick-up code by a won prize's own `takeRelType` and `takeRelId`. */
export const codeOfPrize = (prize: Prize | undefined) => codeBy(prizeReference(prize));

/** The pick-up code by a won prize's `userPrizeId`. */
export const codeOfCopy = async (prize: Prize | undefined): Promise<CodeDialog | undefined> =>
  prize?.userPrizeId == null
    ? undefined
    : codeDialog(getOfflineTakeCodeById({ userPrizeId: prize.userPrizeId }));

/** For campaigns that open no dialog on an answer without data. */
export async function ifAnswered(asking: Promise<CodeDialog | undefined>) {
  const dialog = await asking;
  return dialog?.code === NO_CODE ? undefined : dialog;
}

type AskCode = (record: PrizeHolder, prize?: Prize) => Promise<CodeDialog | undefined>;

/**
 * A gift leads to the pick-up code of the record that the answer names, any other prize to its
 * dialog. Where only the code failed, the next tap asks for that alone.
 */
export async function takePrize(
  justDone: JustDone,
  holder: PrizeHolder,
  askCode: AskCode = codeOfRecord,
): Promise<RewardDialog | CodeDialog | undefined> {
  const show = async ({ prizes, ...record }: Taken) => {
    const [prize] = prizes;
    if (!prize) return {};
    if (!startsWithGift(prizes)) return { dialog: { kind: 'reward' as const, prize } };
    const missionGroupCode = record.missionGroupCode ?? holder.missionGroupCode;
    const userMissionId = record.userMissionId ?? holder.userMissionId;
    const dialog = await askCode({ ...holder, missionGroupCode, userMissionId }, prize);
    return dialog && { dialog };
  };
  const deed = `take ${holder.missionId}` as const;
  return (await justDone.inSteps(deed, () => takeOnce(justDone, holder), show))?.dialog;
}

/** What "去领取" does for an entry: takes its prize, or shows the code of the gift that waits. */
export async function claimPrize(
  justDone: JustDone,
  entry: UserMissionStatus,
  askCode: AskCode = codeOfRecord,
) {
  const state = runStatusOf(entry);
  if (state === RunStatus.toTake) return takePrize(justDone, entry, askCode);
  return state === RunStatus.toPickUp ? askCode(entry, entry.prizeVoList?.[0]) : undefined;
}

/**
 * For the dialog of a place that was just lit. An earlier tap may have taken its prize though the answer
 * was lost: once `status` says so, the prize is shown, and not taken again.
 */
export async function takeLitPrize(
  justDone: JustDone,
  mission: Mission,
  status: UserGroupStatus,
  askCode: AskCode = codeOfRecord,
) {
  const entry = entryOf(status, mission.missionId);
  const state = runStatusOf(entry);
  if (entry && state === RunStatus.toPickUp) return claimPrize(justDone, entry, askCode);
  const won = state === RunStatus.taken ? entry?.prizeVoList?.[0] : undefined;
  return won
    ? ({ kind: 'reward', prize: won } satisfies RewardDialog)
    : takePrize(justDone, mission, askCode);
}
