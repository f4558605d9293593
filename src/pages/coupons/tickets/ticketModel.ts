import dayjs from 'dayjs';

import { sameCode } from '@/api/numeric';
import type { TimesTicket } from '@/api/ticketRecords';
import type { PillLook } from '@/components/Pill';

/** `isUse` of a ticket. */
export const TicketState = { waiting: 0, inUse: 1, used: 2, expired: 3 } as const;

export const TICKET_TABS = ['全部', '使用中', '已使用', '已过期'];

/** The first tab has no filter. */
const statesByTab: Record<number, number[]> = {
  1: [TicketState.waiting, TicketState.inUse],
  2: [TicketState.used],
  3: [TicketState.expired],
};

/** So many rides stand for "no limit". */
const ENDLESS = 2000;

/** A ticket without a state looks like one that waits. */
export const stateOf = ({ isUse }: TimesTicket): number => Number(isUse ?? TicketState.waiting);

function startOf({ startValidTime }: TimesTicket): number {
  const start = dayjs(startValidTime ?? null);
  return start.isValid() ? start.valueOf() : Number.MAX_SAFE_INTEGER;
}

/** The earliest first; those that start together, or at no readable time, in the server's order. */
export function ticketsOfTab(tickets: TimesTicket[], tab: number): TimesTicket[] {
  const states = statesByTab[tab];
  return tickets
    .filter(({ isUse }) => !states || states.some((state) => sameCode(isUse, state)))
    .sort((one, other) => startOf(one) - startOf(other));
}

export const holdsSeveral = ({ allNum }: TimesTicket): boolean => Number(allNum) > 1;

/** Follows a ticket's name. */
export const ridesSuffix = (ticket: TimesTicket): string =>
  holdsSeveral(ticket) ? `\u00a0 ( ${ticket.allNum}次券)` : '';

function ridesLeft({ allNum, consumeNum }: TimesTicket): string {
  const left = (allNum ?? NaN) - (consumeNum ?? NaN) || 0;
  return left >= ENDLESS ? '无限' : String(left);
}

/** What is left of a ticket; the empty text where its state says it all. */
export function ridesLine(ticket: TimesTicket): string {
  const state = stateOf(ticket);
  const left = holdsSeveral(ticket) ? `剩余${ridesLeft(ticket)}次` : '';
  if (state === TicketState.expired) return `${left}未核销`;
  if (state !== TicketState.waiting && state !== TicketState.inUse) return '';
  return left && Number(ticket.consumeNum) > 0 ? `${left}，已核销${ticket.consumeNum}次` : left;
}

const pills: Record<number, PillLook> = {
  [TicketState.waiting]: { text: '待使用', tone: 'pale' },
  [TicketState.inUse]: { text: '去使用', tone: 'red' },
  [TicketState.used]: { text: '已使用', tone: 'pale' },
  [TicketState.expired]: { text: '已过期', tone: 'grey' },
};

export const pillOf = (ticket: TimesTicket): PillLook | undefined => pills[stateOf(ticket)];

/** The names in a list of "code:name". */
export const lineNames = (lineNoList: string[] | null | undefined): string =>
  (lineNoList ?? []).map((line) => line.split(':')[1]).join(',');

/** One of the pieces of `ticketTypeInfo`, counted from 0. */
export const infoPiece = (holder: { ticketTypeInfo?: string | null } | undefined, at: number) =>
  holder?.ticketTypeInfo?.split('&')[at] ?? '';
