import type { Numeric } from './numeric';

/** A ride that the rider may ask money back for. */
export interface RefundableTrip {
  outTradeNo: string;
  lineNo: string;
  lineName: string;
  busNo?: string | null;
  ridingTime: string;
  payTime: string;
  /** 1 flat fare, 2 by distance. */
  tradeType: Numeric;
  /** Yuan. */
  paid: Numeric;
  cardNo: Numeric;
  cardType?: Numeric | null;
  subCardType?: Numeric | null;
  terminal?: Numeric | null;
  payMethod?: Numeric | null;
}

export interface RefundableTrips {
  tradeAppDetialVos?: RefundableTrip[] | null;
  /** How the applications stand, for the trips that have one. */
  lineStationDataVos?: { outTradeNo: string; refundStatus: number }[] | null;
}

export interface RefundReason {
  id: Numeric;
  refundTypeId: Numeric;
  refundType: string;
}

/** The application as the rider files it: with a trip, without one, or for a physical card. */
export interface RideRefundForm {
  /** "1" with a trip, "2" without. */
  isTravelOrderNo: Numeric;
  /** "1" ride code, "2" physical card. */
  refundApplyTradeType: Numeric;
  refundPhysicalCardId: 1 | 2;
  tradeType: Numeric;
  lineNo?: string | null;
  lineName: string;
  startStationName: string;
  endStationName: string;
  travelRidingTime: string;
  travelPayTime: string;
  outTradeNo?: string | null;
  cardNo?: Numeric | null;
  cardType?: Numeric | null;
  cardSubType?: Numeric | null;
  terminal?: Numeric | null;
  payMethod?: Numeric | null;

  /** Yuan. */
  refundPayMoney: string;
  refundPayMaxMoney: Numeric;
  /** 1 back the way it was paid, 2 to the Alipay account. */
  refundPayType: 1 | 2;
  refundPayAccount?: string | null;

  applyUserName: string;
  applyUserPhone: string;
  applyUserRefundDescribeId: Numeric;
  applyUserRefundDescribeName: string;
  applyUserRemark: string;
  /** Address of the photo that goes with it. */
  applyUserUrl: string;
}

export interface RideRefundApplication extends RideRefundForm {
  id: Numeric;
  /** 1 to 3 under review, 4 refunded, 5 rejected, 6 withdrawn. */
  refundStatus: number;
  refundApplyTime: string;
  /** Why it was rejected. */
  refundDescribe?: string | null;
}

/** A picture that shows where a card has its number. */
export interface CardSample {
  id: Numeric;
  pictureUrl: string;
  sort?: number | null;
}
