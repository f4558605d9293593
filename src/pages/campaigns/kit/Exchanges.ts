import { dataOf } from '@/api/dataOf';
import { wasRefused } from '@/api/endpoint';
import { getUserDoMission } from '@/api/missions';
import type { JustDone } from '@/missions/JustDone';

import type { PrizeHolder } from './prizeActions';

export interface Exchanged<Taken> {
  /** What the take gave; nothing where it failed, or was not sent. */
  taken?: Taken;
  /** Ends with the load that follows. */
  reloaded: Promise<unknown>;
}

/** Without a word from the server the report may have counted all the same. */
async function report({ missionGroupCode, missionId }: PrizeHolder) {
  try {
    const data = await dataOf(getUserDoMission({ missionGroupCode, missionId }));
    return { missionGroupCode, missionId, userMissionId: data?.userMissionId };
  } catch (failure) {
    return wasRefused(failure) ? 'refused' : 'unknown';
  }
}

/** Missions that are reported and taken in one step. A report may cost points: none is sent twice. */
export class Exchanges {
  /** What the last report of each mission has brought. */
  private readonly records = new Map<number, PrizeHolder | 'unknown'>();
  private isUnderWay = false;

  /** `feed` is what `useCampaign` gives. */
  constructor(private readonly feed: { justDone: JustDone; reload: () => Promise<unknown> }) {}

  /** Nothing where the report was refused, which has changed nothing. */
  async reportThenTake<Taken>(
    holder: PrizeHolder,
    take: (record: PrizeHolder) => Promise<Taken | undefined>,
  ): Promise<Exchanged<Taken> | undefined> {
    if (this.isUnderWay) return undefined;
    this.isUnderWay = true;
    const { justDone, reload } = this.feed;
    const { missionId } = holder;
    try {
      const earlier = justDone.has(`report ${missionId}`) && this.records.get(missionId);
      const record = earlier || (await report(holder));
      if (record === 'refused') return undefined;
      this.records.set(missionId, record);
      justDone.add(`report ${missionId}`);
      if (record === 'unknown') return { reloaded: reload() };
      return { taken: await take(record), reloaded: reload() };
    } finally {
      this.isUnderWay = false;
    }
  }
}
