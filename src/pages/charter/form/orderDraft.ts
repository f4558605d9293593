import type {
  CharterCoupon,
  CharterInvoice,
  CharterPassenger,
  CharterTrip,
} from '@/api/charterRecords';
import type { Numeric } from '@/api/numeric';

import { UNCHOSEN, type SearchData } from '../openOrderForm';

import { firstWaypoints, middlenodeOf, type Waypoint } from './waypoints';

/** One order is for one car and one day. */
export const CAR_COUNT = 1;
export const DAY_COUNT = 1;

/** The car and its package, which the form can't change. */
export type Hire = Pick<SearchData, 'car' | 'baocheType'>;

/** All that the rider chooses on the form. */
export interface OrderDraft {
  trip: CharterTrip;
  waypoints: Waypoint[];
  passenger?: CharterPassenger;
  coupon?: CharterCoupon;
  remarks: string;
  acceptsTolls: boolean;
  wantsInvoice: boolean;
  onPaper: boolean;
  /** Is kept while no invoice is wanted. */
  invoice?: CharterInvoice;
  hasAgreed: boolean;
}

export const newDraft = (trip: CharterTrip): OrderDraft => ({
  trip,
  waypoints: firstWaypoints,
  remarks: '',
  acceptsTolls: true,
  wantsInvoice: false,
  onPaper: false,
  hasAgreed: false,
});

/** What to tell the rider of the first thing that is missing. */
export function complaintOf({ trip, ...draft }: OrderDraft): string | undefined {
  const checks: [isMissing: boolean, text: string][] = [
    [!draft.hasAgreed, '请点击查看乘车须知！'],
    [!draft.passenger, '请选择要联系人！'],
    [trip.dayValue === UNCHOSEN, '请选择开始日期！'],
    [trip.dayTimeValue === UNCHOSEN, '请选择开始时间！'],
    [trip.edayValue === UNCHOSEN, '请选择结束日期！'],
    [trip.edayTimeValue === UNCHOSEN, '请选择结束时间！'],
    [trip.startAddress.name === UNCHOSEN, '请选择起点！'],
    [trip.endAddress.name === UNCHOSEN, '请选择终点！'],
    [draft.wantsInvoice && !draft.invoice, '请选择开票信息！'],
  ];
  return checks.find(([isMissing]) => isMissing)?.[1];
}

export const orderFields = (rider: Numeric, hire: Hire, { trip, ...draft }: OrderDraft) => ({
  user_id: rider,
  daynum: DAY_COUNT,
  day: `${trip.dayValue} ${trip.dayTimeValue}`,
  eday: `${trip.edayValue} ${trip.edayTimeValue}`,
  baotype: hire.baocheType.id,
  startname: trip.startAddress.name,
  startxys: trip.startAddress.location,
  endname: trip.endAddress.name,
  endxys: trip.endAddress.location,
  carid: hire.car.car_id,
  carnum: CAR_COUNT,
  couponid: draft.coupon?.id,
  passenger: draft.passenger?.id,
  remarks: draft.remarks,
  ishs_fee: draft.acceptsTolls ? '是' : '否',
  middlenode: middlenodeOf(draft.waypoints),
  invoice: draft.wantsInvoice ? draft.invoice?.id : 0,
  invoice_type: Number(draft.onPaper),
});
