import { successOf } from '@/api/answers';
import type { Mission, Prize, TakenPrizes, UserMissionStatus } from '@/api/missionRecords';
import { getUserTakePrize, takePrizeByUserMisId } from '@/api/missions';
import { sameCode, type Numeric } from '@/api/numeric';

import { PrizeType } from './codes';
import type { JustDone } from './JustDone';

type MissionKey = Pick<Mission, 'missionGroupCode' | 'missionId'>;
type RecordKey = Pick<UserMissionStatus, 'missionId' | 'userMissionId'>;

/** What a take has brought. Each way to take gives nothing where the server did not agree. */
export interface Taken {
  prizes: Prize[];
  missionGroupCode?: Numeric | null;
  userMissionId?: Numeric | null;
}

function takenOf(answer: { data?: TakenPrizes | null } | undefined): Taken | undefined {
  const { prizeVoList, missionGroupCode, userMissionId } = answer?.data ?? {};
  return answer && { prizes: prizeVoList ?? [], missionGroupCode, userMissionId };
}

/** Also gives nothing where the server has only just agreed. */
export const takeOnce = async (
  justDone: JustDone,
  { missionGroupCode, missionId }: MissionKey,
): Promise<Taken | undefined> =>
  takenOf(
    await justDone.once(`take ${missionId}`, () =>
      getUserTakePrize({ missionGroupCode, missionId }),
    ),
  );

export const takeByRecord = async (
  { missionId, userMissionId }: RecordKey,
  take = takePrizeByUserMisId,
) =>
  userMissionId == null ? undefined : takenOf(await successOf(take({ missionId, userMissionId })));

/** Campaigns then show the pick-up code in place of their prize dialog. */
export const startsWithGift = (prizes: Prize[] | null | undefined): boolean =>
  sameCode(prizes?.[0]?.prizeType, PrizeType.gift);

/** The prizes as `SignInPrizeModal` takes them. */
export const prizeTiles = (prizes: Prize[] = []) => ({
  prizeId: prizes.map(({ prizeType }) => prizeType),
  prizeNameList: prizes.map(({ prizeName }) => prizeName ?? ''),
});
