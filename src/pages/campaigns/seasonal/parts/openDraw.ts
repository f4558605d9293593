import type { Prize } from '@/api/missionRecords';
import { openLottery, type Query } from '@/missions/prizeAddress';

/** These campaigns' pages get their keys after a "?", also where the address has one already. */
export const JOINT = '?';

export const openDraw = (prize: Prize | undefined, query: Query): void =>
  openLottery(prize, query, JOINT);
