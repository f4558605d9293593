/*
 * Lists the passes that `passService` sells, each with the product shown to riders, the class for
 * the purchase limit and, where needed, an extra step after buying.
 */
import type { DayTicketProduct } from '../../src/api/ticketRecords';
import type { Visit } from '../missions/GroupData';
import { doubleDeckerBought } from '../missions/groups/doubleDecker';

import type { HeldTicket } from './riderTickets';

/**
 * Give a new pass its own `ticketType`: if two shared one, buying either would block the other.
 */
export interface PassData {
  /** The class that its purchases count in. */
  ticketType: string;
  /**
   * Both numbers are required here because `deliver` derives the ticket's days and rides from
   * them.
   */
  product: DayTicketProduct & { validDay: number; ridingNum: number };
  /** What else buying it does. */
  onBought?: (visit: Visit, ticket: HeldTicket) => void;
}

/** Every pass on sale. A rider can buy each once. */
export const passes: PassData[] = [
  {
    ticketType: '2',
    product: {
      ticketTypeNo: '0034',
      ticketTypeName: '双层巴士畅行包',
      ...{ truePrice: 9.9, originalPrice: 20, validDay: 3, ridingNum: 10 },
      lineNoList: ['12:12路', '8:8路', '901:K1路'],
      label: '双层巴士,三日有效',
      ticketTypeInfo: '畅行包&仅限12路、8路、K1路双层巴士使用&购买后即刻生效，不支持退款',
    },
    onBought: doubleDeckerBought,
  },
  {
    ticketType: '3',
    product: {
      ticketTypeNo: '0042',
      ticketTypeName: '绿色出行周卡',
      ...{ truePrice: 12.8, originalPrice: 28, validDay: 7, ridingNum: 14 },
      label: '限时特惠,全市通用',
      ticketTypeInfo: '周卡&市区全部常规公交线路&购买后即刻生效，每人限购一份',
    },
  },
];
