import { startsWithGift, takeByMission } from '@/pages/points/missions/takePrize';

import {
  codeOfPrize,
  type CodeDialog,
  type PrizeHolder,
  type RewardDialog,
} from '../../kit/prizeActions';
import { useExchanges } from '../../kit/useExchanges';

import { useJustDone } from './useJustDone';

type Outcome = RewardDialog | CodeDialog | undefined;

/** Nothing where the take failed; no dialog where it brought no prize. */
async function take(holder: PrizeHolder): Promise<{ dialog: Outcome } | undefined> {
  const prizes = (await takeByMission(holder))?.prizes;
  if (!prizes) return undefined;
  const [prize] = prizes;
  if (startsWithGift(prizes)) return { dialog: await codeOfPrize(prize) };
  return { dialog: prize && { kind: 'reward', prize } };
}

/** The two ways to a mission's prize. Each reloads the page at once, and gives what is to show. */
export function useClaims(feed: Parameters<typeof useExchanges>[0]) {
  const exchanges = useExchanges(feed);
  const justTaken = useJustDone<number>(feed.data);
  return {
    async take(holder: PrizeHolder): Promise<Outcome> {
      if (justTaken.has(holder.missionId)) return undefined;
      const taken = await take(holder);
      if (!taken) return undefined;
      justTaken.add(holder.missionId);
      void feed.reload();
      return taken.dialog;
    },
    reportThenTake: async (holder: PrizeHolder): Promise<Outcome> =>
      (await exchanges.reportThenTake(holder, take))?.taken?.dialog,
  };
}
