/*
 * Answers which tickets a rider can use, how many there are and which codes to ride with. The
 * rider's choice is kept on the rider, where ticketAccounts reads it to give that ticket sort 0
 * and the rest 1.
 */
import type { TicketAccount } from '../../src/api/ticketRecords';
import { elderlyOf } from '../cards/elderlyCards';
import { usableTickets } from '../coupons/riderTickets';
import { Refusal } from '../refusal';
import { rideCodes } from '../rideCodes';
import type { Call } from '../service';

export function ticketAccounts(call: Call): { listAccount: TicketAccount[] } {
  const listAccount = usableTickets(call).map((ticket) => ({
    accountNo: ticket.cardNo,
    cardType: ticket.cardType,
    cardSubtype: ticket.subCardType,
    typeName: ticket.ticketTypeName,
    sort: ticket.cardNo === call.rider.defaultTicket ? 0 : 1,
  }));
  return { listAccount };
}

export const ticketCount = (call: Call) => ({ ticketSum: usableTickets(call).length });

/**
 * Kept as text because ticketAccounts compares it strictly with cardNo.
 */
export const chooseTicket = ({ data, rider }: Call): void =>
  void (rider.defaultTicket = String(data.cardNo));

export function ticketCodes(call: Call) {
  const { card } = elderlyOf(call.rider);
  // Checked before any code is made, and only for the elderly card itself: the rider's other
  // tickets still get their codes.
  if (card?.isDue && card.cardNo === call.data.cardNo) {
    throw new Refusal('3210', '敬老卡已到期，请先完成年检');
  }
  const ticket = usableTickets(call).find(({ cardNo }) => cardNo === call.data.cardNo);
  const validity = { startTime: ticket?.startValidTime, endTime: ticket?.endValidTime };
  return rideCodes(call.data.cardNo).map((code) => ({ ...code, ...validity }));
}
