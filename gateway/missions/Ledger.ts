import { kept } from '../kept';
import type { Rider, Riders } from '../Riders';

import type { GroupData, PrizeData } from './GroupData';

export const RUN = { open: 0, toTake: 1, toPickUp: 2, taken: 3, noneLeft: 4 } as const;
export const TAKE = { waiting: 0, over: 2, noneLeft: 4 } as const;
export const PRIZE = {
  nothing: -1,
  points: 0,
  ticket: 1,
  gift: 2,
  chance: 3,
  picture: 4,
  page: 5,
  consent: 6,
} as const;

/** One go of a rider at a mission; without a `missionId`, at the group as a whole. */
export interface MissionRecord {
  userMissionId: number;
  rider: Rider;
  groupCode: number;
  missionId?: number;
  runStatus: number;
  reports: number;
  /** Of the last report. */
  time: number;
  finishLocation?: string;
  won: WonPrize[];
}

/** A rider's own copy of a prize. */
export interface WonPrize {
  userPrizeId: number;
  rider: Rider;
  prize: PrizeData;
  takeStatus: number;
  /** It has been taken, and counts against the stock. */
  isIssued?: boolean;
  /** It came out of a lottery. */
  isDrawn?: boolean;
  onCollected?: () => void;
}

/** What all riders of one gateway have done and won. */
export class Ledger {
  readonly records: MissionRecord[] = [];
  readonly won: WonPrize[] = [];
  /** Draws so far, by the lottery's prize id. */
  readonly draws = new Map<number, number>();
  private readonly met = new Set<string>();

  recordsOf = (rider: Rider, groupCode: number): MissionRecord[] =>
    this.records.filter((record) => record.rider === rider && record.groupCode === groupCode);

  copiesOf = ({ prizeId }: PrizeData): WonPrize[] =>
    this.won.filter(({ prize, isIssued }) => isIssued && prize.prizeId === prizeId);

  open(key: Pick<MissionRecord, 'rider' | 'groupCode' | 'missionId' | 'time'>): MissionRecord {
    const userMissionId = 5001 + this.records.length;
    const record = { ...key, userMissionId, runStatus: RUN.open, reports: 0, won: [] };
    this.records.push(record);
    return record;
  }

  award(rider: Rider, prize: PrizeData): WonPrize {
    const won = { userPrizeId: 7001 + this.won.length, rider, prize, takeStatus: TAKE.waiting };
    this.won.push(won);
    return won;
  }

  /** True only the first time that it is asked. */
  meets(rider: Rider, { groupCode }: GroupData): boolean {
    const key = `${rider.id} ${groupCode}`;
    return !this.met.has(key) && !!this.met.add(key);
  }
}

export const ledgerOf = kept((_: Riders) => new Ledger());
