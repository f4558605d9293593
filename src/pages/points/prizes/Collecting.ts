/*
 * Loads the prizes won for points, names their badges and carries out their collection. A tap
 * leads to collect, which shows a pick-up code, opens the lottery or takes the prize at once,
 * depending on the entry. What the page must show goes into the observed state, and the list is
 * loaded again through the reload function handed to the constructor.
 */
import { changeOf, listIn, successOf } from '@/api/answers';
import type { OfflineTakeCode, Prize, UserMissionStatus } from '@/api/missionRecords';
import { getShowPrizeVo, takePrizeByUserMisId } from '@/api/missions';
import { sameCode } from '@/api/numeric';
import { toastUtil } from '@/components/overlay/toast';
import { PrizeType, RunStatus } from '@/missions/codes';
import { loadStatus } from '@/missions/loadGroup';
import { loadPickUpCode, pickUpReference } from '@/missions/pickUp';
import { openLottery } from '@/missions/prizeAddress';
import { Latest } from '@/utils/latest';
import { Observed } from '@/utils/Observed';

const POINTS_PRIZES = 33;

interface State {
  /** What has just been taken, while its dialog shows. */
  taken?: Prize[];
  /**
   * Set in one go once both parts are there, so the dialog never opens with a code but no answer
   * about its rules.
   */
  pickUp?: { code: OfflineTakeCode; rules: string };
}

/** What an entry's badge says; nothing where it has none. */
export function badgeOf({ runStatus, prizeVoList }: UserMissionStatus) {
  const stands = (...codes: number[]) => codes.some((code) => sameCode(code, runStatus));
  // Comes before the status checks: an entry whose first prize is of this type has no badge even
  // when its status is toTake.
  if (sameCode(prizeVoList?.[0]?.prizeType, PrizeType.nothing)) return undefined;
  if (stands(RunStatus.toTake, RunStatus.toPickUp)) return '去领取';
  if (stands(RunStatus.taken)) return '已领取';
  return stands(RunStatus.noneLeft) ? '已领完' : undefined;
}

/** The prizes that the rider has won for points. */
export async function loadPrizes(): Promise<UserMissionStatus[] | undefined> {
  const status = await loadStatus(POINTS_PRIZES);
  // Without a status the result is undefined and not an empty list, so the two can be told apart.
  return status && listIn(status.userMissionStList);
}

/** The ways to collect a prize. */
export class Collecting extends Observed<State> {
  /**
   * Tells whether a code that was asked for is still wanted. Its open state also tells take
   * whether the page is still there.
   */
  private readonly codes = new Latest();

  constructor(private readonly reload: () => Promise<unknown>) {
    super({});
  }

  /**
   * The status is looked at before the prize type, so an entry to be picked up shows its code
   * whatever its prize is. Cancelling first keeps a code still loading for an earlier tap from
   * opening over this one.
   */
  async collect(entry: UserMissionStatus): Promise<void> {
    const { missionId, missionGroupCode: groupCode, userMissionId } = entry;
    const prize = entry.prizeVoList?.[0];
    this.codes.cancel();
    if (sameCode(entry.runStatus, RunStatus.toPickUp)) return this.showCode(entry);
    if (!sameCode(prize?.prizeType, PrizeType.lottery)) return this.take(entry);
    openLottery(prize, { missionId, groupCode, userMissionId });
  }

  closeTaken = (): void => this.set({ taken: undefined });

  closePickUp = (): void => {
    this.set({ pickUp: undefined });
    void this.reload();
  };

  close(): void {
    this.codes.close();
  }

  /**
   * A refusal ends silently here, and an untold outcome shows its reason; neither loads the list.
   * A prize that was made fills the dialog first and then loads the list.
   */
  private async take({ missionId, userMissionId }: UserMissionStatus): Promise<void> {
    if (userMissionId == null) return;
    const taking = changeOf(takePrizeByUserMisId({ userMissionId, missionId }));
    const { state, answer } = await taking;
    if (!this.codes.isOpen() || state === 'refused') return;
    if (state === 'untold') return toastUtil.reason(answer);
    if (state === 'made') this.set({ taken: listIn(answer?.data?.prizeVoList) });
    // Without an answer it may have been taken: the list knows.
    await this.reload();
  }

  /**
   * Two requests follow each other, and isCurrent is asked after each, since another tap or
   * leaving may come during either. If the second fails, no dialog opens although the code has
   * come.
   */
  private async showCode(entry: UserMissionStatus): Promise<void> {
    const isCurrent = this.codes.begin();
    const code = await loadPickUpCode(pickUpReference(entry));
    if (!code || !isCurrent()) return;
    const described = await successOf(getShowPrizeVo({ prizeId: code.prizeId ?? '' }));
    if (described && isCurrent())
      this.set({ pickUp: { code, rules: described.data?.prizeRoleDesc ?? '' } });
  }
}
