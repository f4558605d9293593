import type { RideRecord } from '@/api/rideRecords';

/** A deduction is a fare that was charged later. */
type RecordKind = 'ride' | 'refund' | 'deduction';

const kinds: Record<string, RecordKind> = { 1: 'ride', 2: 'refund', 3: 'deduction' };

export const recordKind = ({ recordType }: Partial<RideRecord>): RecordKind | undefined =>
  kinds[String(recordType)];
