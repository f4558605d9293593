import type { Numeric } from '@/api/numeric';
import type { RideRecord } from '@/api/rideRecords';
import { accSub } from '@/utils/money';

/** One that is missing counts as 0. */
export type Amount = Numeric | null | undefined;

/** Without trailing zeros. */
export const plainNumber = (amount: Amount): number => Number(amount) || 0;

export const twoDecimals = (amount: Amount): string => plainNumber(amount).toFixed(2);

export const fromFen = (fen: Amount): number => plainNumber(fen) / 100;

/** What a bus ride has cost in the end: what was paid, less what came back for changing lines. */
export const netAmount = ({ paId, refundMoney }: Partial<RideRecord>): string =>
  twoDecimals(accSub(plainNumber(paId), plainNumber(refundMoney)));
