import { RequestFailure, SUCCESS } from '@/api/envelope';
import { getUserDoMission } from '@/api/missions';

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
    const { code, data } = await getUserDoMission({ missionGroupCode, missionId });
    if (code === SUCCESS)
      return { missionGroupCode, missionId, userMissionId: data?.userMissionId };
    return code ? 'refused' : 'unknown';
  } catch (failure) {
    return failure instanceof RequestFailure && failure.code ? 'refused' : 'unknown';
  }
}

/** Missions that are reported and taken in one step. A report may cost points: none is sent twice. */
export class Exchanges {
  /** Reported, with or without an answer, though the page does not show it yet. */
  private readonly reported = new Map<number, PrizeHolder | 'unknown'>();
  private isUnderWay = false;

  constructor(private readonly reload: () => Promise<unknown>) {}

  /** Nothing where the report was refused, which has changed nothing. */
  async reportThenTake<Taken>(
    holder: PrizeHolder,
    take: (record: PrizeHolder) => Promise<Taken | undefined>,
  ): Promise<Exchanged<Taken> | undefined> {
    if (this.isUnderWay) return undefined;
    this.isUnderWay = true;
    try {
      const record = this.reported.get(holder.missionId) ?? (await report(holder));
      if (record === 'refused') return undefined;
      this.reported.set(holder.missionId, record);
      if (record === 'unknown') return { reloaded: this.reload() };
      return { taken: await take(record), reloaded: this.reload() };
    } finally {
      this.isUnderWay = false;
    }
  }

  /** A load has answered. One that ends during an exchange may have been asked before its report. */
  loaded(): void {
    if (!this.isUnderWay) this.reported.clear();
  }
}
