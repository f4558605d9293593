/*
 * Builds three ticket screens from one list page; they differ in the request they send and the
 * card they draw. For each tab the page runs the request, lets ticketsOfTab filter and sort the
 * answer, and hands the rows to the shared tabbed list. Using a ticket goes through
 * openTicketCode.
 */
import type { ReactNode } from 'react';

import { successOf } from '@/api/answers';
import { getTimesTicketList } from '@/api/card';
import type { ResponseEnvelope } from '@/api/envelope';
import type { TimesTicket } from '@/api/ticketRecords';
import { getDayTicketOrderList, getTimesTicketListByTicketType } from '@/api/tickets';
import type { ScreenProps } from '@/app/navigation/routeTable';
import { useScreenLife } from '@/app/useScreenLife';

import type { CouponsRoutes } from '../routes';
import { TabbedList, useTabbedPages } from '../shared/TabbedList';

import { openTicketCode } from './openTicketCode';
import { PassCard } from './PassCard';
import { TicketCard } from './TicketCard';
import { TICKET_TABS, ticketsOfTab } from './ticketModel';
import type { TicketProps } from './ticketParts';

interface Props {
  /** Without it there are no tickets. */
  ask?: () => Promise<ResponseEnvelope<TimesTicket[] | TimesTicket>>;
  Card: (props: TicketProps) => ReactNode;
}

/** All tickets come at once: no page is ever full. */
const ONE_PAGE = Infinity;

function TicketsPage({ ask, Card }: Props) {
  // Passed on to openTicketCode, which checks it after the login and real-name gates: if it has
  // been aborted by then, the code page is not opened.
  const { closing } = useScreenLife();
  const list = useTabbedPages(async (tab) => {
    if (!ask) return [];
    const answer = await successOf(ask());
    // The data may be a list, a single ticket or nothing; wrapping and flattening turns these into
    // a list, one row or no rows. A falsy answer is passed on as it is, so it stays distinct from
    // an empty list.
    return answer && ticketsOfTab([answer.data ?? []].flat(), tab);
  }, ONE_PAGE);
  return (
    <TabbedList
      title="电子客票"
      tabs={TICKET_TABS}
      list={list}
      emptyText="您还没有电子客票哦"
      renderRow={(ticket) => (
        <Card ticket={ticket} onUse={() => openTicketCode(ticket.cardNo, closing)} />
      )}
    />
  );
}

export const ElectronicTicket = () => <TicketsPage ask={getTimesTicketList} Card={TicketCard} />;

export const PurchasedTicketPage = () => (
  <TicketsPage ask={getDayTicketOrderList} Card={PassCard} />
);

export function SpecialLineElectronicTicket({
  route,
}: ScreenProps<CouponsRoutes['SpecialLineElectronicTicket']>) {
  const ticketTypeNo = route.params?.ticketTypeNo;
  const ask = ticketTypeNo ? () => getTimesTicketListByTicketType({ ticketTypeNo }) : undefined;
  return <TicketsPage ask={ask} Card={TicketCard} />;
}
