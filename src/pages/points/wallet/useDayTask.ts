/*
 * Turns a tap on the day task's button into the step that the run status calls for: playing the
 * video and reporting it, or taking the prize. The status itself stays in the wallet, which loads
 * it again after a successful report, a closed prize dialog or a take without a result.
 */
import { useEffect, useRef, useState } from 'react';

import { successOf } from '@/api/answers';
import type { Prize } from '@/api/missionRecords';
import { getUserDoMissionWalletPage, takePrizeByUserMisIdWalletPage } from '@/api/missions';
import { sameCode } from '@/api/numeric';
import { RunStatus } from '@/missions/codes';
import { takeByRecord } from '@/missions/takePrize';
import { useCloseable } from '@/utils/useCloseable';

import { RewardedVideo } from './RewardedVideo';
import type { Wallet, WalletState } from './Wallet';

export const dayTaskEntry = ({ dayTaskStatus }: WalletState) =>
  dayTaskStatus?.userMissionStList?.[0];

/**
 * The status is loaded again only once the report has succeeded; otherwise the button stays at the
 * video.
 */
async function reportVideo(wallet: Wallet): Promise<void> {
  const entry = dayTaskEntry(wallet.current());
  if (!entry) return;
  const { missionGroupCode, missionId } = entry;
  if (await successOf(getUserDoMissionWalletPage({ missionGroupCode, missionId }))) {
    await wallet.loadDayTask();
  }
}

/** The day task's button: a video while it is to be done, then its prize. */
export function useDayTask(wallet: Wallet, inView: boolean) {
  const video = useCloseable(() => new RewardedVideo());
  const [prizes, setPrizes] = useState<Prize[]>();
  /** The card still shows the state from before a report or a take. */
  const isBehind = useRef(false);
  // `isWanted` is called later than the render that made it, so it reads a ref; `inView` itself
  // would be an old value by then.
  const isInView = useRef(inView);
  useEffect(() => {
    isInView.current = inView;
  });

  const catchUp = async (work: Promise<unknown>) => {
    isBehind.current = true;
    await work;
    isBehind.current = false;
  };

  const act = async () => {
    const state = wallet.current();
    const entry = dayTaskEntry(state);
    // Dropping the tap while the card is behind keeps an outdated status from starting the same
    // step twice.
    if (!entry || isBehind.current) return;
    if (sameCode(entry.runStatus, RunStatus.notDone)) {
      void video.play(state.videoPlacement ?? '', {
        isWanted: () => isInView.current,
        onReward: () => void catchUp(reportVideo(wallet)),
      });
    } else if (sameCode(entry.runStatus, RunStatus.toTake)) {
      const taken = await takeByRecord(entry, takePrizeByUserMisIdWalletPage);
      if (taken) setPrizes(taken.prizes);
      // It may have been taken all the same.
      else await wallet.loadDayTask();
    }
  };

  const closePrizes = () => {
    setPrizes(undefined);
    void catchUp(wallet.loadDayTask());
  };

  return { act, prizes, closePrizes };
}
