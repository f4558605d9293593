/*
 * Turns ride records of five different shapes into the one shape that a list row draws. Each maker
 * joins a heading from `boarding` with a money part, which all but the metro build through
 * `charge`. Nothing is fetched or kept here, and whether a ride is owed is left to the shared
 * unpaid checks.
 */
import { sameCode } from '@/api/numeric';
import type { LanheRide, QiyuanRide, RideRecord } from '@/api/rideRecords';
import type { DistrictRide } from '@/platform/districtCard/DistrictCardSdk';
import { isMetroUnpaid, type MetroTrip } from '@/platform/metro/MetroSdk';
import { PayStatesDT } from '@/utils/enums';
import { formatTime } from '@/utils/formatTime';

import { fromFen, netAmount, twoDecimals } from '../shared/amounts';
import { recordKind } from '../shared/recordKind';
import { isBusUnpaid, isDistrictUnpaid, isQiyuanUnpaid } from '../shared/unpaid';

/** What a row of the records says. */
export interface RideLines {
  title: string;
  time: string;
  kind?: string;
  /** Yuan. */
  amount?: string;
  /** The amount is still owed. */
  isOwed: boolean;
  /** Stands below the amount. */
  note?: string;
  isNoteAlert?: boolean;
}

/**
 * Stands in when the record gives no reason of its own, an empty one included.
 */
const FAILED = '支付失败';
const UNPAID_BY_ALIPAY = '支付宝:未支付';

/**
 * A missing line leaves the suffix alone. Sources whose line lacks the 路 pass the longer suffix:
 * '7' becomes 7路上车.
 */
const boarding = (line: string | null | undefined, time: string, suffix = '上车') => ({
  title: `${line ?? ''}${suffix}`,
  time: formatTime(time, 'YYYY-MM-DD HH:mm'),
});

/**
 * The reason is dropped unless the amount is owed, so a paid ride shows no failure left in its
 * record.
 */
const charge = (amount: string, isOwed: boolean, why: string) => ({
  amount,
  isOwed,
  note: isOwed ? why : undefined,
});

/** For the home city, and the cities whose records have its form. */
export function busLines(record: RideRecord): RideLines {
  const kind = recordKind(record);
  const head = boarding(record.lneName, record.ridingTime);
  // A refund shows what was paid back and is never owed, even with isPay 0, so it must leave
  // before the unpaid check.
  if (kind === 'refund')
    return { ...head, kind: '乘车退款', amount: twoDecimals(record.refundRidePaid), isOwed: false };
  if (!kind) return { ...head, kind: '乘车补扣费', isOwed: false };
  return {
    ...head,
    kind: kind === 'ride' ? '乘车' : '乘车补扣费',
    ...charge(netAmount(record), isBusUnpaid(record), record.payFailReason || FAILED),
  };
}

export const qiyuanLines = (ride: QiyuanRide): RideLines => ({
  ...boarding(ride.lineName, ride.ridingTime, '路上车'),
  ...charge(twoDecimals(ride.realAmount), isQiyuanUnpaid(ride), ride.payFailReason || FAILED),
});

export const lanheLines = (ride: LanheRide): RideLines => ({
  ...boarding(ride.lineNo, ride.ridingTime, '路上车'),
  kind: '公交',
  ...charge(twoDecimals(ride.raid), isBusUnpaid(ride), ride.payFailReason || UNPAID_BY_ALIPAY),
});

const travelTypes: Record<string, string> = { 0: '公交', 1: '联程' };

export const districtLines = (ride: DistrictRide): RideLines => ({
  ...boarding(ride.busNo, ride.time),
  kind: travelTypes[ride.travelType] ?? '',
  ...charge(twoDecimals(ride.payMoney), isDistrictUnpaid(ride), UNPAID_BY_ALIPAY),
});

/**
 * In these states the row shows amountPay; in any other, unknown ones included, amountDue.
 */
const SETTLED_STATES = [2, 6, 7, 8];

/**
 * The alert follows a missing payMode, not the debt: state 9 without a payMode is alerted though
 * nothing is owed.
 */
export function metroLines(trip: MetroTrip): RideLines {
  const isSettled = SETTLED_STATES.some((state) => sameCode(state, trip.state));
  return {
    title: `${trip.station_1Name ?? ''}-${trip.station_2Name ?? ''}`,
    time: trip.time ?? '',
    amount: twoDecimals(fromFen(isSettled ? trip.amountPay : trip.amountDue)),
    isOwed: isMetroUnpaid(trip),
    note: PayStatesDT[trip.state] ?? '未知状态',
    isNoteAlert: !trip.payMode,
  };
}
