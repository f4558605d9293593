import type { Numeric } from '@/api/numeric';

import type { Failed } from '../tellSdkFailure';

/**
 * `status` "0" is success. "40003": the district session has expired; the caller fetches a new one,
 * hands it over with `setUserInfo` and asks again.
 */
export interface DistrictStatus {
  status: Numeric;
  errorText?: string;
}

export interface DistrictList extends DistrictStatus {
  /** JSON text of the rows. */
  list?: string;
}

/** "1": no pay channel is signed. "9877": a ride is unpaid. */
export interface DistrictCode extends DistrictStatus {
  /** Android: the text to encode. iOS: a PNG picture in base64. */
  qrInfo?: string;
}

export interface DistrictChannel {
  id: Numeric;
  payWayName: string;
  /** 0 as number or text: not signed. */
  signState: Numeric;
}

export interface DistrictRide {
  id: Numeric;
  travelId: string;
  /** The line. */
  busNo: string;
  time: string;
  /** "0" bus, "1" connecting ride. */
  travelType: string;
  /** "0" unpaid, "1" paid. */
  recordState: string;
  /** In yuan, as the other amounts. */
  amountDue: number;
  payMoney: number;
  payTime?: string;
  payMode?: string;
  /** 1: refunded. */
  refundStatus?: number;
  amountRefund?: number;
  refundTime?: string;
}

export type Done<Answer = DistrictStatus> = (answer: Answer) => void;

/** The same in every build. */
export const sdkSettings = { channel: 'GJ', version: '1.0.0' };

/**
 * The district bus card's SDK, the same on both kinds of phone. On Android every answer reaches
 * `done`. On iOS failures without a status of their own are shown, and `failed` is called in its place.
 */
export interface DistrictCardSdk {
  /** Runs once, before any other operation. */
  Init(deviceId: string): void;
  /** Opens the rider's session. Its record lies in the store already (`xiwanTkInfo`). */
  setUserInfo(token: string, done: (answer: 'success') => void): void;
  clearUserInfo(): void;

  getSignPayInfo(done: Done<DistrictList>, failed?: Failed): void;
  setPayChannel(channel: string, done: Done): void;
  /** Alipay is the channel "Z001". */
  SignPayChannel(channel: string, done: Done, failed?: Failed): void;
  unSignPayChannel(channel: string, done: Done, failed?: Failed): void;

  getQRBitmap(done: Done<DistrictCode>): void;
  getByBusData(page: string, size: string, done: Done<DistrictList>, failed?: Failed): void;
  tripPay(travelId: string, done: Done, failed?: Failed): void;
}
