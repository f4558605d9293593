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

export interface Rides {
  list?: RideRecord[];
  total?: number;
}

/** A ride by bus, or what was paid back or charged for one later. Amounts are yuan. */
export interface RideRecord {
  id: Numeric;
  /** 1 ride, 2 refund of a ride, 3 fare charged later. */
  recordType: number;
  lneName?: string;
  lineNo?: string;
  busNo?: string;
  ridingTime: string;
  orderNo?: string;
  /** Card of the channel that pays. */
  cardNo?: Numeric;

  /** 1 paid, 0 unpaid. */
  isPay: number;
  payFailReason?: string;
  /** The fare. */
  raId?: Numeric;
  /** What was paid of it. */
  paId?: Numeric;
  /** What came back for changing lines. */
  refundMoney?: Numeric;
  payTime?: string;
  payType?: number;
  payMethod?: number;
  /** The app or card that the rider used, 1 to 12. */
  terminal?: number;

  /** What a refund gave back. */
  refundRidePaid?: Numeric;
  refundTime?: string;
  refundMethod?: number;
  refundridNo?: string;

  /** 1 rated, 2 may be rated. */
  isForEvaluate?: number;
  /** 1 when the system gave the rating. */
  isAutoRiding?: Numeric;
}

/** A ride in 岐原. */
export interface QiyuanRide {
  id: Numeric;
  lineName: string;
  ridingTime: string;
  orderAmount?: Numeric;
  realAmount?: Numeric;
  /** 2 unpaid. */
  payStatus: number;
  payFailReason?: string;
  /** "02" once paid. */
  payChannel?: string;
  /** "01" Alipay, else WeChat. */
  payMode?: string;
  tripNo?: string;
}

/** A ride in 澜禾. */
export interface LanheRide {
  id: Numeric;
  lineNo: string;
  ridingTime: string;
  /** 1 paid, 0 unpaid. */
  isPay: Numeric;
  payFailReason?: string;
  /** The fare, and what was paid of it. */
  paid?: Numeric;
  raid?: Numeric;
  refundMoney?: Numeric;
  payTime?: string;
  orderNo?: string;
}

/** The ride that a rating is about. */
export interface RatedRide {
  tradeNo: string;
  ridingTime: string;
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
