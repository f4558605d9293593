import type { Numeric } from './numeric';
import type { PageRequest } from './page';

/** Days as YYYYMMDD. */
export interface Period {
  startDate: string;
  endDate: string;
}

export interface RidesQuery extends Period {
  /** 0 asks for all. */
  payType: number;
  page: PageRequest;
}

export interface RidePage {
  list?: RideRecord[] | null;
  total?: number | null;
}

/** A ride by bus, or what was paid back or charged for one later. Amounts are yuan. */
export interface RideRecord {
  id: Numeric;
  /** 1 ride, 2 refund of a ride, 3 fare charged later. */
  recordType: number;
  lneName?: string | null;
  lineNo?: string | null;
  busNo?: string | null;
  ridingTime: string;
  orderNo?: string | null;
  /** Card of the channel that pays. */
  cardNo?: Numeric | null;

  /** 1 paid, 0 unpaid. */
  isPay: number;
  payFailReason?: string | null;
  /** The fare. */
  raId?: Numeric | null;
  /** What was paid of it. */
  paId?: Numeric | null;
  /** What came back for changing lines. */
  refundMoney?: Numeric | null;
  payTime?: string | null;
  payType?: number | null;
  payMethod?: number | null;
  /** The app or card that the rider used, 1 to 12. */
  terminal?: number | null;

  /** What a refund gave back. */
  refundRidePaid?: Numeric | null;
  refundTime?: string | null;
  refundMethod?: number | null;
  refundridNo?: string | null;

  /** 1 rated, 2 may be rated. */
  isForEvaluate?: number | null;
  /** 1 when the system gave the rating. */
  isAutoRiding?: Numeric | null;
}

/** A ride in 岐原. */
export interface QiyuanRide {
  id: Numeric;
  lineName: string;
  ridingTime: string;
  orderAmount?: Numeric | null;
  realAmount?: Numeric | null;
  /** 2 unpaid. */
  payStatus: number;
  payFailReason?: string | null;
  /** "02" once paid. */
  payChannel?: string | null;
  /** "01" Alipay, else WeChat. */
  payMode?: string | null;
  tripNo?: string | null;
}

/** A ride in 澜禾. */
export interface LanheRide {
  id: Numeric;
  lineNo: string;
  ridingTime: string;
  /** 1 paid, 0 unpaid. */
  isPay: Numeric;
  payFailReason?: string | null;
  /** The fare, and what was paid of it. */
  paid?: Numeric | null;
  raid?: Numeric | null;
  refundMoney?: Numeric | null;
  payTime?: string | null;
  orderNo?: string | null;
}

/** The ride that a rating is about. */
export interface RatedRide {
  tradeNo: string;
  ridingTime?: string;
  lineNo?: string;
  paid?: Numeric;
  raid?: Numeric;
  payType?: number;
}

/** Scores of 1 to 5 stars. */
export interface RideRating {
  comprehensiveEvaluation: number;
  carEnvironment: number;
  serviceAttitude: number;
  remark: string;
}
