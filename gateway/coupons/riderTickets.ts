/*
 * Builds multi-ride tickets and keeps each rider's list in the order of arrival. `ticketsOf` fills
 * the list once: samples for the owner, one elderly ticket for other staff, nothing for the rest.
 * `addTicket` appends to that same array, and `usableTickets` filters it by `isUse`. Day offsets
 * become dates when a ticket is made, so they do not move with later calls.
 */
import dayjs from 'dayjs';

import type { TimesTicket } from '../../src/api/ticketRecords';
import { kept } from '../kept';
import type { Visit } from '../missions/GroupData';
import { serverTime } from '../missions/period';
import type { Rider } from '../Riders';

export interface HeldTicket extends TimesTicket {
  /**
   * Links a ticket to a special line: free tickets are looked up by it.
   */
  ticketTypeNo?: string;
}

/** A ticket for one ride within 30 days, unless it says otherwise. */
export interface TicketData extends Partial<HeldTicket> {
  ticketTypeName: string;
  /** First and last day, counted from today. */
  days?: [first: number, last: number];
}

const university = { subCardType: 3, allNum: 60, lineNoList: ['8:8路', '24:24路'] };
export const elderlyTicket = {
  ticketTypeName: '敬老票',
  subCardType: 98,
  allNum: 9999,
  consumeNum: 3,
};

/** What the phone's owner holds: each face, in each state. */
const ownersTickets: TicketData[] = [
  { ticketTypeName: '次票', allNum: 10, consumeNum: 4, days: [-20, 40] },
  { ...elderlyTicket, days: [-100, 265] },
  { ...university, ticketTypeName: '校园月票', consumeNum: 12, days: [-10, 20] },
  { ticketTypeName: '周末体验券', isUse: 0, days: [3, 10] },
  { ticketTypeName: '签到体验券', isUse: 2, consumeNum: 1, days: [-40, -10] },
  { ...university, ticketTypeName: '校园月票', isUse: 2, consumeNum: 60, days: [-41, -11] },
  { ...elderlyTicket, isUse: 2, days: [-466, -101] },
  { ticketTypeName: '春游十次票', isUse: 3, allNum: 10, consumeNum: 4, days: [-90, -60] },
  { ticketTypeName: '新人体验券', isUse: 3, days: [-120, -90] },
  { ticketTypeName: '24路专线乘车券', ticketTypeNo: '0124', isUse: 2, consumeNum: 1, days: [0, 0] },
];

/**
 * `days` is taken out so that it does not end up in the record, and `own` comes last to override
 * the defaults. Offsets of [-20, 40] run from the start of the day 20 days ago to the end of the
 * day 40 days ahead; [0, 0] is today alone.
 */
function made({ days = [0, 30], ...own }: TicketData, place: number, now: number): HeldTicket {
  return {
    ...{ cardNo: `T${place + 1}`, cardType: 38, subCardType: 1, isUse: 1 },
    ...{ allNum: 1, consumeNum: 0, originalPrice: 2 },
    startValidTime: serverTime(dayjs(now).add(days[0], 'day').startOf('day')),
    endValidTime: serverTime(dayjs(now).add(days[1], 'day').endOf('day')),
    ...own,
  };
}

const held = kept((_: Rider): { tickets?: HeldTicket[] } => ({}));

export function ticketsOf({ rider, riders, now }: Visit): HeldTicket[] {
  const others = rider.isStaff ? [elderlyTicket] : [];
  // The owner's samples take precedence, so an owner who is also staff does not get the extra
  // elderly ticket.
  const first = rider === riders.owner ? ownersTickets : others;
  return (held(rider).tickets ??= first.map((data, place) => made(data, place, now)));
}

/** Those that are accounts of the ticket wallet. */
export const usableTickets = (visit: Visit): HeldTicket[] =>
  ticketsOf(visit).filter(({ isUse }) => Number(isUse) <= 1);

/** The one way in: purchases, free rides and prizes. */
export function addTicket(visit: Visit, data: TicketData): HeldTicket {
  // Fetching the list first puts the starting tickets in place, and its length then gives the next
  // `cardNo`: after ten tickets comes T11.
  const tickets = ticketsOf(visit);
  const ticket = made(data, tickets.length, visit.now);
  tickets.push(ticket);
  return ticket;
}
