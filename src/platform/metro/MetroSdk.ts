import { sameCode, type Numeric } from '@/api/numeric';

import type { Failed } from '../tellSdkFailure';

export const SUCCESS = '9000';

export interface MetroAnswer<Data = unknown> {
  code: string;
  data?: Data;
  message?: string;
  /** Android only: the SDK's error number and text. */
  s?: Numeric;
  s1?: string;
}

export interface MetroStatus extends MetroAnswer {
  /** Whether the rider's QR service is open. */
  IsOpened?: boolean;
}

export interface MetroChannel {
  id: Numeric;
  pwId?: string;
  payWay: string;
  payWayName: string;
  /** 0: the password-free agreement is not signed. */
  signState: Numeric;
}

export interface MetroTrip {
  id: Numeric;
  travelId: Numeric;
  /** Entry and exit. */
  station_1Name: string;
  station_2Name: string;
  time: string;
  /** See `PayStatesDT`. */
  state: number;
  /** In fen, as `amountDue`. */
  amountPay?: number;
  amountDue?: number;
  /** Empty while unpaid. */
  payMode?: string;
}

/** The fare is still owed. */
export const isMetroUnpaid = ({ state }: Partial<MetroTrip>) => sameCode(state, 5);

export interface MetroTripDetail extends Omit<MetroTrip, 'id' | 'travelId' | 'time'> {
  travelType?: string;
  date?: string;
  orderId?: string;
}

type Done<Answer = MetroAnswer> = (answer: Answer) => void;

/**
 * The metro's ride SDK, the same on both kinds of phone. It shows its failures itself, and `done`
 * then is not called, except by the operations that say so; `failed` is, in its place.
 */
export interface MetroSdk {
  /** Ends the rider's session in the SDK. */
  cleanUserInfo(): void;
  /** From now on `ask` runs whenever the SDK needs to know who the rider is. */
  registerUpdateUserInfoCallBack(ask: () => void): void;
  /** Tells the SDK who the rider is. Hears of a failure too, and shows none. */
  requestUserInfo(userId: Numeric, token: string, done: Done): void;

  /** Hears of a failure too; it ends the rider's session in the SDK. */
  queryQrCodeStatus(done: Done<MetroStatus>): void;
  openQrCodeBusiness(done: Done): void;
  /** `data` is a PNG picture in base64. Hears of a failure too, and shows none. */
  getQrCode(done: Done<MetroAnswer<string>>): void;

  getAllPayChannelList(done: Done<MetroAnswer<MetroChannel[]>>, failed?: Failed): void;
  /** On iOS the default is always Alipay, whatever `pwId` says. */
  setDefaultPayChannel(pwId: string, done: Done, failed?: Failed): void;
  signPayChannel(payWay: string, done: Done, failed?: Failed): void;
  unSignPayChannel(payWay: string, done: Done, failed?: Failed): void;

  /** One page of trips; the first is 1. On Android it hears of a failure too. */
  getTripRecordList(
    page: number,
    size: number,
    done: Done<MetroAnswer<MetroTrip[]>>,
    failed?: Failed,
  ): void;
  getTripRecordDetail(
    travelId: Numeric,
    done: Done<MetroAnswer<Partial<MetroTripDetail>>>,
    failed?: Failed,
  ): void;
  tripPay(travelId: string, done: Done, failed?: Failed): void;
  getInvoiceUrl(done: Done<unknown>): void;

  /** Android only. */
  initRideSdk(): void;
}
