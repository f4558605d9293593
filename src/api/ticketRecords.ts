import type { Numeric } from './numeric';

/** A ticket that the rider has. Lines are given as "code:name". */
export interface TimesTicket {
  /** The ticket's account in the ticket wallet. */
  cardNo: string;
  /** 38 together with sub-type 3 is the monthly pass of a university, with 98 the elderly ride code. */
  cardType: Numeric;
  subCardType: Numeric;
  /** 0 not used yet, 1 in use, 2 used up, 3 expired. */
  isUse?: number | null;
  /** Rides in it, and those used. */
  allNum?: number | null;
  consumeNum?: number | null;
  startValidTime: string;
  endValidTime: string;
  originalPrice?: Numeric | null;
  ticketTypeName: string;
  lineNoList?: string[] | null;
  /** Tags, joined by commas. */
  label?: string | null;
  /** Pieces, joined by "&". */
  ticketTypeInfo?: string | null;
}

/** A day ticket on sale. Prices are yuan. */
export interface DayTicketProduct {
  ticketTypeNo: string;
  ticketTypeName: string;
  truePrice: Numeric;
  originalPrice?: Numeric | null;
  /** Days that it lasts, and rides in it. */
  validDay?: Numeric | null;
  ridingNum?: Numeric | null;
  lineNoList?: string[] | null;
  label?: string | null;
  ticketTypeInfo?: string | null;
}

export interface TicketPurchase {
  ticketTypeName: string;
  payMoney: Numeric;
  payTime: string;
  startValidTime: string;
  endValidTime: string;
}

/** One account of the ticket wallet. */
export interface TicketAccount {
  accountNo?: string | null;
  /** 0 for the one in use. */
  sort: Numeric;
  cardType: Numeric;
  cardSubtype: Numeric;
  typeName?: string | null;
}
