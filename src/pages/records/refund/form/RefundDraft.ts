import type { RefundReason } from '@/api/rideRefund';

export interface UploadedPhoto {
  /** Where the form shows it from. */
  url?: string | null;
  /** Where the application says it is. */
  applyUserUrl: string;
}

export const noTexts = {
  tradeType: '',
  terminal: '',
  cardNo: '',
  lineName: '',
  /** YYYY-MM-DD, and HH:mm. */
  ridingTimeDate: '',
  ridingTimeTime: '',
  startStationName: '',
  endStationName: '',
  refundPayMoney: '',
  applyUserName: '',
  applyUserPhone: '',
  applyUserRemark: '',
  refundPayAccount: '',
};

export type TextName = keyof typeof noTexts;

/** What the rider has entered so far. */
export interface RefundDraft extends Record<TextName, string> {
  selectedReason?: RefundReason;
  fileUrl?: UploadedPhoto;
}

/** What a part of the form gets. */
export interface DraftProps {
  draft: RefundDraft;
  change: (part: Partial<RefundDraft>) => void;
}
