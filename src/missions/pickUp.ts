import { dataOr } from '@/api/answers';
import type { OfflineTakeCode, Prize, UserMissionStatus } from '@/api/missionRecords';
import { getOfflineTakeCode } from '@/api/missions';
import { sameCode, type Numeric } from '@/api/numeric';
import { accSub } from '@/utils/money';

import { TakeStatus } from './codes';

/** What a pick-up code is asked by. */
export interface PickUpReference {
  takeRelType: Numeric;
  takeRelId: Numeric;
}

/** A prize of this `takeRelType` has a code of its own, whichever mission it came from. */
const OWN_CODE = 30;

export const hasOwnCode = (prize: Prize | undefined): boolean =>
  sameCode(prize?.takeRelType, OWN_CODE);

const referenceOf = (takeRelType?: Numeric | null, takeRelId?: Numeric | null) =>
  takeRelType == null || takeRelId == null ? undefined : { takeRelType, takeRelId };

export const prizeReference = (prize: Prize | undefined): PickUpReference | undefined =>
  referenceOf(prize?.takeRelType, prize?.takeRelId);

export const recordReference = (
  entry: Pick<UserMissionStatus, 'missionGroupCode' | 'userMissionId'> | undefined,
): PickUpReference | undefined => referenceOf(entry?.missionGroupCode, entry?.userMissionId);

export function pickUpReference(entry: UserMissionStatus): PickUpReference | undefined {
  const prize = entry.prizeVoList?.[0];
  return hasOwnCode(prize) ? prizeReference(prize) : recordReference(entry);
}

/** Without a reference nothing is asked. */
export const loadPickUpCode = async (reference: PickUpReference | undefined) =>
  reference && dataOr<OfflineTakeCode | undefined>(getOfflineTakeCode(reference), undefined);

const TRY_AGAIN = '请重试 ';

/** Why there is no code to show; nothing where there is one. */
export function pickUpNotice(code: OfflineTakeCode): string | undefined {
  if (sameCode(code.takeStatus, TakeStatus.waiting)) return noticeOfText(code);
  if (sameCode(code.takeStatus, TakeStatus.collected)) return '奖品已领取';
  return sameCode(code.takeStatus, TakeStatus.noneLeft) ? '奖品已发完' : TRY_AGAIN;
}

/** For campaigns that show a code whatever has become of its gift: only one without a text can't be drawn. */
export const noticeOfText = ({ takeRelTypeName }: OfflineTakeCode) =>
  takeRelTypeName ? undefined : TRY_AGAIN;

export const giftsLeft = ({ issueTotalCount, allTakeOverCount }: OfflineTakeCode): string =>
  accSub(Number(issueTotalCount) || 0, Number(allTakeOverCount) || 0);
