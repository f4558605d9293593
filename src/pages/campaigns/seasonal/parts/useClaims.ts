import { useState } from 'react';

import type { JustDone } from '@/missions/JustDone';
import { startsWithGift, takeOnce } from '@/missions/takePrize';

import { Exchanges } from '../../kit/Exchanges';
import {
  codeOfPrize,
  type CodeDialog,
  type PrizeHolder,
  type RewardDialog,
} from '../../kit/prizeActions';

type Outcome = RewardDialog | CodeDialog | undefined;

/** Nothing where the take failed; no dialog where it brought no prize. */
async function take(
  justDone: JustDone,
  holder: PrizeHolder,
): Promise<{ dialog: Outcome } | undefined> {
  const prizes = (await takeOnce(justDone, holder))?.prizes;
  if (!prizes) return undefined;
  const [prize] = prizes;
  if (startsWithGift(prizes)) return { dialog: await codeOfPrize(prize) };
  return { dialog: prize && { kind: 'reward', prize } };
}

/** The two ways to a mission's prize. Each reloads the page at once, and gives what is to show. */
export function useClaims(feed: ConstructorParameters<typeof Exchanges>[0]) {
  const [exchanges] = useState(() => new Exchanges(feed));
  const takeFor = (holder: PrizeHolder) => take(feed.justDone, holder);
  return {
    async take(holder: PrizeHolder): Promise<Outcome> {
      const taken = await takeFor(holder);
      if (taken) void feed.reload();
      return taken?.dialog;
    },
    reportThenTake: async (holder: PrizeHolder): Promise<Outcome> =>
      (await exchanges.reportThenTake(holder, takeFor))?.taken?.dialog,
  };
}
