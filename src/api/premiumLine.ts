import type { Numeric } from './numeric';

/** Names one direction of a special line. */
export interface PremiumLineKey {
  lineNo: Numeric;
  /** 1 up, 2 down. */
  lineStatus: Numeric;
}

/** One direction of a special line. Fares are yuan. */
export interface PremiumLine {
  /** The same for both directions. */
  routeNo: Numeric;
  lineStatus: Numeric;
  routeName: string;
  startSiteName: string;
  endSiteName: string;
  fares: Numeric;
  discountFare?: Numeric | null;
  /** 1 when the discounted fare applies. */
  isDiscount?: Numeric | null;
  /** 1 discount, 2 for a limited time. */
  limitedTimeOffer?: Numeric | null;
  isNew?: boolean | Numeric | null;
}

export interface PremiumLineDetail extends PremiumLine {
  tbPremiumLineInfo?: {
    /** Kilometres and minutes from end to end. */
    lineLength?: Numeric | null;
    lineTime?: Numeric | null;
    /** First and last departure. */
    lineStartTime?: string | null;
    lineEndTime?: string | null;
    /** The type of the line's tickets. */
    timesTypeNo?: string | null;
  } | null;
  /** Where the line data has the route, up and down: a line id, perhaps with a direction. */
  lineMapId?: Numeric | null;
  lineMapIdReture?: Numeric | null;
}
