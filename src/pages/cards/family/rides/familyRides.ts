import { successOf } from '@/api/answers';
import { homeGetTrades } from '@/api/card';
import type { FamilyCard } from '@/api/familyCard';
import type { RideRecord } from '@/api/rideRecords';
import { busDetail } from '@/pages/records/detail/busDetail';
import { CONSUMPTION, type Detail } from '@/pages/records/detail/Detail';
import { busLines, type RideLines } from '@/pages/records/list/rideLines';
import { recordKind } from '@/pages/records/shared/recordKind';

import { keyOf } from '../familyCardKind';

/** All at once: the call knows no pages. Nothing where it has failed. */
export async function loadRides(card: FamilyCard | undefined): Promise<RideRecord[] | undefined> {
  if (!card) return [];
  const answer = await successOf(homeGetTrades(keyOf(card)));
  const { total, list } = answer?.data ?? {};
  return answer && (Number(total) > 0 && Array.isArray(list) ? list : []);
}

/** A relative's card has no later deductions: such a record is of no kind, and shows no money. */
const ofKnownKind = <Ride extends Partial<RideRecord>>(record: Ride): Ride =>
  recordKind(record) === 'deduction' ? { ...record, recordType: 0 } : record;

export const familyLines = (record: RideRecord): RideLines => ({
  ...busLines(ofKnownKind(record)),
  kind: recordKind(record) === 'ride' ? '乘车' : '乘车退款',
});

export const familyDetail = (record: Partial<RideRecord>): Detail => ({
  ...busDetail(ofKnownKind(record)),
  title: CONSUMPTION,
});
