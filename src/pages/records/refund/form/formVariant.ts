import type { Numeric } from '@/api/numeric';
import type { RefundableTrip } from '@/api/rideRefund';

import type { FormParams, RefundKind } from '../shared/refundParams';

import type { RefundDraft } from './RefundDraft';

export type RequiredName = Exclude<keyof RefundDraft, 'applyUserRemark'>;

/** What differs between the forms for a listed trip, for a missing one and for a physical card. */
export interface FormVariant {
  kind: RefundKind;
  trip?: RefundableTrip;
  /** What it asks for, in the order in which it is tested. */
  fields: RequiredName[];
  /** The most that may be asked back, in yuan. */
  cap: Numeric;
  /** What the photo is to show. */
  photo: string;
}

const CAP_WITHOUT_TRIP = 16;

const always: RequiredName[] = [
  'startStationName',
  'endStationName',
  'refundPayMoney',
  'applyUserName',
  'applyUserPhone',
  'selectedReason',
  'fileUrl',
];

/** The rider describes the ride, and names an account for the money. */
const described = (means: 'terminal' | 'cardNo'): RequiredName[] => [
  'tradeType',
  means,
  'lineName',
  'ridingTimeDate',
  'ridingTimeTime',
  ...always,
  'refundPayAccount',
];

export function formVariant(params: FormParams): FormVariant {
  const cap = CAP_WITHOUT_TRIP;
  const trip = params?.isTravelOrderNo === '2' ? undefined : params?.selectedItem;
  if (params?.selCard === '2')
    return { kind: '2', fields: described('cardNo'), cap, photo: '实体卡照片' };
  if (trip) return { kind: '1', trip, fields: always, cap: trip.paid, photo: '订单截图' };
  return { kind: '1', fields: described('terminal'), cap, photo: '第三方扣费截图' };
}
