import type { Prize } from '@/api/missionRecords';

import { exchange } from '../../kit/exchange';
import { codeOfPrize, takePrize, type PrizeHolder } from '../../kit/prizeActions';

type Feed = Parameters<typeof exchange>[0];

const takeFrom = ({ justDone }: Feed, holder: PrizeHolder) =>
  takePrize(justDone, holder, (_, prize?: Prize) => codeOfPrize(prize));

/** Takes a mission's prize. The page reloads at once, beside the dialog that this gives. */
export async function claim(feed: Feed, holder: PrizeHolder) {
  const dialog = await takeFrom(feed, holder);
  if (feed.justDone.has(`take ${holder.missionId}`)) void feed.reload();
  return dialog;
}

/** The same for a mission that has yet to be reported. */
export const reportAndClaim = async (feed: Feed, holder: PrizeHolder) =>
  (await exchange(feed, holder, (record) => takeFrom(feed, record)))?.taken;
